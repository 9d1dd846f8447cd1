/*
 * Sets projected content and a round help button on one line, and hands the help to the
 * `appTextoAyuda` directive. An empty help gives way to a fixed sentence.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TextoAyuda } from '../comun/texto-ayuda';

export const sinAyuda = 'Para este producto no se encuentra información relacionada.';

/** A line with a question mark at its end, which opens a help. */
@Component({
  selector: 'app-con-ayuda',
  imports: [TextoAyuda],
  template: `
    <ng-content />
    <button [appTextoAyuda]="ayuda() || sinAyuda" [nombre]="nombre()" [attr.aria-label]="nombre()">
      <span>?</span>
    </button>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      justify-content: space-between;
    }
    button {
      display: grid;
      flex: none;
      place-items: center;
      width: 48px;
      height: 48px;
      background: none;
    }
    span {
      width: 28px;
      border-radius: 50%;
      background: var(--my-var);
      color: var(--sobre-boton);
      font-size: 1.1rem;
      font-weight: 700;
      line-height: 28px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConAyuda {
  /**
   * A template reaches only members of its class, so the constant is repeated here as one.
   */
  protected readonly sinAyuda = sinAyuda;

  /** HTML. */
  readonly ayuda = input.required<string>();
  /**
   * Also the button's accessible label, since all that it shows is a question mark.
   */
  readonly nombre = input.required<string>();
}
