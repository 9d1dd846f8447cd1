/*
 * Gives the module's own root, the empty path, to AhorrovistaPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AhorrovistaPage } from './ahorrovista.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AhorrovistaPage }])] })
export default class AhorrovistaPageModule {}
