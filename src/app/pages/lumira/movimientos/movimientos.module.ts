/*
 * Puts the menu of movements on the empty child path; the default export suits lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MovimientosPage } from './movimientos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: MovimientosPage }])] })
export default class MovimientosPageModule {}
