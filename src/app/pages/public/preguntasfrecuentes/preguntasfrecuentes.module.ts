import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PreguntasfrecuentesPage } from './preguntasfrecuentes.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: PreguntasfrecuentesPage }])] })
export default class PreguntasfrecuentesPageModule {}
