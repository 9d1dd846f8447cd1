import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogo } from './dialogo';

/** A question that is answered with yes or no. */
@Component({
  selector: 'app-pregunta',
  imports: [IonButton],
  template: `
    @if (titulo()) {
      <h2>{{ titulo() }}</h2>
    }
    <p>{{ texto() }}</p>
    <ion-button (click)="dialogo.responder(true)">Aceptar</ion-button>
    <ion-button fill="outline" (click)="dialogo.responder(false)">Cancelar</ion-button>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 12px;
      padding: 24px 20px 20px;
    }

    h2,
    p {
      grid-column: 1 / -1;
      margin: 0 0 8px;
      font-size: 1.1rem;
      font-weight: 600;
      text-align: center;
    }

    h2 + p {
      font-size: 1rem;
      font-weight: 400;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Pregunta {
  protected readonly dialogo = inject<Dialogo<boolean>>(Dialogo);
  readonly texto = input.required<string>();
  readonly titulo = input<string>();
}
