/*
 * Routes the empty path of this lazily loaded module to the line's movements.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MovimientosTarjetaDaxComponent } from './movimientos-tarjeta-dax.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: MovimientosTarjetaDaxComponent }])],
})
export default class MovimientosTarjetaDaxModule {}
