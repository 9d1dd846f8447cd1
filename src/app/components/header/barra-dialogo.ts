import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Icono } from '../icono/icono';

/** The bar of a dialog that covers the screen. It leads nowhere by itself. */
@Component({
  selector: 'app-barra-dialogo',
  imports: [Icono, IonButton, IonButtons, IonHeader, IonTitle, IonToolbar],
  template: `
    <ion-header class="ion-no-border">
      <ion-toolbar>
        @if (showBack()) {
          <ion-buttons slot="start">
            <ion-button aria-label="Volver">
              <app-icono slot="icon-only" nombre="volver" />
            </ion-button>
          </ion-buttons>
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
