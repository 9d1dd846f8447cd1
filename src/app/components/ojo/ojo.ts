import { Component, input, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Icono } from '../icono/icono';

/** The eye at the end of a masked field. */
@Component({
  selector: 'app-ojo',
  imports: [Icono, IonButton],
  template: `
    <ion-button
      fill="clear"
      type="button"
      [attr.aria-label]="(oculto() ? 'Mostrar ' : 'Ocultar ') + campo()"
      (click)="oculto.set(!oculto())"
    >
      <app-icono slot="icon-only" [nombre]="oculto() ? 'ver' : 'ocultar'" />
    </ion-button>
  `,
  styles: `
    ion-button {
      --color: var(--velora-tenue);
    }
  `,
  host: { slot: 'end' },
})
export class Ojo {
  /** What the field is called, for whoever does not see the eye. */
  readonly campo = input.required<string>();
  readonly oculto = model.required<boolean>();
}
