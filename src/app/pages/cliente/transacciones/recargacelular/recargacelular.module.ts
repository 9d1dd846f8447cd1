/*
 * Binds the empty child path to the top-up page; the default export suits a lazy route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RecargacelularPage } from './recargacelular.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RecargacelularPage }])] })
export default class RecargacelularPageModule {}
