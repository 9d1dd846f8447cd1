import { DestroyRef, inject } from '@angular/core';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';

/**
 * Gives a page the test whether the member still has it before them. It is told its own route, because
 * a page that is being left lives on for a moment.
 */
export function enPantalla(ruta: string): () => boolean {
  const pagina = inject(DestroyRef);
  const navegacion = inject(Navegacion);
  return () => !pagina.destroyed && navegacion.pagina() === ruta;
}
