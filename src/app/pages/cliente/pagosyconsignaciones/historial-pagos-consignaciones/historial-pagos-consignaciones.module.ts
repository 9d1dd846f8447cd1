/*
 * Child route module that shows the search of past payments and deposits at its empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { HistorialPagosConsignacionesPage } from './historial-pagos-consignaciones.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: HistorialPagosConsignacionesPage }])],
})
export default class HistorialPagosConsignacionesPageModule {}
