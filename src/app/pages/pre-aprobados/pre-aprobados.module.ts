/*
 * Binds the empty child path to the page that shows the offer.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PreAprobadosComponent } from './pre-aprobados.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PreAprobadosComponent }])] })
export default class PreAprobadosRoutingModule {}
