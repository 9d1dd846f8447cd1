import { esRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';
import { cuentaRecibida } from '@app/commons/navegacion/cuenta-recibida';

/** The account that a page of favourites was handed, new or enrolled. */
export const cuentaFavorita = <Cuenta extends Pick<CuentaInscrita, 'numeroCuentaDest'>>(
  parametro: string,
): Cuenta | undefined =>
  cuentaRecibida<Cuenta>(parametro, ['numeroCuentaDest'], {
    pagina: 'gestionarcuenta',
    texto: 'No encontramos la cuenta. Elígela de nuevo, por favor.',
  });

/** An account is kept only when the back end says so. */
export const estaConfirmada = (respuesta: Respuesta | null): boolean =>
  respuesta?.resultado === 'OK' && !esRechazo(respuesta);
