import { Component, input } from '@angular/core';
import { TextoAyuda } from '../comun/texto-ayuda';

/** A line with a question mark at its end, as long as there is a help for it to open. */
@Component({
  selector: 'app-con-ayuda',
  imports: [TextoAyuda],
  template: `
    <ng-content />
    @if (ayuda()) {
      <button [appTextoAyuda]="ayuda()" [nombre]="nombre()" [attr.aria-label]="nombre()">
        <span>?</span>
      </button>
    }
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
      color: var(--velora-tinta);
      font-size: 1.1rem;
      font-weight: 700;
      line-height: 28px;
    }
  `,
})
export class ConAyuda {
  /** HTML. */
  readonly ayuda = input.required<string>();
  readonly nombre = input.required<string>();
}
