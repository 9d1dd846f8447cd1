/*
 * Routes the empty path to AlertDetalleProductoComponent; as the default export, the class can be
 * lazily loaded without naming it.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AlertDetalleProductoComponent } from './alert-detalle-producto.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: AlertDetalleProductoComponent }])],
})
export default class AlertDetalleProductoModule {}
