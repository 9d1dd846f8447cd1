/*
 * Binds the empty child path to the identity questions that come before a pre-approved credit is
 * paid out.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SimularPreguntasPreaprobadosComponent } from './simular-preguntas-preaprobados.component';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: SimularPreguntasPreaprobadosComponent }]),
  ],
})
export default class SimularPreguntasPreaprobadoModule {}
