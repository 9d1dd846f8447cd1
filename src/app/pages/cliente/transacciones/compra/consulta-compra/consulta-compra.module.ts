/*
 * Serves the paid purchases page at this module's empty path, for a route that loads it.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ConsultaCompraPage } from './consulta-compra.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ConsultaCompraPage }])] })
export default class ConsultaCompraPageModule {}
