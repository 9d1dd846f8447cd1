/*
 * Routes the empty path of this lazily loaded module to the picture page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistrocuentaselimgPage } from './registrocuentaselimg.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistrocuentaselimgPage }])] })
export default class RegistrocuentaselimgPageModule {}
