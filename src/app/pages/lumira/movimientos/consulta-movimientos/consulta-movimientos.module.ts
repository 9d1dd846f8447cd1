/*
 * Puts the search of movements on the empty child path, which Angular activates only once the
 * conBilletera guard lets the navigation pass.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../../comun/con-billetera';
import { ConsultaMovimientosPage } from './consulta-movimientos.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: ConsultaMovimientosPage, canActivate: [conBilletera] },
    ]),
  ],
})
export default class ConsultaMovimientosPageModule {}
