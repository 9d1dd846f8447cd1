/*
 * Shows CompraPage at the path that loads this module, by default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CompraPage } from './compra.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CompraPage }])] })
export default class CompraPageModule {}
