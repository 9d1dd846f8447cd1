/*
 * Routes the empty child path to the page that checks the security questions.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PreguntasvalidacionPage } from './preguntasvalidacion.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: PreguntasvalidacionPage }])],
})
export default class PreguntasvalidacionPageModule {}
