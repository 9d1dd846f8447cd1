import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { Casilla } from '@app/components/casilla/casilla';
import { TextoAyuda } from './texto-ayuda';

/** The box that accepts the terms, and the link that shows them even while the box is locked. */
@Component({
  selector: 'app-aceptar-terminos',
  imports: [Casilla, TextoAyuda],
  template: `
    <app-casilla [disabled]="disabled()" [(marcada)]="aceptados">{{ label() }}</app-casilla>
    <button class="enlace" nombre="Términos y Condiciones" [appTextoAyuda]="terminos()">
      Términos y Condiciones
    </button>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      font-size: 0.95rem;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AceptarTerminos {
  readonly label = input('He leído y acepto');
  /** HTML. */
  readonly terminos = input.required<string>();
  readonly aceptados = model(false);
  readonly disabled = input(false);
}
