/*
 * Puts ProntoPage at the module's own path, ready for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ProntoPage } from './pronto.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ProntoPage }])] })
export default class ProntoPageModule {}
