/*
 * Gives the module's own root, the empty path, to AperturaAportesPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AperturaAportesPage } from './apertura-aportes.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AperturaAportesPage }])] })
export default class AperturaAportesPageModule {}
