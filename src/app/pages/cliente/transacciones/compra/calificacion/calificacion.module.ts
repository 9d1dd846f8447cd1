/*
 * Shows CalificacionPage at the path that loads this module, as its default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CalificacionPage } from './calificacion.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CalificacionPage }])] })
export default class CalificacionPageModule {}
