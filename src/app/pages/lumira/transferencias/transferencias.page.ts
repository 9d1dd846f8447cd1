/*
 * Offers two doors, one to transfers within the wallet and one to other banks. The list is built
 * once with the page, and the template hands it whole to the portal component.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { PaginaLumira } from '../comun/pagina-lumira';
import { PortalLumira } from '../comun/portal-lumira';

/** Where money can be sent from the wallet. */
@Component({
  selector: 'app-transferencias',
  imports: [PortalLumira],
  template: ` <app-portal-lumira titulo="TRANSFERENCIAS" [puertas]="puertas" /> `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransferenciasPage {
  /**
   * A field initialiser runs in the injection context, which is what allows inject inside the
   * text.
   */
  protected readonly puertas = [
    {
      texto: `Envía entre ${inject(AppConfig).configuracion.Billetera}`,
      imagen: 'billetera_marca.svg',
      pagina: 'transferencias-lumira',
    },
    {
      texto: 'Envía otros bancos',
      imagen: 'billetera_otros_bancos.svg',
      pagina: 'transferencias-otros',
    },
  ];
}
