/*
 * Gives the edit page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EdicionAmparadosPage } from './edicion-amparados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EdicionAmparadosPage }])] })
export default class EdicionAmparadosPageModule {}
