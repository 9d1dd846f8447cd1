/*
 * Shows PagosyconsignacionesPage at whatever path loads this module; the default export spares the
 * loader its name.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PagosyconsignacionesPage } from './pagosyconsignaciones.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PagosyconsignacionesPage }])] })
export default class PagosyconsignacionesPageModule {}
