/*
 * Routes the empty child path to the merchant's sales menu page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { VentaPage } from './venta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: VentaPage }])] })
export default class VentaPageModule {}
