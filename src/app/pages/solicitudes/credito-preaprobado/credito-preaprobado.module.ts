/*
 * Routes the empty path to the pre-approved credit page, as a default export for a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CreditoPreaprobadoPage } from './credito-preaprobado.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CreditoPreaprobadoPage }])] })
export default class CreditoPreaprobadoPageModule {}
