/*
 * Offers the cash networks as entries of a shared portal component and leads on to the
 * instructions for the one picked. The punto of that entry travels as a navigation parameter, from
 * which the instructions page works out its title and pictures. The map can be opened from here as
 * well, for all networks at once and with the instructions route handed along.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { abrirMapa } from '../../comun/mapa';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { PortalLumira } from '../../comun/portal-lumira';

/** The networks of points at which a wallet is topped up in cash. */
@Component({
  selector: 'app-recargas-efectivo',
  imports: [IonButton, PortalLumira],
  template: `
    <app-portal-lumira
      titulo="RECARGAS EFECTIVO"
      ruta="recargas"
      [puertas]="redes"
      (abrir)="verInstrucciones($event.punto)"
    >
      <div class="formulario">
        <ion-button (click)="verPuntos()">Ver puntos</ion-button>
        <ion-button fill="outline" (click)="volverAlMenu()">Volver al Menu</ion-button>
      </div>
    </app-portal-lumira>
  `,
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecargasEfectivoPage {
  private readonly navegacion = inject(Navegacion);

  /**
   * Only punto is passed on, and texto is just shown: 'Puntos vía Baloto' sends 'Baloto'. A
   * changed punto must still be one that redDelPunto recognises once it is in lower case, or the
   * instructions come up without a network.
   */
  protected readonly redes = [
    { texto: 'Puntos Tivra', imagen: 'icono_puntos_tivra.svg', punto: 'Tivra' },
    { texto: 'Puntos vía Baloto', imagen: 'viabaloto.svg', punto: 'Baloto' },
  ];

  protected verInstrucciones(punto: string): void {
    void this.navegacion.adelante('instrucciones-recargas', { punto });
  }

  protected verPuntos(): void {
    abrirMapa(this.navegacion, 'Todos', '/instrucciones-recargas');
  }

  protected volverAlMenu(): void {
    void this.navegacion.raiz('lumira');
  }
}
