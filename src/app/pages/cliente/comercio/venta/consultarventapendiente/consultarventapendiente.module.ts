/*
 * Mounts the list of pending sales at the empty path, behind the guard that lets merchants in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { ConsultarventapendientePage } from './consultarventapendiente.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: ConsultarventapendientePage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class ConsultarventapendientePageModule {}
