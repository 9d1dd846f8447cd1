/*
 * Routes the module's own empty path to the page for paying out money orders, behind the
 * `soloCorresponsal` guard.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloCorresponsal } from '@app/commons/sesion/con-rol';
import { RetirarGiroPage } from './retirar-giro.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: RetirarGiroPage, canActivate: [soloCorresponsal] },
    ]),
  ],
})
export default class RetirarGiroPageModule {}
