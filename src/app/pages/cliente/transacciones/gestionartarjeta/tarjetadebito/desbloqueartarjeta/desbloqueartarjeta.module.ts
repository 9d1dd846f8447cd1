/*
 * Binds the empty child path to the unblocking page; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DesbloqueartarjetaPage } from './desbloqueartarjeta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DesbloqueartarjetaPage }])] })
export default class DesbloqueartarjetaPageModule {}
