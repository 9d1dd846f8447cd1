import { afterNextRender, ElementRef, inject } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { TemaUsuarioModel } from '@app/models/tema-usuario.model';

type Variable = `--${string}`;

/** Puts the theme's colours, once the view stands, in the place of the host element's inline style. */
export function pintarConTema(fondo: Variable, texto: Variable): void {
  const { style } = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const temaUsuario = inject(TemaUsuarioModel);
  const consola = inject(Consola);
  afterNextRender(() => {
    const tema = temaUsuario.getObjTema();
    style.cssText = '';
    style.setProperty(fondo, tema.navFondoColor);
    // Without a colour of its own the text keeps the one that it inherits.
    style.setProperty(texto, tema.navTextoColor ?? '');
    consola.Log('Tema pintado', tema);
  });
}
