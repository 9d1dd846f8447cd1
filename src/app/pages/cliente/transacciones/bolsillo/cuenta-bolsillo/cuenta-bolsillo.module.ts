/*
 * Shows CuentaBolsilloPage at the path that loads this module, as its default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CuentaBolsilloPage } from './cuenta-bolsillo.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CuentaBolsilloPage }])] })
export default class CuentaBolsilloPageModule {}
