/*
 * Shows CuentaexternaPage at the empty path, below whatever route loads this default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CuentaexternaPage } from './cuentaexterna.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CuentaexternaPage }])] })
export default class CuentaexternaPageModule {}
