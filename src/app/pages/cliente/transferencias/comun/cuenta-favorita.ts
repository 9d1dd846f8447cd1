import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import type { Criterio } from '@app/commons/ordenes/veredicto';
import { diceOK, esRechazo, esRegistro } from '@app/commons/respuestas/respuesta';
import type { CuentaInscrita } from '@app/services/transferencias/ibktrninscuentas.service';

/** The account that a page of favourites was handed, new or enrolled. */
export const cuentaFavorita = <Cuenta extends Pick<CuentaInscrita, 'numeroCuentaDest'>>(
  parametro: string,
): Cuenta | undefined =>
  registroRecibido<Cuenta>(
    parametro,
    { numeroCuentaDest: 'texto' },
    {
      pagina: 'gestionarcuenta',
      texto: 'No encontramos la cuenta. Elígela de nuevo, por favor.',
    },
  );

/** An account is kept only when the back end says so. Whatever else it says is a refusal. */
export const cuentaGuardada: Criterio<true> = {
  prueba: diceOK,
  rechaza: (respuesta) => esRechazo(respuesta) || (esRegistro(respuesta) && !diceOK(respuesta)),
};
