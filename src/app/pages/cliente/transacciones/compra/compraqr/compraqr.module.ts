/*
 * Shows CompraqrPage at the path that loads this module, by default export.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CompraqrPage } from './compraqr.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CompraqrPage }])] })
export default class CompraqrPageModule {}
