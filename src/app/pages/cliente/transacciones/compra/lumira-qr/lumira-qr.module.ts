/*
 * Serves the buyer's QR page at the empty path of this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LumiraQrPage } from './lumira-qr.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: LumiraQrPage }])] })
export default class LumiraQrPageModule {}
