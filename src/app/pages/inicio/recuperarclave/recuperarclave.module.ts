/*
 * Routes the empty child path to the page for a forgotten password.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RecuperarclavePage } from './recuperarclave.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RecuperarclavePage }])] })
export default class RecuperarclavePageModule {}
