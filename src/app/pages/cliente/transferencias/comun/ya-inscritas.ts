import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { leerRegistros } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';

/**
 * The numbers of the accounts that the list page has handed over, so that none is enrolled twice. Where
 * the list could not be read there are none.
 */
export function yaInscritas(nombre: string): Set<string> {
  const cuentas = leerRegistros<CuentaInscrita>(parametro(nombre), { numeroCuentaDest: 'valor?' });
  return new Set(cuentas?.map(({ numeroCuentaDest }) => String(numeroCuentaDest).trim()));
}

export const registroIncompleto = (texto: string): Mensaje => ({
  Tipo: 'Alerta',
  Titulo: 'Registro incompleto',
  Mensaje: texto,
});

export const cuentaRepetida = registroIncompleto('Ya existe una cuenta registrada.');
