/*
 * Routes the empty path to the withdrawal page, wherever a parent route mounts this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ContinuarRetiroPage } from './continuar-retiro.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ContinuarRetiroPage }])] })
export default class ContinuarRetiroPageModule {}
