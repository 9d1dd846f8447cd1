/*
 * Puts the request of a statement on the empty child path, which Angular activates only once the
 * conBilletera guard lets the navigation pass.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../../comun/con-billetera';
import { SolicitarExtractoPage } from './solicitar-extracto.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: SolicitarExtractoPage, canActivate: [conBilletera] },
    ]),
  ],
})
export default class SolicitarExtractoPageModule {}
