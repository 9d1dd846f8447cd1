/*
 * Puts the confirmation of a payment on the empty child path, which Angular activates only once
 * the conBilletera guard lets the navigation pass.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../../comun/con-billetera';
import { ConfirmacionPagoPage } from './confirmacion-pago.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: ConfirmacionPagoPage, canActivate: [conBilletera] },
    ]),
  ],
})
export default class ConfirmacionPagoPageModule {}
