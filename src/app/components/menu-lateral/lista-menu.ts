import { Component, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { Navegacion } from '../../commons/navegacion/navegacion.service';
import type { ItemMenu } from '../../models/menu.model';
import { UsuarioModel } from '../../models/usuario.model';
import { IdleService } from '../../services/lumira/idle.service';
import { iconoDeMenu, registrarIconosDeMenu } from './iconos';

registrarIconosDeMenu();

/** The entries of a side menu. A tap closes the menu and opens the entry's page in place of all. */
@Component({
  selector: 'app-lista-menu',
  imports: [IonIcon, IonItem, IonLabel, IonList, IonMenuToggle],
  template: `
    <ion-list lines="full">
      @for (pagina of paginas(); track $index) {
        <ion-menu-toggle [autoHide]="false">
          <ion-item button [detail]="false" (click)="abrirPaginaRoot(pagina)">
            @if (conIconos()) {
              <ion-icon
                slot="start"
                [name]="icono(pagina.imagen)"
                color="colorEntidad"
                aria-hidden="true"
              />
            }
            <ion-label class="ion-text-wrap">{{ pagina.nombre }}</ion-label>
          </ion-item>
        </ion-menu-toggle>
      }
    </ion-list>
  `,
})
export class ListaMenu {
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = inject(UsuarioModel);
  private readonly sesion = inject(IdleService);

  readonly paginas = input.required<ItemMenu[]>();
  readonly conIconos = input(true);

  protected readonly icono = iconoDeMenu;

  protected abrirPaginaRoot(pagina: ItemMenu): void {
    const link = pagina.link.replace(/^\//, '');
    if (link === 'CerrarSesionPage') return this.sesion.cerrarSesion();
    if (link === 'PuntosTivraPage') return;
    if (link === 'lumira' && this.usuario.getSorelActivo() === 'P') {
      // For the rest of this session, whatever becomes of the switch.
      pagina.link = 'en-construccion';
    }
    void this.navegacion.raiz(pagina.link);
  }
}
