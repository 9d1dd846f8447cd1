import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';

/** The account whose pockets a page shows, or to which it adds one. */
export const cuentaElegida = (): CuentaOrigen | undefined =>
  registroRecibido<CuentaOrigen>(
    'objetoCuenta',
    { numeroProducto: 'texto' },
    {
      pagina: 'listar-cuenta-bolsillo',
      texto: 'Elige de nuevo la cuenta de tus bolsillos.',
    },
  );
