/*
 * Child route module that shows the window with the payer's data at its empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AlertDatosPagadorPage } from './alert-datos-pagador.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AlertDatosPagadorPage }])] })
export default class AlertDatosPagadorPageModule {}
