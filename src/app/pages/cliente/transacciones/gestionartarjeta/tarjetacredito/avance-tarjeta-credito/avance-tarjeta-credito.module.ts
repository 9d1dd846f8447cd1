/*
 * Shows AvanceTarjetaCreditoComponent at the empty path, below whatever address mounts this
 * module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AvanceTarjetaCreditoComponent } from './avance-tarjeta-credito.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: AvanceTarjetaCreditoComponent }])],
})
export default class AvanceTarjetaCreditoModule {}
