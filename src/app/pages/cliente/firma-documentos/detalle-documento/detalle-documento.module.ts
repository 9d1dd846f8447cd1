/*
 * Routes the empty child path to DetalleDocumentoPage, as a default export that a lazy route can
 * load directly.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DetalleDocumentoPage } from './detalle-documento.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DetalleDocumentoPage }])] })
export default class DetalleDocumentoPageModule {}
