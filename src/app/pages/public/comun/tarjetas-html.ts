import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/** Texts of the back end, a card each, with their formatting as the framework has cleaned it. */
@Component({
  selector: 'app-tarjetas-html',
  imports: [IonSpinner],
  template: `
    @if (textos(); as textos) {
      @for (texto of textos; track $index) {
        <article [innerHTML]="texto"></article>
      }
    } @else {
      <ion-spinner aria-label="Cargando" />
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: 12px;
    }
    article {
      padding: 16px;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
      line-height: 1.45;
      overflow-wrap: anywhere;
    }
    ion-spinner {
      margin: 24px auto;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TarjetasHtml {
  /** Absent while they are awaited. */
  readonly textos = input.required<string[] | undefined>();
}
