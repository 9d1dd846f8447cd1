/*
 * Gives the picture page the empty path, so the route that loads it sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ImgAmparadoPage } from './img-amparado.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ImgAmparadoPage }])] })
export default class ImgAmparadoPageModule {}
