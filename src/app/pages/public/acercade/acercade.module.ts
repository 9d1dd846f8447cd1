/*
 * Puts AcercadePage at the module's own path, ready for lazy loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AcercadePage } from './acercade.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AcercadePage }])] })
export default class AcercadePageModule {}
