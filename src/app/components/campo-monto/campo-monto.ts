import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  linkedSignal,
  model,
} from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import type { MaskitoOptions } from '@maskito/core';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Mascara } from '@app/directives/mascara';
import { mascaraMonto } from './mascara-monto';

export type Decimales = 0 | 2;

/** The field in which an amount of money is typed. */
@Component({
  selector: 'app-campo-monto',
  imports: [EnterOculta, IonInput, Mascara],
  template: `
    <ion-input
      [appMascara]="mascara()"
      [label]="label()"
      fill="outline"
      [labelPlacement]="pista() === undefined ? 'floating' : 'stacked'"
      [placeholder]="pista() ?? ' $ 0 '"
      [inputmode]="decimales() ? 'decimal' : 'numeric'"
      enterkeyhint="done"
      autocomplete="off"
      [disabled]="disabled()"
      [value]="escrito()"
      (ionInput)="escribir($event.detail.value ?? '')"
      (ionBlur)="escrito.set(monto())"
      appEnterOculta
    />
  `,
  styles: `
    :host {
      display: block;
      text-align: right;
    }
    /* A locked amount is the one that the member is asked to look over. */
    ion-input.input-disabled.has-value {
      opacity: 0.75;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoMonto {
  readonly label = input.required<string>();
  /** Shown while the field is empty, also before it is touched. */
  readonly pista = input<string>();
  readonly decimales = input<Decimales>(2);
  readonly disabled = input(false);
  /** For the wallet, which writes its amounts in another way. */
  readonly otraMascara = input<MaskitoOptions>();
  /** The text of the amount, "1.500.000,50". What is sent is its `montoAEnviar`. */
  readonly monto = model('');

  protected readonly mascara = computed(() => this.otraMascara() ?? mascaraMonto());
  /** Of a whole amount also the cents, which a third digit may turn into thousands. */
  protected readonly escrito = linkedSignal<string, string>({
    source: this.monto,
    computation: (monto, antes) =>
      antes && this.sinSobra(antes.value) === monto ? antes.value : monto,
  });

  protected escribir(texto: string): void {
    this.escrito.set(texto);
    this.monto.set(this.sinSobra(texto));
  }

  private sinSobra(texto: string): string {
    return this.decimales() ? texto : texto.replace(/[.,]\d{0,2}$/, '');
  }
}
