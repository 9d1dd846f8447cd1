/*
 * Binds the empty child path to the page of past transfers; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { HistorialTransaccionesPage } from './historial-transacciones.page';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: HistorialTransaccionesPage }])],
})
export default class HistorialTransaccionesPageModule {}
