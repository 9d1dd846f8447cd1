/*
 * Draws a header, an outlet and a tab bar whose buttons navigate through Navegacion. The page
 * keeps no selected tab of its own: a tap changes the route, and the bar is lit from
 * navegacion.pagina(). That ties the highlight to the route even when the member arrives by a link
 * or goes back.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { card, listCircle, logoUsd } from 'ionicons/icons';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { HeaderComponent } from '@app/components/header/header.component';

/**
 * The three views of one branded credit line. The framework's own tabs would bring a structural
 * directive into the first download; their outlet alone keeps each view as it was left.
 */
@Component({
  selector: 'app-tabs-tarjeta-credito',
  imports: [HeaderComponent, IonIcon, IonLabel, IonRouterOutlet, IonTabBar, IonTabButton],
  template: `
    <app-header titulo="TARJETAS CREDITO" [showBack]="true" ruta="home" />
    <div><ion-router-outlet tabs="true" /></div>
    <ion-tab-bar [selectedTab]="navegacion.pagina()">
      @for (vista of vistas; track vista.pagina) {
        <ion-tab-button
          [tab]="vista.pagina"
          (ionTabButtonClick)="navegacion.adelante(vista.pagina)"
        >
          <ion-icon [icon]="vista.icono" aria-hidden="true" />
          <ion-label>{{ vista.texto }}</ion-label>
        </ion-tab-button>
      }
    </ion-tab-bar>
  `,
  styles: `
    div {
      position: relative;
      flex: 1;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TabsTarjetaCreditoPage {
  protected readonly navegacion = inject(Navegacion);
  /**
   * Here pagina is the tab's name, the target of its tap and the key of the loop, so it must be
   * unique. Its text must equal what navegacion.pagina() gives, parent segment included, or no tab
   * is lit. Its last segment must be a child path of the routing module, as 'pagos-tarjeta-dax'
   * is.
   */
  protected readonly vistas = [
    { pagina: 'tabs-tarjeta-credito/detalle-tarjeta-dax', icono: card, texto: 'Detalles' },
    {
      pagina: 'tabs-tarjeta-credito/movimientos-tarjeta-dax',
      icono: logoUsd,
      texto: 'Movimientos',
    },
    { pagina: 'tabs-tarjeta-credito/pagos-tarjeta-dax', icono: listCircle, texto: 'Pagos' },
  ];
}
