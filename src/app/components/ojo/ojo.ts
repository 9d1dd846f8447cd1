import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { BotonIcono } from '../boton-icono/boton-icono';

/** The eye at the end of a masked field. */
@Component({
  selector: 'app-ojo',
  imports: [BotonIcono],
  template: `
    <button
      [appIcono]="oculto() ? 'ver' : 'ocultar'"
      [attr.aria-label]="(oculto() ? 'Mostrar ' : 'Ocultar ') + campo()"
      (click)="oculto.set(!oculto())"
    ></button>
  `,
  styles: `
    button {
      color: var(--velora-tenue);
    }
  `,
  host: { slot: 'end' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Ojo {
  /** What the field is called, for whoever does not see the eye. */
  readonly campo = input.required<string>();
  readonly oculto = model.required<boolean>();
}
