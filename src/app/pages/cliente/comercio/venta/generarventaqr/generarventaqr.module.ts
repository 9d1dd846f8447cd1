/*
 * Mounts the QR sale page at the empty path, behind the guard that lets merchants in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { GenerarventaqrPage } from './generarventaqr.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: GenerarventaqrPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class GenerarventaqrPageModule {}
