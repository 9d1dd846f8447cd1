/*
 * Gives the module's own root, the empty path, to RegistrootpPage through a child route.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { RegistrootpPage } from './registrootp.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: RegistrootpPage }])] })
export default class RegistrootpPageModule {}
