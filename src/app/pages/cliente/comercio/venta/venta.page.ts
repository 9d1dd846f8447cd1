/*
 * Shows a portal whose three doors lead to registering a sale, to sales still to be collected and
 * to past sales.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { Portal } from '@app/components/mosaico/portal';

/** The door to the merchant's sales. */
@Component({
  selector: 'page-venta',
  imports: [Portal],
  template: `
    <app-portal
      titulo="VENTAS"
      encabezado="Gestión ventas"
      ruta="ProductolumiraPage"
      [puertas]="listaOpciones"
    />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class VentaPage {
  /**
   * Built once per page instance, so the portal's `puertas` input keeps receiving the same array.
   */
  protected readonly listaOpciones = [
    { texto: 'Registrar venta', imagen: 'icono_carrito.svg', pagina: 'GenerarVentaQR' },
    {
      texto: 'Ventas pendientes por cobrar',
      imagen: 'icono_cobros_pendientes.svg',
      pagina: 'consultarventapendiente',
    },
    { texto: 'Histórico de ventas', imagen: 'icono_historico.svg', pagina: 'historicoventa' },
  ];
}
