/*
 * Checks elegirProducto with two products that share a number but not a line. The table covers
 * both findings and both reasons for finding none.
 */
import { elegirProducto, lineas } from './elegir-producto';

describe('the product to enrol', () => {
  const [ahorro, prestamo] = [
    { numeroProducto: '4010 ', tipoLinea: 'DV' },
    { numeroProducto: '4010', tipoLinea: 'PR' },
  ];

  it.each([
    ['is found without the blanks that fill its number up', 'AHORRO', '4010', ahorro],
    ['is the one of the chosen line where two have the number', 'PRÉSTAMO', '4010', prestamo],
    ['is none of another line', 'CUPO', '4010', 'No es un ahorro a la vista.'],
    ['is none with another number', 'AHORRO', '401', 'No se encontro el producto.'],
  ])('%s', (_caso, nombre, numero, esperado) => {
    // The names in the table must be those in lineas, or this finds nothing and the call below
    // throws.
    const linea = lineas.find((una) => una.nombre === nombre)!;
    const eleccion = elegirProducto([ahorro, prestamo], linea, numero);
    expect('producto' in eleccion ? eleccion.producto : eleccion.falta).toBe(esperado);
  });
});
