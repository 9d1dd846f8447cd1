/*
 * Routes the empty path of this lazily loaded module to the list of credit lines.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { GestionTarjetasDaxComponent } from './gestion-tarjetas-dax.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: GestionTarjetasDaxComponent }])],
})
export default class GestionTarjetasDaxModule {}
