/*
 * Checks that a period ends on the real last day of its month, in leap years and in December too,
 * and the form of an expiry.
 */
import { periodoDe, vencimientoDe } from './meses';

it.each([
  [2024, 'Febrero', '2024-02-01', '2024-02-29'],
  [2023, 'Febrero', '2023-02-01', '2023-02-28'],
  [2023, 'Diciembre', '2023-12-01', '2023-12-31'],
])('asks for the whole of %i %s', (anio, mes, fechaIni, fechaFin) => {
  expect(periodoDe(anio, mes)).toEqual({ fechaIni, fechaFin });
});

it('writes an expiry with its year first, and a month of two digits', () => {
  expect(vencimientoDe(2027, 'Marzo')).toBe('2703');
});
