/*
 * Shows EdicioncuentaexternaPage at the empty path, below whatever route loads this default
 * export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EdicioncuentaexternaPage } from './edicioncuentaexterna.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EdicioncuentaexternaPage }])] })
export default class EdicioncuentaexternaPageModule {}
