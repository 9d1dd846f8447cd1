/*
 * Shows RegistrocuentaexternaPage at the empty path, below whatever route loads this default
 * export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistrocuentaexternaPage } from './registrocuentaexterna.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: RegistrocuentaexternaPage }])],
})
export default class RegistrocuentaexternaPageModule {}
