/*
 * Routes the empty child path to the page for a changed phone, behind a guard that sends a member
 * without a wallet to '/lumira'.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { conBilletera } from '../comun/con-billetera';
import { CambioHuellaPage } from './cambio-huella.page';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: CambioHuellaPage, canActivate: [conBilletera] }]),
  ],
})
export default class CambioHuellaPageModule {}
