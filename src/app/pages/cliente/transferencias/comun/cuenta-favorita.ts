import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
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
