/*
 * Routes the empty child path to the documents page, through a default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DocumentosCreditoPage } from './documentos-credito.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DocumentosCreditoPage }])] })
export default class DocumentosCreditoPageModule {}
