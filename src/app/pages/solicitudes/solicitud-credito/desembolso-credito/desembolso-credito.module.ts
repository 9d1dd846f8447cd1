/*
 * Routes the empty path to the payout page of a credit application, as a default export for a lazy
 * route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DesembolsoCreditoPage } from './desembolso-credito.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DesembolsoCreditoPage }])] })
export default class DesembolsoCreditoPageModule {}
