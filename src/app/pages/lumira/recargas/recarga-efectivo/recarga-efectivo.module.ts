/*
 * Routes the empty child path to the page of cash networks, as a default export for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RecargasEfectivoPage } from './recarga-efectivo.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RecargasEfectivoPage }])] })
export default class RecargasEfectivoPageModule {}
