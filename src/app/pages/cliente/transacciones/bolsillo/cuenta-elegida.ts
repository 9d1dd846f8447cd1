import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { cuentaRecibida } from '@app/commons/navegacion/cuenta-recibida';

/** The account whose pockets a page shows, or to which it adds one. */
export const cuentaElegida = (): CuentaOrigen | undefined =>
  cuentaRecibida<CuentaOrigen>('objetoCuenta', ['numeroProducto'], {
    pagina: 'listar-cuenta-bolsillo',
    texto: 'Elige de nuevo la cuenta de tus bolsillos.',
  });
