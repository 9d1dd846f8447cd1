import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { soloComercio } from '@app/commons/sesion/con-rol';
import { RegistrarDatafonoPage } from './registrar-datafono.page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: RegistrarDatafonoPage, canActivate: [soloComercio] },
    ]),
  ],
})
export default class RegistrarDatafonoPageModule {}
