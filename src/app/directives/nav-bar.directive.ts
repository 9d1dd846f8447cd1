import { Directive, input } from '@angular/core';
import { pintarConTema } from './pintura';

@Directive({ selector: '[appNavbar]' })
export class NavBarDirective {
  /** Accepted, and without effect: the bar takes the active colour. */
  readonly temaApp = input<object>();

  constructor() {
    pintarConTema('--fondoNav', '--colorNav');
  }
}
