/*
 * Routes the empty child path to the PSE page, as a default export for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RecargaPsePage } from './recarga-pse.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RecargaPsePage }])] })
export default class RecargaPsePageModule {}
