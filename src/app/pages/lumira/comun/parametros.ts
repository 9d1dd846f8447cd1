import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { Parametros } from '@app/commons/config/app-config';
import { leerTextoJson } from '@app/commons/navegacion/forma';

/** The wallet's pages hand each other JSON texts. What is absent is left out. */
export const comoParametros = (valores: Record<string, unknown>): Parametros =>
  Object.fromEntries(
    Object.entries(valores)
      .filter(([, valor]) => valor !== undefined)
      .map(([nombre, valor]) => [nombre, JSON.stringify(valor)]),
  );

/** Gives a page the reader of the texts that it was last handed. Anything else counts as absent. */
export function parametrosDeTexto(): (nombre: string) => string | undefined {
  const ruta = inject(ActivatedRoute);
  return (nombre) => leerTextoJson(ruta.snapshot.queryParamMap.get(nombre));
}
