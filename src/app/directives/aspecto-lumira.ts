import { Directive } from '@angular/core';

/** Paints the buttons and fields of a page or a dialog in the wallet's blue. */
@Directive({ host: { class: 'aspecto-lumira' } })
export class AspectoLumira {}
