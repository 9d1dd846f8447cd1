import { ChangeDetectionStrategy, Component, computed, model } from '@angular/core';
import { agrupar } from '@app/commons/dinero/mostrar-monto';
import { MonedaAPalabrasPipe } from '@app/pipes/moneda-a-palabras.pipe';
import { CampoMonto } from '../campo-monto/campo-monto';
import { digitosDe, mascaraPesos } from './mascara-pesos';

/** The wallet's money field: whole pesos, written as the wallet shows them, and in words below. */
@Component({
  selector: 'app-number-input',
  imports: [CampoMonto, MonedaAPalabrasPipe],
  template: `
    <app-campo-monto
      label="Monto"
      [decimales]="0"
      [otraMascara]="mascaraPesos"
      [monto]="escrito()"
      (montoChange)="amount.set(digitosDe($event))"
    />
    <p>{{ amount() | monedaAPalabras }}</p>
  `,
  styles: `
    p {
      min-height: calc(var(--lineas-de-palabras, 1) * 1.2em);
      margin: 6px 4px 0;
      color: var(--velora-tenue);
      font-size: 0.9rem;
      line-height: 1.2;
      text-align: end;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class NumberInputComponent {
  /** The digits that are sent, "15000". Empty while there is no amount above zero. */
  readonly amount = model('');

  protected readonly mascaraPesos = mascaraPesos;
  protected readonly digitosDe = digitosDe;
  protected readonly escrito = computed(() => this.amount() && `$${agrupar(this.amount(), ',')}`);
}
