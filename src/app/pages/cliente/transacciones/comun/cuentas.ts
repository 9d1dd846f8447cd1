import type { CuentaOrigen } from '../../../../services/transferencias/cuentas';

type Numerada = Pick<CuentaOrigen, 'descripcion' | 'numeroProducto'>;

export const nombreYNumero = ({ descripcion = '', numeroProducto }: Numerada): string =>
  `${descripcion} - ${numeroProducto}`;

/** Account numbers may have blanks around them. */
export const ultimosCuatro = (numero = ''): string => numero.trim().slice(-4);
