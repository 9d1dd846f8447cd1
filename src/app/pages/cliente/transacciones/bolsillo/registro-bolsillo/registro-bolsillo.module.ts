/*
 * Shows RegistroBolsilloPage at the path that loads this module; the default export spares the
 * loader its name.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistroBolsilloPage } from './registro-bolsillo.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistroBolsilloPage }])] })
export default class RegistroBolsilloPageModule {}
