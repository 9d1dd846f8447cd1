import { Component } from '@angular/core';
import {
  MarcoCredito,
  type ClaseDeMarco,
} from '@app/pages/solicitudes/solicitud-credito/comun/marco-legal';
import { entidadRecibida } from '../comun/entidad-recibida';

/** The first step towards a pre-approved credit, opened by its announcement. */
@Component({
  selector: 'app-marco-legal',
  imports: [MarcoCredito],
  template: '<app-marco-credito [clase]="clase" />',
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
