/*
 * Maps the module's empty path to the page of credit card movements and exports the module as
 * default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MovimientosTarjetaCreditoComponent } from './movimientos-tarjeta-credito.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: MovimientosTarjetaCreditoComponent }])],
})
export default class MovimientosTarjetaCreditoModule {}
