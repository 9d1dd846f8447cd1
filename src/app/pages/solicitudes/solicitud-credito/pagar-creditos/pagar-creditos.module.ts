/*
 * Routes the empty child path to the loan payoff page, through a default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PagarCreditosPage } from './pagar-creditos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PagarCreditosPage }])] })
export default class PagarCreditosPageModule {}
