import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  model,
  output,
  type OnInit,
} from '@angular/core';
import { CONSTANTS } from '@app/commons/constants/constants';
import { MonedaAPalabrasPipe } from '@app/pipes/moneda-a-palabras.pipe';
import { CampoMonto } from '../campo-monto/campo-monto';
import { digitosDe, escribirDigitos, mascaraConDecimales, mascaraPesos } from './mascara-pesos';

/** The wallet's money field: typed in digits, written as the wallet shows them, and in words below. */
@Component({
  selector: 'app-number-input',
  imports: [CampoMonto, MonedaAPalabrasPipe],
  template: `
    <app-campo-monto
      label="Monto"
      [decimales]="precision() ? 2 : 0"
      [otraMascara]="mascara()"
      [monto]="escrito()"
      (montoChange)="escribir($event)"
    />
    <p>{{ pesosEnteros() | monedaAPalabras }}</p>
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
export class NumberInputComponent implements OnInit {
  /** How many of the digits are decimals. */
  readonly precision = input(0);
  /** The digits that are sent, "15000". Empty while there is no amount above zero. */
  readonly amount = model<string>(CONSTANTS.EMPTY);
  /** The digits as a whole number, at the start and after each key; not when the page sets them. */
  readonly amountEntered = output<number>();

  protected readonly mascara = computed(() =>
    this.precision() ? mascaraConDecimales(this.precision()) : mascaraPesos(),
  );
  protected readonly escrito = computed(() => escribirDigitos(this.amount(), this.precision()));
  protected readonly pesosEnteros = computed(() =>
    this.amount().slice(0, -this.precision() || undefined),
  );

  ngOnInit(): void {
    if (this.amount().trim()) this.amountEntered.emit(Number(this.amount()));
  }

  protected escribir(texto: string): void {
    this.amount.set(digitosDe(texto));
    this.amountEntered.emit(Number(this.amount()));
  }
}
