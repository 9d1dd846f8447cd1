/*
 * Routes the empty child path to DocumentosFirmarPage, as a default export that a lazy route can
 * load directly.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DocumentosFirmarPage } from './documentos-firmar.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DocumentosFirmarPage }])] })
export default class DocumentosFirmarPageModule {}
