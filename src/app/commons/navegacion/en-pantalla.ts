import { DestroyRef, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navegacion } from './navegacion.service';

/**
 * Gives a page, or a part of one, the test whether the member has it before them. A page that is being
 * left lives on for a moment, and one that another covers lives on beneath it.
 */
export function enPantalla(): () => boolean {
  const pagina = inject(DestroyRef);
  const navegacion = inject(Navegacion);
  const { pathFromRoot } = inject(ActivatedRoute).snapshot;
  const ruta = pathFromRoot.flatMap(({ url }) => url.map(({ path }) => path)).join('/');
  return () => !pagina.destroyed && navegacion.pagina() === ruta;
}
