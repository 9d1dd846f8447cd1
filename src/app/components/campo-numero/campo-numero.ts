import { ChangeDetectionStrategy, Component, input, model, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { mascaraNumero } from './mascara-numero';

/** The field of a `.formulario` in which a mobile or document number is typed. */
@Component({
  selector: 'app-campo-numero',
  imports: [EnterOculta, IonInput, Mascara, Valor],
  template: `
    <ion-input
      [label]="label()"
      labelPlacement="floating"
      fill="outline"
      inputmode="tel"
      autocomplete="off"
      enterkeyhint="done"
      [readonly]="fijo()"
      [appMascara]="mascara"
      [(valor)]="numero"
      (ionBlur)="dejado.set(true)"
      appEnterOculta
    />
    @if (dejado() && numero() && falta()) {
      <p class="falta" role="alert">{{ falta() }}</p>
    }
  `,
  host: { class: 'grupo' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoNumero {
  readonly label = input.required<string>();
  readonly numero = model.required<string>();
  /** What is wrong with the number. It is not said while the first try is being typed. */
  readonly falta = input('');
  /** Shown, and not to be changed. */
  readonly fijo = input(false);

  protected readonly mascara = mascaraNumero;
  protected readonly dejado = signal(false);
}
