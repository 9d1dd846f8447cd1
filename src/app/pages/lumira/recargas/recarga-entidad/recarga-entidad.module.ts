/*
 * Routes the empty child path to the top-up page, with the conBilletera guard deciding whether it
 * may open.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../../comun/con-billetera';
import { RecargaEntidadPage } from './recarga-entidad.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: RecargaEntidadPage, canActivate: [conBilletera] },
    ]),
  ],
})
export default class RecargaEntidadPageModule {}
