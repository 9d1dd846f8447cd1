/*
 * Child route module that shows the last step of a payment at its empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { InformacionPagoPage } from './informacion-pago.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: InformacionPagoPage }])] })
export default class InformacionPagoPageModule {}
