/*
 * Child route module that shows the deposit page at its own empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ConsignacionesPage } from './consignaciones.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ConsignacionesPage }])] })
export default class ConsignacionesPageModule {}
