/*
 * Routes the empty path to DatosPersonalesPage, as a default export that a lazy route can load.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DatosPersonalesPage } from './datos-personales.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DatosPersonalesPage }])] })
export default class DatosPersonalesPageModule {}
