/*
 * Gives the names page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { NombreAmparadosPage } from './nombre-amparados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: NombreAmparadosPage }])] })
export default class NombreAmparadosPageModule {}
