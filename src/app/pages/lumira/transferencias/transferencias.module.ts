/*
 * Binds the empty child path to the transfers page, for a parent route to mount.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransferenciasPage } from './transferencias.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TransferenciasPage }])] })
export default class TransferenciasPageModule {}
