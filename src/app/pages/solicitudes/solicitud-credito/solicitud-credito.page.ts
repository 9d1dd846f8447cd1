/*
 * Sets up the shared credit frame with a title, the key of its text and the names of the pages
 * that follow or leave the flow, and projects a ruled line into it. It holds no logic of its own.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { MarcoCredito, type ClaseDeMarco } from '@app/components/credito/marco-legal';

/** The first step of an application for a credit. */
@Component({
  selector: 'app-solicitud-credito',
  imports: [MarcoCredito],
  template: '<app-marco-credito [clase]="clase"><hr /></app-marco-credito>',
  styles: `
    hr {
      margin: 0 20px 16px;
      background: var(--velora-linea);
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SolicitudCreditoPage {
  protected readonly clase: ClaseDeMarco = {
    nombre: 'Solicitud Crédito',
    texto: 'marcoLegal',
    salida: 'solicitudes',
    siguiente: 'simular-credito',
    abrir: 'adelante',
  };
}
