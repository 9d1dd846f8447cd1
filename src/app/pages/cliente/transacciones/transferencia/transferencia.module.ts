/*
 * Routes the empty child path to TransferenciaPage, with a default export for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransferenciaPage } from './transferencia.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TransferenciaPage }])] })
export default class TransferenciaPageModule {}
