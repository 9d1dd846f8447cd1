/*
 * Maps the empty child path to the term deposit page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SolicitudcdatPage } from './solicitudcdat.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SolicitudcdatPage }])] })
export default class SolicitudcdatPageModule {}
