/*
 * Shows EdicioncuentainternaPage at the empty path, below whatever route loads this default
 * export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EdicioncuentainternaPage } from './edicioncuentainterna.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EdicioncuentainternaPage }])] })
export default class EdicioncuentainternaPageModule {}
