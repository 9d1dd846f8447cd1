/*
 * Offers the kinds of product that can be applied for: a fixed table is filtered by the switches
 * in the app's configuration, and what is left goes to the portal component.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Portal } from '@app/components/mosaico/portal';

/**
 * `as const` keeps each `interruptor` a literal type, so it can index `MenuGeneral` by name. The
 * order here is the order handed on.
 */
const solicitudes = [
  {
    interruptor: 'credito',
    texto: 'Crédito',
    imagen: 'icono_credito.svg',
    pagina: 'solicitud-credito',
  },
  {
    interruptor: 'aTermino',
    texto: 'Ahorro Programado',
    imagen: 'icono_Ahorro-contractual.svg',
    pagina: 'soliahorrocontraactual',
  },
  {
    interruptor: 'alaVista',
    texto: 'Ahorro a la Vista',
    imagen: 'icono_Ahorro-vista.svg',
    pagina: 'ahorrovista',
  },
  {
    interruptor: 'cdat',
    texto: 'Ahorro CDAT',
    imagen: 'icono_Ahorro-CDAT.svg',
    pagina: 'solicitudCDAT',
  },
] as const;

/** The door to applying for a product, and where every application ends. */
@Component({
  selector: 'app-solicitudes',
  imports: [Portal],
  template: ` <app-portal titulo="SOLICITUDES" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SolicitudesPage {
  private readonly menu = inject(AppConfig).MenuGeneral;

  /**
   * Filtered once, as the page is created.
   */
  protected readonly opciones = solicitudes.filter(({ interruptor }) => this.menu[interruptor]);
}
