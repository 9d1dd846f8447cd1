/*
 * Mounts the merchant and agent home at the empty path, with no guard here.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ProductolumirapagePage } from './productolumirapage.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ProductolumirapagePage }])] })
export default class ProductolumirapagePageModule {}
