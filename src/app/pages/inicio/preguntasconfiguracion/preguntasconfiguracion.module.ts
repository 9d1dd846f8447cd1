/*
 * Routes the empty child path to the page for choosing security questions, as a default export
 * that a lazy route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PreguntasconfiguracionPage } from './preguntasconfiguracion.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: PreguntasconfiguracionPage }])],
})
export default class PreguntasconfiguracionPageModule {}
