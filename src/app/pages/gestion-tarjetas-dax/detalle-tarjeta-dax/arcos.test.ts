/*
 * Checks start and length of each arc for text amounts, a negative amount and missing figures.
 */
import { arcosDe } from './arcos';

it.each([
  [
    'a quarter used',
    [500_000, '1500000'],
    [
      [0, 0.25],
      [0.25, 0.75],
    ],
  ],
  [
    'an overdrawn line',
    [2_100_000, -100_000],
    [
      [0, 1],
      [1, 0],
    ],
  ],
  [
    'a line without figures',
    [undefined, 0],
    [
      [0, 0],
      [0, 0],
    ],
  ],
])('shares the ring out for %s', (_caso, valores, tramos) => {
  // Names and colours stay blank because only desde and largo are compared.
  const arcos = arcosDe(valores.map((valor) => ({ nombre: '', color: '', valor })));
  expect(arcos.map(({ desde, largo }) => [desde, largo])).toEqual(tramos);
});
