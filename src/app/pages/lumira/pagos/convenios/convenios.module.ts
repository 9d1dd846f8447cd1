/*
 * Puts the page of categories on the empty child path; the default export suits lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ConveniosPage } from './convenios.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ConveniosPage }])] })
export default class ConveniosPageModule {}
