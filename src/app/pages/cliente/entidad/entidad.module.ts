/*
 * Routes the empty child path to EntidadPage, as a default export that a lazy route can load
 * directly.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EntidadPage } from './entidad.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EntidadPage }])] })
export default class EntidadPageModule {}
