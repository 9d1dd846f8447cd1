/*
 * Gives the account choice the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ListaCuentasPage } from './lista-cuentas.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ListaCuentasPage }])] })
export default class ListaCuentasPageModule {}
