import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { ellipsisVertical } from 'ionicons/icons';
import { enFormatoUS } from '../../../commons/dinero/mostrar-monto';
import type { MovimientoDax } from '../../../services/transacciones/tarjetas/tarjetasCredito/registros';

addIcons({ ellipsisVertical });

/** One charge or payment in a list. A tap opens it. */
@Component({
  selector: 'app-fila-movimiento',
  imports: [IonIcon],
  template: `
    <button type="button" class="tocable" (click)="abrir.emit()">
      <span>
        <small>{{ movimiento().fechaMovimiento }}</small>
        {{ movimiento().descripcion }}
      </span>
      <strong>{{ monto(movimiento().valor) }}</strong>
      <ion-icon name="ellipsis-vertical" aria-hidden="true" />
    </button>
  `,
  styles: `
    button.tocable {
      display: grid;
      grid-template-columns: 1fr auto auto;
      gap: 8px;
      align-items: center;
      padding: 12px 8px 12px 16px;
      border: 1px solid var(--velora-linea);
    }
    span {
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
  `,
})
export class FilaMovimiento {
  readonly movimiento = input.required<MovimientoDax>();
  readonly abrir = output();

  protected readonly monto = enFormatoUS;
}
