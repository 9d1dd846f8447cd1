/*
 * Serves the page that pays a pending charge at this module's empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PagocompraPage } from './pagocompra.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PagocompraPage }])] })
export default class PagocompraPageModule {}
