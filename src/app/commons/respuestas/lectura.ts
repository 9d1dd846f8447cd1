import { HttpErrorResponse } from '@angular/common/http';
import { firstValueFrom, throwError, timeout, type Observable } from 'rxjs';
import type { Falla } from './falla';

/** The end of a back-end call: its answer, or how it failed. */
export type Lectura<T> = { ok: true; valor: T } | { ok: false; falla: Falla };

/**
 * Makes a back-end call and waits for its end. When the member signs out meanwhile it waits for ever:
 * nothing that was to follow may happen then.
 */
export async function leer<T>(llamada: Observable<T>): Promise<Lectura<T>> {
  try {
    return { ok: true, valor: await firstValueFrom(llamada) };
  } catch (falla) {
    if (falla instanceof HttpErrorResponse) return { ok: false, falla };
    throw falla;
  }
}

/** The same with a time limit in seconds; a later answer counts as none. */
export const leerAntesDe = <T>(segundos: number, llamada: Observable<T>): Promise<Lectura<T>> =>
  leer(
    llamada.pipe(
      timeout({
        first: segundos * 1000,
        with: () => throwError(() => new HttpErrorResponse({ status: 0 })),
      }),
    ),
  );
