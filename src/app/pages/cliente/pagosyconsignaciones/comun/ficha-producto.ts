/*
 * Shows one product as a bordered card: its name, its rows of data and, when there is one, a note.
 * It only displays what its inputs hold and emits nothing, so reacting to a tap is left to whoever
 * places it.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { checkmarkCircle, ellipsisVertical } from 'ionicons/icons';
import type { Datos } from '@app/commons/datos';
import { Ficha } from '@app/components/ficha/ficha';

// ion-icon finds an icon by its registered name, so both names used in the template must be
// registered here before a card is drawn.
addIcons({ 'checkmark-circle': checkmarkCircle, 'ellipsis-vertical': ellipsisVertical });

/** A product that can be given an amount, or has been. */
@Component({
  selector: 'app-ficha-producto',
  imports: [Ficha, IonIcon],
  template: `
    <strong>
      @if (elegido()) {
        <ion-icon name="checkmark-circle" color="secondary" aria-hidden="true" />
      }
      <span>{{ nombre() }}</span>
      @if (!elegido()) {
        <ion-icon name="ellipsis-vertical" aria-hidden="true" />
      }
    </strong>
    <app-ficha [datos]="datos()" />
    @if (nota()) {
      <small>{{ nota() }}</small>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: 10px;
      padding: 16px;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
    }
    app-ficha {
      padding: 0;
      border: 0;
    }
    strong {
      display: flex;
      gap: 8px;
      align-items: center;
      font-size: 1.1rem;
    }
    span {
      flex: 1;
    }
    small {
      color: var(--ion-color-primary);
      font-size: 0.9rem;
      text-align: end;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FichaProducto {
  readonly nombre = input<string>();
  readonly datos = input.required<Datos>();
  /** What the back end has to say about the product. */
  readonly nota = input<string>();
  /**
   * Swaps the leading check mark for the trailing dots; the card never shows both.
   */
  readonly elegido = input(false);
}
