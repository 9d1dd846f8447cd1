/*
 * Gives the module's own root, the empty path, to LocalizacionPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LocalizacionPage } from './localizacion.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: LocalizacionPage }])] })
export default class LocalizacionPageModule {}
