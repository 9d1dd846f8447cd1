/*
 * Follows the size of the dots through whole sequences of digit counts, since it depends on what
 * came before and not on the count alone.
 */
import { tamanioRadio } from './tamanio-radio';

describe('the dots of a password', () => {
  it.each<[string, number[], string]>([
    ['are large at first', [1, 2, 3, 4], '25px'],
    ['shrink from the fifth on', [4, 5, 6, 7], '20px'],
    ['shrink again for the eighth', [7, 8], '15px'],
    ['are small from the ninth on', [8, 9, 10, 11, 12], '10px'],
    ['stay small while digits are deleted', [8, 9, 8, 7, 6, 5, 4, 3, 4], '10px'],
    ['grow when the fifth is typed again', [8, 9, 8, 7, 6, 5, 4, 5], '20px'],
    ['are of middle size after a wrong password', [1, 2, 3, 4, 0, 1], '20px'],
    ['are large again when the only digit was deleted', [1, 0, 1], '25px'],
  ])('%s', (_regla, cuentas, esperado) => {
    // Each step hands its size to the next. In 4, 0, 1 the clearing gives 20px, and the new digit
    // keeps it.
    const puntos = cuentas.reduce(
      (antes, digitos) => ({ digitos, tamanio: tamanioRadio(digitos, antes) }),
      { digitos: 0, tamanio: tamanioRadio(0) },
    );
    expect(puntos.tamanio).toBe(esperado);
  });
});
