/*
 * Routes the empty child path to the sale receipt, once the `soloComercio` guard has let the user
 * in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { VerificarventaPage } from './verificarventa.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: VerificarventaPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class VerificarventaPageModule {}
