import { Directive, output } from '@angular/core';

/** A form that is sent by its button or the keyboard, and leaves the page where it is. */
@Directive({
  selector: 'form[enviar]',
  host: { '(submit)': '$event.preventDefault(); enviar.emit()' },
})
export class Enviar {
  readonly enviar = output();
}
