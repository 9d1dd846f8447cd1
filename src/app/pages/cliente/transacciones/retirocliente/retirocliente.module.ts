/*
 * Binds the empty child path to the withdrawal page; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RetiroclientePage } from './retirocliente.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RetiroclientePage }])] })
export default class RetiroclientePageModule {}
