/*
 * Builds the doors of the payments portal from the general menu of the configuration and hands
 * them to Portal, which draws them.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Portal } from '@app/components/mosaico/portal';

/** The door to payments of the member's own products, and deposits into them. */
@Component({
  selector: 'app-pagosyconsignaciones',
  imports: [Portal],
  template: ` <app-portal titulo="PAGOS Y CONSIG." [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagosyconsignacionesPage {
  private readonly menu = inject(AppConfig).MenuGeneral;

  /**
   * Needs menu to be initialised first. The filter runs once per page instance: with pagos off and
   * consignaciones on, Consignaciones and Historial remain, and Historial is there in either case.
   */
  protected readonly opciones = [
    { activa: this.menu.pagos, texto: 'Pagos', imagen: 'icono_pagos_movil.svg', pagina: 'pagos' },
    {
      activa: this.menu.consignaciones,
      texto: 'Consignaciones',
      imagen: 'icono_consignaciones_movil.svg',
      pagina: 'Consignaciones',
    },
    {
      activa: true,
      texto: 'Historial',
      imagen: 'icono_historico.svg',
      pagina: 'historial-pagos-consignaciones',
    },
  ].filter(({ activa }) => activa);
}
