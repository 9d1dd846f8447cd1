/*
 * Maps the empty child path to the announcements component, so the parent route decides the
 * address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AnunciosComponent } from './anuncios.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AnunciosComponent }])] })
export default class AnunciosModule {}
