/*
 * Shows a text with two buttons and answers true for "Aceptar" and false for "Cancelar". The text
 * is cut into pieces that alternate between plain and bold, so the template needs only the index
 * to style them. The buttons come from a list of the two answers, whose order decides which stands
 * left.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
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
    <p>
      @for (trozo of trozos(); track $index) {
        <span [class.negrita]="$odd">{{ trozo }}</span>
      }
    </p>
    @for (respuesta of respuestas(); track respuesta) {
      <ion-button [fill]="respuesta ? 'solid' : 'outline'" (click)="dialogo.responder(respuesta)">
        {{ respuesta ? 'Aceptar' : 'Cancelar' }}
      </ion-button>
    }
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

    .negrita {
      font-weight: 700;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Pregunta {
  protected readonly dialogo = inject<Dialogo<boolean>>(Dialogo);
  readonly texto = input.required<string>();
  readonly titulo = input<string>();
  readonly negritas = input<string[]>([]);
  readonly cancelarPrimero = input(false);

  /** Plain and bold in turns. */
  protected readonly trozos = computed(() => {
    // Escapes each character that isn't a letter, digit or underscore, so "$ 500" is matched as
    // written and not as a pattern.
    const partes = this.negritas().map((parte) => parte.replace(/\W/g, '\\$&'));
    // The capturing group keeps the matches in the result: "Pagar 500 a Ana" with "500" gives
    // "Pagar ", "500", " a Ana", bold at index 1. Without parts the pattern would match between
    // all characters, hence the other branch.
    return partes.length ? this.texto().split(new RegExp(`(${partes.join('|')})`)) : [this.texto()];
  });
  protected readonly respuestas = computed(() =>
    this.cancelarPrimero() ? [false, true] : [true, false],
  );
}
