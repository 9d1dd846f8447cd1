/*
 * Maps the empty child path to the page of identity questions.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SimularPreguntasPage } from './simular-preguntas.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: SimularPreguntasPage }])] })
export default class SimularPreguntasPageModule {}
