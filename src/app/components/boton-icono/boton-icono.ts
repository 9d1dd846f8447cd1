import { ChangeDetectionStrategy, Component, input } from '@angular/core';

const ojo = 'M2 12s4-7 10-7 10 7 10 7-4 7-10 7-10-7-10-7ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z';

const trazos = {
  cerrar: 'M6 6l12 12M18 6L6 18',
  volver: 'M20 12H4M11 5l-7 7 7 7',
  menu: 'M3 6h18M3 12h18M3 18h18',
  ver: ojo,
  ocultar: `${ojo}M4 4l16 16`,
};

/**
 * A button of the bars, or of a field: `<button appIcono="menu" aria-label="Menú">`. The first page has
 * some, so that they wait neither for the icon library nor for the framework's buttons.
 */
@Component({
  // eslint-disable-next-line @angular-eslint/component-selector -- the browser's own button, drawn
  selector: 'button[appIcono]',
  template:
    '<svg viewBox="0 0 24 24" aria-hidden="true"><path [attr.d]="trazos[appIcono()]" /></svg>',
  styles: `
    :host {
      display: inline-flex;
      align-items: center;
      justify-content: center;
      min-width: 48px;
      min-height: 48px;
      border-radius: 50%;
      background: none;
      color: inherit;
    }

    :host(:active) {
      opacity: 0.6;
    }

    svg {
      width: 24px;
      fill: none;
      stroke: currentColor;
      stroke-width: 2;
      stroke-linecap: round;
      stroke-linejoin: round;
    }
  `,
  host: { type: 'button' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class BotonIcono {
  readonly appIcono = input.required<keyof typeof trazos>();
  protected readonly trazos = trazos;
}
