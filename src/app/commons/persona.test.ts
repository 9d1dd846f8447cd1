/*
 * Tries the two patterns for typed text on values at and just past their limits.
 */
import { diaIso, restarDias } from './fecha';
import { esCelular, esDiaDeExpedicion } from './persona';

describe('what is typed of a person', () => {
  it.each([
    ['3001234567', true],
    ['300123456', false],
    ['30012345678', false],
    ['2001234567', false],
    ['300 123456', false],
  ])('%j is a mobile number: %s', (texto, valido) => {
    expect(esCelular(texto)).toBe(valido);
  });

  // Days are compared as text, so only the fixed-width pattern stops '19999-01-01', which sorts
  // between '1910-01-01' and today.
  it.each([
    ['1910-01-01', true],
    ['1909-12-31', false],
    [diaIso(new Date()), true],
    [diaIso(restarDias(new Date(), -2)), false],
    ['19999-01-01', false],
    ['', false],
  ])('%j is a day of issue: %s', (dia, valido) => {
    expect(esDiaDeExpedicion(dia)).toBe(valido);
  });
});
