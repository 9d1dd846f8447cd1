/*
 * Shows AsignarClaveTarjetaCreditoComponent at the empty path, below whatever address mounts this
 * module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AsignarClaveTarjetaCreditoComponent } from './asignar-clave-tarjeta-credito.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: AsignarClaveTarjetaCreditoComponent }])],
})
export default class AsignarClaveTarjetaCreditoModule {}
