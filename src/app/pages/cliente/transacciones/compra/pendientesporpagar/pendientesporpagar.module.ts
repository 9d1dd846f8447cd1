/*
 * Serves the page that pays a scanned charge at this module's empty path.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PendientesporpagarPage } from './pendientesporpagar.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PendientesporpagarPage }])] })
export default class PendientesporpagarPageModule {}
