/*
 * Draws each arc as a full circle with one visible dash. With pathLength 1 the shares from arcosDe
 * serve directly as dash lengths, the gap of 1 hides the rest, and the negative offset moves the
 * dash to its start; the rotation puts zero at the top. The svg is hidden from screen readers,
 * which use the legend buttons.
 */
import { ChangeDetectionStrategy, Component, computed, input, signal } from '@angular/core';
import { arcosDe, type Segmento } from './arcos';

/** A doughnut chart of amounts. A tap on a segment, or on its name, tells how much it is. */
@Component({
  selector: 'app-dona',
  template: `
    <div class="leyenda">
      @for (arco of arcos(); track arco.nombre) {
        <button type="button" [style.--color]="arco.color" (click)="pista.set(arco.texto)">
          {{ arco.nombre }}
        </button>
      }
    </div>
    <svg viewBox="-95 -50 190 100" aria-hidden="true">
      @for (arco of arcos(); track arco.nombre) {
        <circle
          r="38"
          pathLength="1"
          transform="rotate(-90)"
          [attr.stroke]="arco.color"
          [attr.stroke-dasharray]="arco.largo + ' 1'"
          [attr.stroke-dashoffset]="-arco.desde"
          (click)="pista.set(arco.texto)"
        />
      }
    </svg>
    <p role="status">{{ pista() }}</p>
  `,
  styleUrl: './dona.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Dona {
  readonly segmentos = input.required<Segmento[]>();

  protected readonly arcos = computed(() => arcosDe(this.segmentos()));
  /**
   * Text of the last arc tapped, announced through the status paragraph.
   */
  protected readonly pista = signal('');
}
