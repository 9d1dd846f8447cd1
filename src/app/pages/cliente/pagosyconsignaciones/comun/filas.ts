import type { Datos } from '@app/commons/datos';

/** Rows of a card. What the back end has left out shows as empty; a colon stays with its word. */
export const filas = (valores: Record<string, number | string | null | undefined>): Datos =>
  Object.entries(valores).map(([nombre, valor]) => [
    nombre.replace(' :', '\u00a0:'),
    String(valor ?? ''),
  ]);
