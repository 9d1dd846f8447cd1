import { ProductoPipe } from '@app/pipes/producto.pipe';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';

type Numerada = Pick<CuentaOrigen, 'descripcion' | 'numeroProducto'>;

export const nombreYNumero = ({ descripcion = '', numeroProducto }: Numerada): string =>
  `${descripcion} - ${numeroProducto}`;

const productos = new ProductoPipe();

/** "Tivra Ágil": the name by which members know a product. */
export const nombreComercial = ({ descripcion }: Numerada): string =>
  productos.transform(descripcion);
