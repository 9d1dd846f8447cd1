/*
 * Binds the empty child path to OpcionesTransfPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { OpcionesTransfPage } from './opciones-transf.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: OpcionesTransfPage }])] })
export default class OpcionesTransfPageModule {}
