import type { Producto, TipoLinea } from '@app/services/cliente/producto.service';

/** The products of one line in the back end's order. It spells a loan's name without its accent. */
export function productosDeLinea(productos: Producto[], linea: TipoLinea): Producto[] {
  const propios = productos.filter(({ tipoLinea }) => tipoLinea === linea);
  if (linea !== 'PR') return propios;
  return propios.map((prestamo) => ({
    ...prestamo,
    nombreLinea: prestamo.nombreLinea?.replace('INVERSION', 'INVERSIÓN'),
  }));
}
