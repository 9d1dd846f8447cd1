/*
 * Serves the list of purchases still to be paid at this module's empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PendienteCompraPage } from './pendiente-compra.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PendienteCompraPage }])] })
export default class PendienteCompraPageModule {}
