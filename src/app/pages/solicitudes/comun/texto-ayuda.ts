import { Directive, inject, input } from '@angular/core';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';

/** Makes a button open a text of the back end: the terms, or a help. */
@Directive({ selector: 'button[appTextoAyuda]', host: { type: 'button', '(click)': 'abrir()' } })
export class TextoAyuda {
  private readonly dialogos = inject(Dialogos);

  /** HTML. */
  readonly appTextoAyuda = input.required<string>();
  /** What a screen reader calls the window. */
  readonly nombre = input.required<string>();

  protected abrir(): void {
    this.dialogos.abrir(async () => (await import('@app/commons/dialogos/texto-html')).TextoHtml, {
      propiedades: { texto: this.appTextoAyuda(), boton: 'OK' },
      nombre: this.nombre(),
      clase: 'ventana-mensaje',
    });
  }
}
