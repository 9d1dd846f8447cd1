/*
 * Shows CuentainternaPage at the empty path, below whatever route loads this default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CuentainternaPage } from './cuentainterna.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CuentainternaPage }])] })
export default class CuentainternaPageModule {}
