/*
 * Serves the page of an account's sales at the empty child path. The guard `soloComercio` is asked
 * before the router builds the page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { MovimientoProductoLumiraPage } from './movimiento-producto-lumira.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: MovimientoProductoLumiraPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class MovimientoProductoLumiraPageModule {}
