/*
 * Serves the receipt of a purchase at the empty path of this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { VerificarcompraPage } from './verificarcompra.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: VerificarcompraPage }])] })
export default class VerificarcompraPageModule {}
