/*
 * Binds the empty child path to the history page; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { HistorialtarjetaPage } from './historialtarjeta.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: HistorialtarjetaPage }])] })
export default class HistorialtarjetaPageModule {}
