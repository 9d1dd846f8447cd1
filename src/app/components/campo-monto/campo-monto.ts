import { ChangeDetectionStrategy, Component, computed, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import type { MaskitoOptions } from '@maskito/core';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Mascara } from '@app/directives/mascara';
import { type Decimales, mascaraMonto } from './mascara-monto';

/** The field in which an amount of money is typed. */
@Component({
  selector: 'app-campo-monto',
  imports: [EnterOculta, IonInput, Mascara],
  template: `
    <ion-input
      [appMascara]="otraMascara() ?? mascara()"
      [label]="label()"
      fill="outline"
      [labelPlacement]="pista() === undefined ? 'floating' : 'stacked'"
      [placeholder]="pista() ?? ' $ 0 '"
      [inputmode]="decimales() ? 'decimal' : 'numeric'"
      enterkeyhint="done"
      autocomplete="off"
      [disabled]="disabled()"
      [value]="monto()"
      (ionInput)="monto.set($event.detail.value ?? '')"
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
  /** The text as it stands in the field, "1.500.000,50". What is sent is its `montoAEnviar`. */
  readonly monto = model('');

  protected readonly mascara = computed(() => mascaraMonto(this.decimales()));
}
