/*
 * Binds the empty child path to RetirosPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RetirosPage } from './retiros.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RetirosPage }])] })
export default class RetirosPageModule {}
