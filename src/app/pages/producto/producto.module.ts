/*
 * Maps the product pages to their paths. The class is the default export, so a lazy route can
 * import the file without naming it.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DetalleProductoPage } from './detalle-producto/detalle-producto.page';
import { ListaProductoPage } from './lista-producto/lista-producto.page';
import { MovimientoProductoPage } from './movimiento-producto/movimiento-producto.page';
import { ProductoPage } from './producto.page';

/**
 * The paths are relative to where this module is mounted; ProductoPage navigates to
 * producto/lista-producto, which expects the mount at producto.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: ProductoPage },
      { path: 'lista-producto', component: ListaProductoPage },
      { path: 'movimiento-producto', component: MovimientoProductoPage },
      { path: 'detalle-producto', component: DetalleProductoPage },
    ]),
  ],
})
export default class ProductoPageModule {}
