/*
 * Maps the empty child path to the menu of applications.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SolicitudesPage } from './solicitudes.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SolicitudesPage }])] })
export default class SolicitudesPageModule {}
