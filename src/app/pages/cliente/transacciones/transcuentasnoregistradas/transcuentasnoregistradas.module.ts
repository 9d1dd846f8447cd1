/*
 * Routes the empty child path to TranscuentasnoregistradasPage, with a default export that a lazy
 * route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TranscuentasnoregistradasPage } from './transcuentasnoregistradas.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: TranscuentasnoregistradasPage }])],
})
export default class TranscuentasnoregistradasPageModule {}
