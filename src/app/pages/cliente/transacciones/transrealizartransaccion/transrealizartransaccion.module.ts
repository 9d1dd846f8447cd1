/*
 * Routes the empty child path to TransRealizartransaccionPage, with a default export that a lazy
 * route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransRealizartransaccionPage } from './transrealizartransaccion.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: TransRealizartransaccionPage }])],
})
export default class TransrealizartransaccionPageModule {}
