/*
 * Shows the password page at the empty path below whichever route loads this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CambiarClavePage } from './cambiar-clave.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: CambiarClavePage }])] })
export default class CambiarClavePageModule {}
