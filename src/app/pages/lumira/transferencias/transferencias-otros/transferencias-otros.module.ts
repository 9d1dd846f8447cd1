/*
 * Binds the empty child path to TransferenciasOtrosPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TransferenciasOtrosPage } from './transferencias-otros.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TransferenciasOtrosPage }])] })
export default class TransferenciasOtrosPageModule {}
