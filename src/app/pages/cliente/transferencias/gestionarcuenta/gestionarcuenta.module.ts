/*
 * Shows GestionarcuentaPage at the empty path, below whatever route loads this default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { GestionarcuentaPage } from './gestionarcuenta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: GestionarcuentaPage }])] })
export default class GestionarcuentaPageModule {}
