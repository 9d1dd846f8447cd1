/*
 * Offers two places to find a recipient: the phone's contacts and the saved favourites. These
 * doors carry a page's name instead of a function, so no handler is needed here.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { PaginaLumira } from '../../../comun/pagina-lumira';
import { comoParametros } from '../../../comun/parametros';
import { PortalLumira } from '../../../comun/portal-lumira';

/** Where the number of another wallet can be looked up. */
@Component({
  selector: 'app-opciones-transf',
  imports: [PortalLumira],
  template: `
    <app-portal-lumira
      titulo="OPC. TRANSFERENCIA"
      ruta="transferencias-lumira"
      [puertas]="puertas"
    />
  `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class OpcionesTransfPage {
  /**
   * The favourites need to be told which page a choice leads to and which kind is wanted; the
   * contacts take no parameters.
   */
  protected readonly puertas = [
    { texto: 'Listar contactos', imagen: 'billetera_contactos.svg', pagina: 'listar-contactos' },
    {
      texto: 'Listar mis favoritos',
      imagen: 'billetera_favoritos.svg',
      pagina: 'favoritosLumira',
      parametros: comoParametros({
        linkSeleccion: '/transferencias-lumira',
        tipoFavorito: 'transLumira',
      }),
    },
  ];
}
