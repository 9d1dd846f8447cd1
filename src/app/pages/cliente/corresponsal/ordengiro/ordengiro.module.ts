/*
 * Routes the module's own empty path to the page that sends money orders, behind the
 * `soloCorresponsal` guard.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloCorresponsal } from '@app/commons/sesion/con-rol';
import { OrdengiroPage } from './ordengiro.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: OrdengiroPage, canActivate: [soloCorresponsal] },
    ]),
  ],
})
export default class OrdengiroPageModule {}
