/*
 * Checks that the bank's rows need the exact state OK: a lowercase "ok" leaves just an empty state
 * row, and no state leaves no rows.
 */
import { datosDelProveedor } from './datos-pse';

describe('what PSE has told of a slip', () => {
  it.each([
    ['PENDING', [['Estado:', 'Transacción pendiente']]],
    ['ok', [['Estado:', '']]],
    [undefined, []],
  ])('names no bank in the state %s', (estadoProveedor, filas) => {
    expect(
      datosDelProveedor({ estadoProveedor, nombreProveedor: 'BANCO', mensajeProveedor: '' }),
    ).toEqual(filas);
  });
});
