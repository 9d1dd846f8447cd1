/*
 * Routes the empty child path to FirmarDocumentoPage, as a default export that a lazy route can
 * load directly.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FirmarDocumentoPage } from './firmar-documento.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FirmarDocumentoPage }])] })
export default class FirmarDocumentoPageModule {}
