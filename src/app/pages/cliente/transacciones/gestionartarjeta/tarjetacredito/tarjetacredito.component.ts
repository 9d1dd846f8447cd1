/*
 * Shows a portal with a single door, which leads to the list of credit cards. It asks the back end
 * for nothing itself.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { Portal } from '@app/components/mosaico/portal';

/** The door to the member's credit cards. */
@Component({
  selector: 'app-tarjetacredito',
  imports: [Portal],
  template: ` <app-portal titulo="TARJETAS CRÉDITO" ruta="" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TarjetacreditoComponent {
  protected readonly opciones = [
    { texto: 'Listar tarjetas', imagen: 'tarjeta-debito.svg', pagina: 'listartarjetacredito' },
  ];
}
