/*
 * Labels an account, as in 'Ahorros - 123'; a description left undefined gives ' - 123'.
 */
import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';

type Numerada = Pick<CuentaOrigen, 'descripcion' | 'numeroProducto'>;

export const nombreYNumero = ({ descripcion = '', numeroProducto }: Numerada): string =>
  `${descripcion} - ${numeroProducto}`;
