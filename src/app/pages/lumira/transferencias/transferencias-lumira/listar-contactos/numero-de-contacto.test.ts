/*
 * Checks how written numbers are reduced: the country 57, separators and an extension go, another
 * country's prefix stays.
 */
import { numeroDeContacto } from './numero-de-contacto';

it.each([
  ['+57 310 555 0102', '3105550102'],
  ['310 555 0102', '3105550102'],
  ['+57 310-555-0102', '3105550102'],
  ['(+57) 310\u00a0555.0102', '3105550102'],
  ['+57 310 555 0102,,15', '3105550102'],
  ['+34 612 34 56 78', '+34612345678'],
])('the contact %s is paid at %s', (escrito, numero) => {
  expect(numeroDeContacto(escrito)).toBe(numero);
});
