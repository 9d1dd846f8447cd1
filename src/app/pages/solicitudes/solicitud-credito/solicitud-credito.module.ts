/*
 * Maps the empty child path to the first page of a credit application.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SolicitudCreditoPage } from './solicitud-credito.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SolicitudCreditoPage }])] })
export default class SolicitudCreditoPageModule {}
