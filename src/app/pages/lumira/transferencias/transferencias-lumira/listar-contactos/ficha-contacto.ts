/*
 * Draws one contact as a card, with the picture spanning two rows beside the name and the number.
 * An empty or absent photo gives way to a bundled avatar. The number is cut with an ellipsis on
 * one line, but wraps in a container narrower than 32ch, which needs an ancestor declared as a
 * size container.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import type { Contacto } from '@app/plataforma/contactos';

/** A contact's picture, name and number. */
@Component({
  selector: 'app-ficha-contacto',
  template: `
    <img [src]="contacto().foto || 'assets/img/avatar/0.png'" alt="" />
    <strong>{{ contacto().nombre }}</strong>
    <span>Número: {{ contacto().numero }}</span>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: 48px minmax(0, 1fr);
      gap: 2px 12px;
      align-items: center;
      padding: 12px;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
      overflow-wrap: anywhere;
    }
    img {
      grid-row: span 2;
      width: 48px;
      height: 48px;
      border-radius: 50%;
      object-fit: cover;
    }
    span {
      overflow: hidden;
      color: var(--velora-tenue);
      text-overflow: ellipsis;
      white-space: nowrap;
    }
    @container (width < 32ch) {
      span {
        white-space: normal;
      }
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FichaContacto {
  /**
   * The number is shown as it was written, not as leerCelular would read it.
   */
  readonly contacto = input.required<Contacto>();
}
