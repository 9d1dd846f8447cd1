import { Component } from '@angular/core';
import { PreguntasIdentidad, type ClaseDePreguntas } from '../comun/preguntas-identidad';

/** Proves the identity of who has simulated a credit and wants it. */
@Component({
  selector: 'app-simular-preguntas',
  imports: [PreguntasIdentidad],
  template: '<app-preguntas-identidad [clase]="clase" />',
})
export class SimularPreguntasPage {
  protected readonly clase: ClaseDePreguntas = {
    nombre: 'Simular Crédito',
    anterior: 'simular-credito',
    siguiente: 'pagar-creditos',
    salida: 'solicitudes',
  };
}
