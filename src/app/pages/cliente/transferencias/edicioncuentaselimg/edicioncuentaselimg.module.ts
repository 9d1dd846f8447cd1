/*
 * Shows EdicioncuentaselimgPage at the empty path, below whatever route loads this default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EdicioncuentaselimgPage } from './edicioncuentaselimg.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EdicioncuentaselimgPage }])] })
export default class EdicioncuentaselimgPageModule {}
