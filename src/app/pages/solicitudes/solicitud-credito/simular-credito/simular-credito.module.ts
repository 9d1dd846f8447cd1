/*
 * Maps the empty child path to the credit simulation page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SimularCreditoPage } from './simular-credito.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SimularCreditoPage }])] })
export default class SimularCreditoPageModule {}
