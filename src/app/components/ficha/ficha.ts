import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import type { Datos } from '@app/commons/datos';

/**
 * One record of a list, as a card: its name, what is known of it, and whatever the page puts in below.
 * Inside a button of the class `tocable` the whole card can be tapped.
 */
@Component({
  selector: 'app-ficha',
  template: `
    @if (titulo()) {
      <strong>{{ titulo() }}</strong>
    }
    <dl class="datos">
      @for (dato of datos(); track $index) {
        <dt>{{ dato[0] }}</dt>
        <dd>{{ dato[1] }}</dd>
      }
    </dl>
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      gap: 10px;
      padding: 16px;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
      overflow-wrap: anywhere;
    }
    strong {
      font-size: 1.1rem;
    }
    dl {
      display: grid;
      grid-template-columns: fit-content(55%) minmax(min-content, 1fr);
      gap: 6px 12px;
      margin: 0;
    }
    dl:empty {
      display: none;
    }
    dt {
      color: var(--velora-tenue);
    }
    dd {
      margin: 0;
      font-weight: 600;
      text-align: end;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Ficha {
  readonly titulo = input('');
  readonly datos = input<Datos>([]);
}
