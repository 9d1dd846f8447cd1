/*
 * Gives the document page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistroAmparadosPage } from './registro-amparados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistroAmparadosPage }])] })
export default class RegistroAmparadosPageModule {}
