import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AccesoApp } from './acceso-app';
import { Credenciales } from './credenciales';
import { EntradaCliente } from './entrada-cliente';
import { EntradaComercio } from './entrada-comercio';
import { Ingreso } from './ingreso';
import { LoginPage } from './login.page';
import { TextosPublicos } from './textos-publicos';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: LoginPage }])],
  providers: [AccesoApp, Credenciales, EntradaCliente, EntradaComercio, Ingreso, TextosPublicos],
})
export default class LoginPageModule {}
