/*
 * Puts the page for a required change of password at the module's own path, ready for lazy
 * loading.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CambiarClaveRequeridoComponent } from './cambiar-clave-requerido.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: CambiarClaveRequeridoComponent }])],
})
export default class CambiarClaveRequeridoModule {}
