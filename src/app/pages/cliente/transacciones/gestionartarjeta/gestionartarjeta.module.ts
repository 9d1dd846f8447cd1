/*
 * Shows GestionartarjetaPage at the empty path, below whatever address mounts this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { GestionartarjetaPage } from './gestionartarjeta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: GestionartarjetaPage }])] })
export default class GestionartarjetaPageModule {}
