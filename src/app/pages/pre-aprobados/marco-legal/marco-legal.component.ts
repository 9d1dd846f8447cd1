/*
 * Sets up the shared legal step for a pre-approved credit: its text, its way out and the page that
 * follows. The entity is read once, on construction, and passed on under the same key, entidadId,
 * by which the next page reads it.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { MarcoCredito, type ClaseDeMarco } from '@app/components/credito/marco-legal';
import { entidadRecibida } from '../entidad-recibida';

/** The first step towards a pre-approved credit, opened by its announcement. */
@Component({
  selector: 'app-marco-legal',
  imports: [MarcoCredito],
  template: '<app-marco-credito [clase]="clase" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MarcoLegalComponent {
  protected readonly clase: ClaseDeMarco = {
    nombre: 'Crédito Pre-aprobado',
    texto: 'marcoLegalPreaprobado',
    salida: 'home',
    siguiente: 'pre-aprobados',
    parametros: { entidadId: entidadRecibida() },
    abrir: 'raiz',
  };
}
