/*
 * Gives the group page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { GrupoAmparadosPage } from './grupo-amparados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: GrupoAmparadosPage }])] })
export default class GrupoAmparadosPageModule {}
