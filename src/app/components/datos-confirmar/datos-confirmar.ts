import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import type { Datos } from '@app/commons/datos';

/** The data that a member looks over before the last press. */
@Component({
  selector: 'app-datos-confirmar',
  template: `
    <h2>{{ titulo() }}</h2>
    <ng-content />
    <dl class="datos">
      @for (dato of datos(); track dato[0]) {
        <dt>{{ dato[0] }}</dt>
        <dd>{{ dato[1] }}</dd>
      }
    </dl>
  `,
  styles: `
    :host {
      display: block;
      padding: 20px;
      border: 1px solid var(--velora-linea);
      border-radius: 20px;
    }
    h2 {
      margin: 0 0 16px;
      font-size: 1.25rem;
      font-weight: 700;
      text-align: center;
    }
    dl {
      display: grid;
      grid-template-columns: 1fr minmax(min-content, 1fr);
      gap: 12px;
      margin: 0;
    }
    dt {
      color: var(--velora-tenue);
    }
    dd {
      margin: 0;
      font-weight: 600;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DatosConfirmar {
  readonly titulo = input('Confirma los datos');
  readonly datos = input.required<Datos>();
}
