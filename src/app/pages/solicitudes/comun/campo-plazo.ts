import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';

/** The field for a term. It takes a whole number above zero; the back end judges the rest. */
@Component({
  selector: 'app-campo-plazo',
  imports: [EnterOculta, IonInput, Mascara, Valor],
  template: `
    <ion-input
      label="Plazo *"
      labelPlacement="floating"
      fill="outline"
      inputmode="numeric"
      enterkeyhint="done"
      autocomplete="off"
      [helperText]="unidad()"
      [appMascara]="mascara"
      [(valor)]="plazo"
      appEnterOculta
    />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoPlazo {
  protected readonly mascara = { mask: /^[1-9]\d{0,8}$/ };

  readonly plazo = model('');
  readonly unidad = input<string>();
}
