/*
 * Binds the empty child path to the debit card menu; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TarjetadebitoComponent } from './tarjetadebito.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: TarjetadebitoComponent }])] })
export default class TarjetadebitoComponentModule {}
