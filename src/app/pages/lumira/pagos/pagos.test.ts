/*
 * Checks how the biller's key is cut out of a barcode, and how the paginator words its range.
 */
import { textosPaginador } from '@app/commons/constants/paginador-es';
import { llaveDelConvenio } from './llave-convenio';

describe('the key in a barcode', () => {
  // In 41512380200001 the key is the 123 before 8020. In 41577099980201238020000123 all thirteen
  // digits count, though 8020 stands among them too. Without a second mark the key runs to the
  // end.
  it.each([
    ['41577072000000148020000123453900052300', '7707200000014'],
    [']C141577072000000148020000123\u001d3900052300', '7707200000014'],
    ['4157707200000014', '7707200000014'],
    ['41577074150000148020000123', '7707415000014'],
    ['41577099980201238020000123', '7709998020123'],
    ['41512380200001', '123'],
    ['4158020000123', undefined],
    ['7702004003508', undefined],
  ])('of %j is %s', (codigo, llave) => {
    expect(llaveDelConvenio(codigo)).toBe(llave);
  });
});

// The upper end stops at the total: page 2 of size 50 among 57 ends at 57, not 100.
describe('the paginator', () => {
  it.each([
    [1, 10, 57, '1 - 10 de 57'],
    [2, 50, 57, '51 - 57 de 57'],
    [1, 10, 0, '0 de 0'],
  ])('on page %i of size %i among %i says "%s"', (pagina, tamanio, total, texto) => {
    expect(textosPaginador.rango(pagina, tamanio, total)).toBe(texto);
  });
});
