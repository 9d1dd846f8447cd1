/*
 * Mounts the named-buyer sale page at the empty path, behind the guard that lets merchants in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { RegistrarventaPage } from './registrarventa.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: RegistrarventaPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class RegistrarventaPageModule {}
