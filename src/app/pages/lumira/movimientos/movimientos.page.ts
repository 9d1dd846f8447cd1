/*
 * Shows a menu with two entries, the search of movements and the request of a statement. The class
 * holds only the entries, and the portal component is given them with the title.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { PaginaLumira } from '../comun/pagina-lumira';
import { PortalLumira } from '../comun/portal-lumira';

/** The door to the wallet's past: its movements, and its monthly statements. */
@Component({
  selector: 'app-movimientos',
  imports: [PortalLumira],
  template: ` <app-portal-lumira titulo="MOVIMIENTOS" [puertas]="puertas" /> `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MovimientosPage {
  /**
   * These entries name a page in pagina, where those of ConveniosPage carry a valor for their own
   * handler.
   */
  protected readonly puertas = [
    {
      texto: 'Consulta Movimientos',
      imagen: 'icono_movimientos.svg',
      pagina: 'consulta-movimientos',
    },
    { texto: 'Solicitar Extracto', imagen: 'icono_solicitudes.svg', pagina: 'solicitar-extracto' },
  ];
}
