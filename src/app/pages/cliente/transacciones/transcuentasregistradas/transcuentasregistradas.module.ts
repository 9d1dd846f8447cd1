/*
 * Routes the empty child path to TransCuentasRegistradasPage, with a default export that a lazy
 * route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransCuentasRegistradasPage } from './transcuentasregistradas.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: TransCuentasRegistradasPage }])],
})
export default class TranscuentasregistradasPageModule {}
