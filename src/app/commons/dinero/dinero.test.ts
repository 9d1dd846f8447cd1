/*
 * Fixes how amounts are read, shown and added. Typed text becomes plain decimal text, which the
 * display functions turn into either of two styles: points for thousands on the screens that move
 * money, commas and a dollar sign on the products pages. Sums work on numbers.
 */
import { leerMonto } from './leer-monto';
import { conPuntos, enFormatoUS, enPesos, type Monto } from './mostrar-monto';
import { sumarMontos } from './sumar-montos';

describe('a typed amount', () => {
  it.each<[string, string | number, string]>([
    ['keeps its thousands', '20.000', '20000'],
    ['keeps its millions', '1.500.000', '1500000'],
    ['keeps its cents', '1.500.000,50', '1500000.50'],
    ['drops cents that are zero', '50.000,00', '50000'],
    ['may lack its thousands points', '10000,5', '10000.5'],
    ['drops a final point', '1.500.000.', '1500000'],
    ['may stop at its decimal comma', '1.500,', '1500'],
    ['is left alone when it is plain already', '1500000.50', '1500000.50'],
    ['is not multiplied when it has one decimal', '3500.5', '3500.5'],
    ['loses its leading zeros', '007', '7'],
    ['may be zero', '0', '0'],
    ['may be a number', 3500.5, '3500.5'],
  ])('%s: %j is %s', (_caso, tecleado, leido) => {
    expect(leerMonto(tecleado)).toBe(leido);
    // Reading a result again must not change it: "1500000.50" has no grouping points left to
    // remove.
    expect(leerMonto(leido)).toBe(leido);
  });

  // "20,000" has three digits after its comma, where two is the limit. "0.500" can't be grouped,
  // as a group starts with 1 to 9, and has too many decimals to be plain. The number 123.456 is
  // spared the removal of points, which is for text only.
  it.each([
    ...['', '.', ',5', '20,000', '1.50.000', '15.0000', '1,500.50', '1.500,505', '0.500'],
    ...['-500', '$ 500', '1e5', 'mil', 123.456, NaN],
  ])('%j is no amount', (tecleado) => {
    expect(leerMonto(tecleado)).toBeUndefined();
  });
});

describe('an amount on the products pages', () => {
  // 1.005 is formatted from its text, so it rounds up to 1.01 although the binary fraction lies
  // just below. -0.001 rounds to zero and loses its sign.
  it.each<[Monto, string]>([
    [1500000, '$1,500,000.00'],
    ['1500000.5', '$1,500,000.50'],
    [1.005, '$1.01'],
    [-1.005, '-$1.01'],
    [-0.001, '$0.00'],
    [0, '$0.00'],
    [undefined, ''],
    [null, ''],
    ['', ''],
    ['no disponible', 'no disponible'],
  ])('%j shows as "%s"', (monto, texto) => {
    expect(enFormatoUS(monto)).toBe(texto);
  });
});

describe('an amount on the screens that move money', () => {
  it.each<[Monto, string]>([
    [10000, '10.000'],
    ['10000.50', '10.000,50'],
    ['10000.00', '10.000'],
    [undefined, '0'],
  ])('%j shows as "%s", without a final point', (monto, texto) => {
    expect(conPuntos(monto)).toBe(texto);
    expect(enPesos(monto)).toBe(`$ ${texto}`);
  });
});

describe('a sum of amounts', () => {
  // Each amount is rounded to cents first: 110 + 220 + 330 is 660, and divided by 100 that is 6.6.
  it.each([
    [[0.1, 0.2], 0.3],
    [[1.1, 2.2, 3.3], 6.6],
    [[1500000.55, -0.55], 1500000],
    [[], 0],
  ])('of %j is exactly %d', (montos, suma) => {
    expect(sumarMontos(montos)).toBe(suma);
  });
});
