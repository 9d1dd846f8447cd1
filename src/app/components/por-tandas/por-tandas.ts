import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  ElementRef,
  input,
  linkedSignal,
  viewChild,
} from '@angular/core';

const porTanda = 30;

/**
 * Draws a list that may have thousands of rows in batches: the first at once, and the next whenever the
 * end of what is drawn comes near. The page loops over `filas` inside:
 *
 *     <app-por-tandas #tandas [lista]="ventas()">
 *       @for (venta of tandas.filas(); track venta) { … }
 *     </app-por-tandas>
 */
@Component({
  selector: 'app-por-tandas',
  template: `
    <ng-content />
    @if (filas().length < lista().length) {
      <div #porVenir></div>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
    /* It lies over the last rows, and so comes into sight a whole screen before their end does. */
    div {
      height: 100vh;
      margin-top: -100vh;
      visibility: hidden;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PorTandas<Fila> {
  readonly lista = input.required<readonly Fila[]>();

  /** A list of which only a row was changed stays as far as it is drawn. */
  private readonly cuantas = linkedSignal<readonly Fila[], number>({
    source: this.lista,
    computation: (lista, previa) =>
      lista.length === previa?.source.length ? previa.value : porTanda,
  });
  private readonly porVenir = viewChild<ElementRef<Element>>('porVenir');

  readonly filas = computed(() => this.lista().slice(0, this.cuantas()));

  constructor() {
    effect((alTerminar) => {
      const marca = this.porVenir()?.nativeElement;
      if (!marca) return;
      // An observer tells only of changes. A new one for each batch tells of an end that stays in sight.
      this.cuantas();
      const vigia = new IntersectionObserver(([vista]) => {
        if (vista?.isIntersecting) this.cuantas.update((cuantas) => cuantas + porTanda);
      });
      vigia.observe(marca);
      alTerminar(() => vigia.disconnect());
    });
  }
}
