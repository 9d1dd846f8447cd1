/*
 * Puts the search for a bill on the empty child path; the default export suits lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PagosPage } from './pagos.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PagosPage }])] })
export default class PagosPageModule {}
