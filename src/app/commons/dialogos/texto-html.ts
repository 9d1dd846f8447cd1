/*
 * Shows formatted text above one button that closes the dialog without a value. The text scrolls
 * in its own box beyond 65% of the screen's height, which keeps the button in view, and `tabindex`
 * lets the keyboard reach that box.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogo } from './dialogo';

/** Shows a text of the back end with its formatting, cleaned by the framework. */
@Component({
  selector: 'app-texto-html',
  imports: [IonButton],
  template: `
    <div class="texto" tabindex="0" role="document" [innerHTML]="texto()"></div>
    <ion-button expand="block" (click)="dialogo.responder()">{{ boton() }}</ion-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: 16px;
      padding: 20px;
    }
    .texto {
      max-height: 65vh;
      overflow-y: auto;
      overflow-wrap: anywhere;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TextoHtml {
  /**
   * Typed without an answer, so `responder` takes no argument.
   */
  protected readonly dialogo = inject<Dialogo>(Dialogo);
  readonly texto = input.required<string>();
  readonly boton = input('Aceptar');
}
