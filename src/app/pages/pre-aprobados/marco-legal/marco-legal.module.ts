/*
 * Binds the empty child path to the legal step of a pre-approved credit.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MarcoLegalComponent } from './marco-legal.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: MarcoLegalComponent }])] })
export default class MarcoLegalModule {}
