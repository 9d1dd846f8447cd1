/*
 * Child route module that shows the products of a slip at its empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DetalleProductoPage } from './detalle-producto.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DetalleProductoPage }])] })
export default class DetalleProductoPageModule {}
