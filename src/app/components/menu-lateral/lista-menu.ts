import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { cerrarMenu } from '@app/commons/navegacion/menu-abierto';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import type { ItemMenu } from '@app/models/menu.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { IdleService } from '@app/services/lumira/idle.service';
import { iconoDeMenu, registrarIconosDeMenu } from './iconos';

registrarIconosDeMenu();

/** The entries of a side menu. A tap closes the menu and opens the entry's page in place of all. */
@Component({
  selector: 'app-lista-menu',
  imports: [IonIcon],
  template: `
    @for (pagina of paginas(); track $index) {
      <button type="button" (click)="abrirPaginaRoot(pagina)">
        @if (conIconos()) {
          <ion-icon [name]="icono(pagina.imagen)" color="colorEntidad" aria-hidden="true" />
        }
        {{ pagina.nombre }}
      </button>
    }
  `,
  styles: `
    :host {
      display: block;
    }

    button {
      display: flex;
      align-items: center;
      gap: 24px;
      width: 100%;
      min-height: 52px;
      padding: 8px 20px;
      border-bottom: 1px solid var(--velora-linea);
      background: none;
      font: inherit;
      text-align: start;
    }

    button:active {
      background: var(--velora-arena);
    }

    ion-icon {
      flex: none;
      font-size: 24px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaMenu {
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = inject(UsuarioModel);
  private readonly sesion = inject(IdleService);

  readonly paginas = input.required<ItemMenu[]>();
  readonly conIconos = input(true);

  protected readonly icono = iconoDeMenu;

  protected abrirPaginaRoot(pagina: ItemMenu): void {
    void cerrarMenu();
    // The empty route is the sign-in page's, which would sign the member out.
    const link = pagina.link.replace(/^\//, '');
    if (!link || link === 'PuntosTivraPage') return;
    // Nobody loses what they have typed to a tap on the page where they are.
    if (link === this.navegacion.pagina()) return;
    if (link === 'CerrarSesionPage') return this.sesion.cerrarSesion();
    if (link === 'lumira' && this.usuario.getSorelActivo() === 'P') {
      // For the rest of this session, whatever becomes of the switch.
      pagina.link = 'en-construccion';
    }
    void this.navegacion.raiz(pagina.link);
  }
}
