/*
 * Checks that the days late appear as a row only when there are some.
 */
import { carteraDe } from './cartera';

it.each([
  [0, 'NORMAL', undefined],
  [12, 'VENCIDO', '12'],
])('tells a line that is %i days late as %s', (diasMora, estado, dias) => {
  const filas = new Map(carteraDe({ numeroProducto: '1', tipoLinea: 'CP', diasMora }));
  expect([filas.get('Estado:'), filas.get('Días mora:')]).toEqual([estado, dias]);
});
