/*
 * Wraps the shared component of identity questions, giving it the page names of the simulation
 * flow and the credit handed over by the page before.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import {
  PreguntasIdentidad,
  type ClaseDePreguntas,
} from '@app/components/credito/preguntas-identidad';
import { recibirCredito } from '@app/components/credito/relevo';

/** Proves the identity of a member who has simulated a credit and wants it. */
@Component({
  selector: 'app-simular-preguntas',
  imports: [PreguntasIdentidad],
  template: '<app-preguntas-identidad [clase]="clase" [credito]="credito" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SimularPreguntasPage {
  protected readonly clase: ClaseDePreguntas = {
    nombre: 'Simular Crédito',
    anterior: 'simular-credito',
    siguiente: 'pagar-creditos',
    salida: 'solicitudes',
  };
  /**
   * Must stay below `clase`, whose `salida` it reads while the fields are initialised.
   */
  protected readonly credito = recibirCredito<object>(this.clase.salida);
}
