/*
 * Maps the module's empty path to the credit card detail page and exports it as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DetalleTarjetaComponent } from './detalle-tarjeta.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DetalleTarjetaComponent }])] })
export default class DetalleTarjetaComponentModule {}
