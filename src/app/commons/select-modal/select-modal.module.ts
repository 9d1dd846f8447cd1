/*
 * Routes the empty path to the list component, which then runs without a dialog.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SelectModalComponent } from './select-modal.component';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SelectModalComponent }])] })
export default class SelectModalModule {}
