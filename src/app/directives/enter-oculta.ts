import { Directive, inject } from '@angular/core';
import { Teclado } from '@app/plataforma/teclado';

/** A field in which Enter hides the keyboard, and sends no form. */
@Directive({
  selector: '[appEnterOculta]',
  host: { '(keydown.enter)': '$event.preventDefault(); teclado.cerrarTeclado()' },
})
export class EnterOculta {
  protected readonly teclado = inject(Teclado);
}
