/*
 * Routes the empty child path to ValidarOtpPage, so it can open as a page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ValidarOtpPage } from './validar-otp.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ValidarOtpPage }])] })
export default class ValidarOtpPageModule {}
