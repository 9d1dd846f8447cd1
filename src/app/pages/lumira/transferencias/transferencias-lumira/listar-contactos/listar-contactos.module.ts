/*
 * Binds the empty child path to ListarContactosPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ListarContactosPage } from './listar-contactos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ListarContactosPage }])] })
export default class ListarContactosPageModule {}
