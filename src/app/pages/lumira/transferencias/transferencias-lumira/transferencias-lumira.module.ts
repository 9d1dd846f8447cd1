/*
 * Binds the empty child path to TransferenciasLumiraPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransferenciasLumiraPage } from './transferencias-lumira.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TransferenciasLumiraPage }])] })
export default class TransferenciasLumiraPageModule {}
