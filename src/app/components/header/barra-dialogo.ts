import { Component, input } from '@angular/core';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { BotonIcono } from '../boton-icono/boton-icono';

/** The bar of a dialog that covers the screen. It leads nowhere by itself. */
@Component({
  selector: 'app-barra-dialogo',
  imports: [BotonIcono, IonHeader, IonTitle, IonToolbar],
  template: `
    <ion-header class="ion-no-border">
      <ion-toolbar>
        @if (showBack()) {
          <button slot="start" appIcono="volver" aria-label="Volver"></button>
        }
        <ion-title>{{ titulo() }}</ion-title>
      </ion-toolbar>
    </ion-header>
  `,
  styleUrl: './encabezado.css',
})
export class BarraDialogo {
  readonly titulo = input('');
  readonly showBack = input(false);
}
