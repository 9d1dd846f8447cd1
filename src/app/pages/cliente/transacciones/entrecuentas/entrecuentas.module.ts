/*
 * Shows EntrecuentasPage at the empty path, below whatever address mounts this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EntrecuentasPage } from './entrecuentas.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: EntrecuentasPage }])] })
export default class EntrecuentasPageModule {}
