/*
 * Puts the member's name, address and last access above the entries of the menu. It holds no state
 * and fetches nothing: both the member and the entries come in from the parent, and ListaMenu
 * deals with the taps. Icons are shown here, as `conIconos` is left at its default.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import type { ItemMenu } from '@app/models/menu.model';
import type { Usuario } from '@app/models/usuario';
import { ListaMenu } from './lista-menu';

/** The side menu of a signed-in member. */
@Component({
  selector: 'app-menu-sesion',
  imports: [IonContent, IonHeader, IonToolbar, ListaMenu],
  template: `
    <ion-header>
      <ion-toolbar color="colorEntidad">
        <div class="socio">
          <strong>{{ socio()?.nombre }}</strong>
          <small>
            IP: {{ socio()?.remoteAddress }}<br />
            Último Acceso: {{ socio()?.ultimoAcceso }}
          </small>
        </div>
      </ion-toolbar>
    </ion-header>
    <ion-content><app-lista-menu [paginas]="paginas()" /></ion-content>
  `,
  styles: `
    .socio {
      display: grid;
      gap: 6px;
      padding: 20px 16px;
      color: #fff;
      font-weight: 700;
    }
    strong {
      font-size: 1.25rem;
    }
    /* White is for large text only: on the orange it is hard to read. */
    small {
      color: var(--velora-tinta);
      font-size: 0.875rem;
    }
  `,
  host: { class: 'ion-page' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MenuSesion {
  /**
   * May be undefined, for instance before the parent has a member; the `?.` in the template then
   * leaves the values blank and keeps the labels.
   */
  readonly socio = input<Usuario>();
  /**
   * Required, unlike the member; an empty array gives a menu without entries.
   */
  readonly paginas = input.required<ItemMenu[]>();
}
