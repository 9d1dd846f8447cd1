/*
 * Shows the menu of transfer screens by handing app-portal the tiles that are active. Three of
 * them depend on flags in MenuGeneral, while the history tile is fixed as active, so the menu is
 * never empty.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Portal } from '@app/components/mosaico/portal';

/** The door to the client's transfers: a tile for each screen. */
@Component({
  selector: 'page-transferencia',
  imports: [Portal],
  template: ` <app-portal titulo="TRANSACCIONES" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransferenciaPage {
  private readonly config = inject(AppConfig);

  /**
   * Has to stay below config, since fields are initialised in order and the method reads it. The
   * list is built once per page instance.
   */
  protected readonly opciones = this.opcionesActivas();

  private opcionesActivas() {
    const { aTerceros, entreCuentas, retiros } = this.config.MenuGeneral;
    // filter keeps the order written here and drops a tile whose flag is false or absent.
    return [
      {
        activa: aTerceros,
        texto: 'Cuentas Terceros',
        imagen: 'icono_plata_favoritos.svg',
        pagina: 'transCuentasRegistradasPage',
      },
      {
        activa: entreCuentas,
        texto: 'Cuentas Propias',
        imagen: 'icono_entre_cuentas.svg',
        pagina: 'entrecuentasPage',
      },
      {
        activa: retiros,
        texto: 'Retiros',
        imagen: 'icono_otras_cuentas.svg',
        pagina: 'retirocliente',
      },
      {
        activa: true,
        texto: 'Historial',
        imagen: 'icono_historico.svg',
        pagina: 'historial-transacciones',
      },
    ].filter(({ activa }) => activa);
  }
}
