/*
 * Gives the contact page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CorreoAmparadosPage } from './correo-amparados.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CorreoAmparadosPage }])] })
export default class CorreoAmparadosPageModule {}
