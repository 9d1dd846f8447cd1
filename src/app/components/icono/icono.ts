import { Component, input } from '@angular/core';

const ojo = 'M2 12s4-7 10-7 10 7 10 7-4 7-10 7-10-7-10-7ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z';

const trazos = {
  cerrar: 'M6 6l12 12M18 6L6 18',
  volver: 'M20 12H4M11 5l-7 7 7 7',
  menu: 'M3 6h18M3 12h18M3 18h18',
  ver: ojo,
  ocultar: `${ojo}M4 4l16 16`,
};

/** The few icons of the bars and of the first page, which need not wait for the icon library. */
@Component({
  selector: 'app-icono',
  template: '<svg viewBox="0 0 24 24"><path [attr.d]="trazos[nombre()]" /></svg>',
  styles: `
    :host {
      display: inline-flex;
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
  host: { 'aria-hidden': 'true' },
})
export class Icono {
  readonly nombre = input.required<keyof typeof trazos>();
  protected readonly trazos = trazos;
}
