import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { leerParametro } from '@app/commons/navegacion/leer-parametro';

/** The records that a page was handed; none when there are none, or they are broken. */
export function listaRecibida<Registro>(parametro: string): Registro[] {
  const lista = leerParametro(inject(ActivatedRoute).snapshot.queryParamMap.get(parametro));
  const entera = Array.isArray(lista) && lista.every((uno) => uno && typeof uno === 'object');
  return entera ? (lista as Registro[]) : [];
}
