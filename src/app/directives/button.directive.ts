import { Directive, input } from '@angular/core';
import { pintarConTema } from './pintura';

@Directive({ selector: '[appButton]' })
export class ButtonDirective {
  /** Accepted, and without effect: the button takes the active colour. */
  readonly tema = input<object>();

  constructor() {
    pintarConTema('--fondoButton', '--colorButton');
  }
}
