import { Directive } from '@angular/core';

/** Paints the buttons and fields of a page or a dialog in the wallet's blue. */
@Directive({
  host: {
    style: `
      --my-var: var(--lumira-azul);
      --ion-color-primary: var(--lumira-azul);
      --sobre-boton: #fff;
      --velora-arena: #e8edf9;
    `,
  },
})
export class AspectoLumira {}
