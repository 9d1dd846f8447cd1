import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { HeaderComponent } from '../header/header.component';
import { Puertas, type Puerta } from './puertas';

/** A page that leads on into one area of the app: a wide tile for each of its doors. */
@Component({
  selector: 'app-portal',
  imports: [HeaderComponent, IonContent, Puertas],
  template: `
    <app-header [titulo]="titulo()" [showBack]="true" [ruta]="ruta()" />
    <ion-content>
      @if (encabezado()) {
        <h1>{{ encabezado() }}</h1>
      }
      <app-puertas [puertas]="puertas()" (abrir)="abrir.emit($event)" />
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
    h1 {
      margin: 20px 20px 0;
      font-size: 1.5rem;
      font-weight: 700;
      text-align: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Portal<UnaPuerta extends Puerta> {
  readonly titulo = input.required<string>();
  /** A heading over the tiles. */
  readonly encabezado = input('');
  /** Where the back button leads when there is no earlier page. */
  readonly ruta = input('home');
  readonly puertas = input.required<UnaPuerta[]>();
  readonly abrir = output<UnaPuerta>();
}
