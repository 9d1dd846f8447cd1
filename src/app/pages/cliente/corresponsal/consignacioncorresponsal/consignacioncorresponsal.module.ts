/*
 * Routes the empty child path to the page where an agent loads a deposit, open only to those whom
 * `soloCorresponsal` lets in.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloCorresponsal } from '@app/commons/sesion/con-rol';
import { ConsignacioncorresponsalPage } from './consignacioncorresponsal.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: ConsignacioncorresponsalPage, canActivate: [soloCorresponsal] },
    ]),
  ],
})
export default class ConsignacioncorresponsalPageModule {}
