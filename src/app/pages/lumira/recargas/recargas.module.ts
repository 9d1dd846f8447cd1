/*
 * Binds the empty child path to RecargasPage and exports the module as default.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RecargasPage } from './recargas.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RecargasPage }])] })
export default class RecargasPageModule {}
