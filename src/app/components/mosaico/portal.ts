import { Component, inject, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '../../commons/config/app-config';
import { HeaderComponent } from '../header/header.component';
import { Mosaico } from './mosaico';

interface Puerta {
  texto: string;
  imagen: string;
}

/** A page that leads on into one area of the app: a wide tile for each of its doors. */
@Component({
  selector: 'app-portal',
  imports: [HeaderComponent, IonContent, Mosaico],
  template: `
    <app-header [titulo]="titulo()" [imagen]="conLogo" [showBack]="true" ruta="home" />
    <ion-content>
      <div class="mosaicos">
        @for (puerta of puertas(); track puerta.texto) {
          <app-mosaico
            [texto]="puerta.texto"
            [imagen]="puerta.imagen"
            (abrir)="abrir.emit(puerta)"
          />
        }
      </div>
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class Portal<UnaPuerta extends Puerta> {
  protected readonly conLogo = inject(AppConfig).configuracion.metodoImagenTitulo;

  readonly titulo = input.required<string>();
  readonly puertas = input.required<UnaPuerta[]>();
  readonly abrir = output<UnaPuerta>();
}
