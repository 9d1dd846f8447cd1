import type { Producto } from '@app/services/cliente/producto.service';

/** The back end spells a loan's name without its accent. */
export const conTilde = (producto: Producto): Producto =>
  producto.tipoLinea === 'PR'
    ? { ...producto, nombreLinea: producto.nombreLinea?.replace('INVERSION', 'INVERSIÓN') }
    : producto;
