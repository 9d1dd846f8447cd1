/*
 * Mounts the sales history at the empty path, behind the guard that lets merchants in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { HistoricoventaPage } from './historicoventa.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: HistoricoventaPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class HistoricoventaPageModule {}
