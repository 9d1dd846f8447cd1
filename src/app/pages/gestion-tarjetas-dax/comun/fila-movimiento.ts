/*
 * Draws one movement as a row with date, description, amount and a button that reports a tap to
 * the parent. In a container narrower than 32ch the amount drops to a second row and the button
 * spans both.
 */
import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { ellipsisVertical } from 'ionicons/icons';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

// Runs once when the module loads; ion-icon finds the icon by the name ellipsis-vertical only
// after it is registered.
addIcons({ ellipsisVertical });

/** One charge or payment in a list. The icon at its end opens it. */
@Component({
  selector: 'app-fila-movimiento',
  imports: [IonIcon],
  template: `
    <span>
      <small>{{ movimiento().fechaMovimiento }}</small>
      {{ movimiento().descripcion }}
    </span>
    <strong>{{ monto(movimiento().valor) }}</strong>
    <button type="button" class="tocable" [attr.aria-label]="nombre()" (click)="abrir.emit()">
      <ion-icon name="ellipsis-vertical" aria-hidden="true" />
    </button>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: 1fr auto 48px;
      align-items: center;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
    }
    button.tocable {
      display: grid;
      place-items: center;
      height: 100%;
    }
    span {
      padding: 12px 8px 12px 16px;
      overflow-wrap: anywhere;
    }
    small {
      display: block;
      margin-bottom: 4px;
      color: var(--velora-tenue);
    }
    ion-icon {
      color: var(--my-var);
      font-size: 22px;
    }
    @container (width < 32ch) {
      :host {
        grid-template-columns: 1fr 48px;
      }
      strong {
        grid-row: 2;
        padding: 0 16px 12px;
      }
      button.tocable {
        grid-area: 1 / 2 / span 2;
      }
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FilaMovimiento {
  readonly movimiento = input.required<MovimientoDax>();
  /**
   * Carries no value, because the parent that bound the movement already knows which row it is.
   */
  readonly abrir = output();

  /**
   * A template reaches only members of its class, hence the field for an imported function.
   */
  protected readonly monto = enFormatoUS;
  /**
   * The button holds just an icon, so this is its spoken name. Missing parts are dropped: a
   * movement described as Cine without a date gives "Ver detalle, Cine".
   */
  protected readonly nombre = computed(() => {
    const { descripcion, fechaMovimiento } = this.movimiento();
    return ['Ver detalle', descripcion, fechaMovimiento].filter(Boolean).join(', ');
  });
}
