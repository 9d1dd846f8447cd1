/*
 * Routes the empty child path to DocumentosFirmadosPage, as a default export that a lazy route can
 * load directly.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DocumentosFirmadosPage } from './documentos-firmados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DocumentosFirmadosPage }])] })
export default class DocumentosFirmadosPageModule {}
