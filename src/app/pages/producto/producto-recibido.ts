import { leerRegistro } from '@app/commons/navegacion/forma';
import type { Producto } from '@app/services/cliente/producto.service';

/** The product that the list has put into a page's address. */
export const leerProducto = (texto: string | null): Producto | undefined =>
  leerRegistro<Producto>(texto, {
    tipoLinea: 'texto?',
    numeroProducto: 'valor?',
    nombreLinea: 'texto?',
  });
