import type { ProductoDeSocio } from '@app/services/transferencias/cuentas';

export interface Linea {
  nombre: string;
  tipoLinea: string;
}

export const lineas: Linea[] = [
  { nombre: 'AHORRO', tipoLinea: 'DV' },
  { nombre: 'PRÉSTAMO', tipoLinea: 'PR' },
  { nombre: 'CUPO', tipoLinea: 'CP' },
  { nombre: 'CONVENIO', tipoLinea: 'CV' },
];

type Eleccion = { producto: ProductoDeSocio } | { falta: string };

/** Finds the product that the member has typed, or tells why it can't be enrolled. */
export function elegirProducto(
  productos: ProductoDeSocio[],
  { tipoLinea }: Linea,
  numero: string,
): Eleccion {
  // The back end fills some numbers up with blanks, which nobody types.
  const conEseNumero = productos.filter(
    ({ numeroProducto }) => numeroProducto.trim() === numero.trim(),
  );
  const producto = conEseNumero.find((uno) => uno.tipoLinea === tipoLinea);
  if (producto) return { producto };
  return {
    falta: conEseNumero.length ? 'No es un ahorro a la vista.' : 'No se encontro el producto.',
  };
}
