/*
 * Shows ListarCuentaBolsilloPage at the path that loads this module; the default export spares the
 * loader its name.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ListarCuentaBolsilloPage } from './listar-cuenta-bolsillo.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ListarCuentaBolsilloPage }])] })
export default class ListarCuentaBolsilloPageModule {}
