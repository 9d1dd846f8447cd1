/*
 * Checks the countdown at a rounded second, a whole minute, zero and just below zero.
 */
import { cuentaRegresiva } from './cuenta-regresiva';

// In the first row 5,398,996 milliseconds round to 5,399 seconds: 89 minutes and 59 seconds.
it.each([
  [90 * 60_000 - 1004, '89m 59s '],
  [60_000, '1m 0s '],
  [0, '0m 0s '],
  [-1, 'Tiempo Expirado'],
])('tells how long a code is still good with %i milliseconds left', (milisegundos, texto) => {
  expect(cuentaRegresiva(milisegundos)).toBe(texto);
});
