/*
 * Routes the empty path of this lazily loaded module to the line's payments.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PagosTarjetaDaxPage } from './pagos-tarjeta-dax.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PagosTarjetaDaxPage }])] })
export default class PagosTarjetaDaxPageModule {}
