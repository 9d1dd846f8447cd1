/*
 * Offers the doors of the purchases portal: buying comes first, followed by the shared
 * listasDeCompras, so a change to those also shows in the QR purchase page.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { Portal } from '@app/components/mosaico/portal';
import { listasDeCompras } from './comun/puertas';

/** The door to the client's purchases at merchants. */
@Component({
  selector: 'page-compra',
  imports: [Portal],
  template: ` <app-portal titulo="Compras" encabezado="Compras" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CompraPage {
  protected readonly opciones = [
    { texto: 'Comprar', imagen: 'icono_carrito.svg', pagina: 'lumira-qr' },
    ...listasDeCompras,
  ];
}
