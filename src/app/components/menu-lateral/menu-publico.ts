/*
 * Feeds a fixed list of public pages to ListaMenu, which draws the entries and handles the taps.
 * The configuration decides whether icons are shown and whether the entry for places of interest
 * is there.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { AppConfig } from '@app/commons/config/app-config';
import { ListaMenu } from './lista-menu';
import type { ItemMenu } from '@app/models/menu.model';

/** The side menu for those who have not signed in. */
@Component({
  selector: 'app-menu-publico',
  imports: [IonContent, IonHeader, IonTitle, IonToolbar, ListaMenu],
  template: `
    <ion-header>
      <ion-toolbar color="colorEntidad"><ion-title>Menú</ion-title></ion-toolbar>
    </ion-header>
    <ion-content>
      <app-lista-menu [paginas]="paginas" [conIconos]="config.IconsMenu()" />
    </ion-content>
  `,
  host: { class: 'ion-page' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MenuPublico {
  /**
   * Must stay above `paginas`: fields are initialised in order, and that list reads `this.config`.
   */
  protected readonly config = inject(AppConfig);

  /**
   * Built once for each instance, so a later change of `localizacion` does not alter it. "lock"
   * and "pin" are old icon names that `iconoDeMenu` translates. "Cerrar" shares its link with
   * "Inicio": on the sign-in page a tap merely closes the menu, elsewhere it leads there.
   */
  protected readonly paginas: ItemMenu[] = [
    { nombre: 'Inicio', link: 'login', imagen: 'home' },
    { nombre: '¿Olvidaste tu contraseña?', link: 'recuperarclave', imagen: 'lock' },
    { nombre: 'Acerca de', link: 'acercade', imagen: 'help-circle' },
    { nombre: 'Contáctanos', link: 'contactanos', imagen: 'chatbubbles' },
    { nombre: 'Preguntas Frecuentes', link: 'preguntasfrecuentes', imagen: 'help-circle' },
    ...(this.config.MenuGeneral.localizacion
      ? [{ nombre: 'Sitios de Interes', link: 'sitiosinteres', imagen: 'pin' }]
      : []),
    { nombre: 'Cerrar', link: 'login', imagen: 'close-circle' },
  ];
}
