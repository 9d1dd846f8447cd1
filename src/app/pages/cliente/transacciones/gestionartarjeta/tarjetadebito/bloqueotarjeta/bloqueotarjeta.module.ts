/*
 * Maps the module's empty path to the debit card blocking page, as default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { BloqueotarjetaPage } from './bloqueotarjeta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: BloqueotarjetaPage }])] })
export default class BloqueotarjetaPageModule {}
