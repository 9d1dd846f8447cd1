/*
 * Binds the empty child path to the last step of a pre-approved credit.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DesembolsoPreaprobadoComponent } from './desembolso-preaprobado.component';

@NgModule({
  imports: [RouterModule.forChild([{ path: '', component: DesembolsoPreaprobadoComponent }])],
})
export default class DesembolsoPreaprobadoModule {}
