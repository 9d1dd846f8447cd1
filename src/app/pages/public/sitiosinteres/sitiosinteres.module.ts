/*
 * Gives the module's own root, the empty path, to SitiosinteresPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SitiosinteresPage } from './sitiosinteres.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SitiosinteresPage }])] })
export default class SitiosinteresPageModule {}
