/*
 * Maps the module's empty path to the credit card portal and exports it as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TarjetacreditoComponent } from './tarjetacredito.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TarjetacreditoComponent }])] })
export default class TarjetacreditoComponentModule {}
