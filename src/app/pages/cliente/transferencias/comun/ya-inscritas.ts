import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { leerParametro } from '@app/commons/navegacion/leer-parametro';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';

/**
 * The numbers of the accounts that the list page has handed over, so that none is enrolled twice. Where
 * the list could not be read there are none.
 */
export function yaInscritas(parametro: string): Set<string> {
  const texto = inject(ActivatedRoute).snapshot.queryParamMap.get(parametro);
  const cuentas = leerParametro<CuentaInscrita[]>(texto);
  return new Set(Array.isArray(cuentas) ? cuentas.map(numeroLimpio) : []);
}

const numeroLimpio = (cuenta: CuentaInscrita | null): string =>
  String(cuenta?.numeroCuentaDest).trim();

export const registroIncompleto = (texto: string): Mensaje => ({
  Tipo: 'Alerta',
  Titulo: 'Registro incompleto',
  Mensaje: texto,
});

export const cuentaRepetida = registroIncompleto('Ya existe una cuenta registrada.');
