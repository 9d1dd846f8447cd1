/*
 * Shows RegistrocuentaPage at the empty path, below whatever route loads this default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistrocuentaPage } from './registrocuenta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistrocuentaPage }])] })
export default class RegistrocuentaPageModule {}
