/*
 * Checks that scanned texts are read by the place of each field between the separators.
 */
import { leerQrDeComprador, leerQrDeVenta } from './codigos';

describe('a scanned code', () => {
  it.each([
    [
      'a|b|c|d|e',
      '{"montoTransferir":"c","fechaTransferencia":"b","productoDest":"a","ibktrnTransfLumiraId":"d"}',
    ],
    ['otra cosa', '{"productoDest":"otra cosa"}'],
  ])('of a sale that reads "%s" is handed on as %s', (texto, registro) => {
    // JSON leaves out undefined fields, so a text without "|" yields just its first one.
    expect(JSON.stringify(leerQrDeVenta(texto))).toBe(registro);
  });

  // A ":" inside the name shifts the fields: the fifth is then " Ríos", which is no number. A "0"
  // is not above zero.
  it.each([
    ['057:3001112233:0001:Ana Ríos:52112233:0A', '52112233'],
    ['057:3001112233:0001:Ana: Ríos:52112233:0A', undefined],
    ['057:3001112233:0001:Ana Ríos:0:0A', undefined],
    ['057:3001112233:0001:Ana Ríos', undefined],
    ['', undefined],
  ])('of a buyer that reads "%s" names %s', (texto, identificacion) => {
    expect(leerQrDeComprador(texto)).toBe(identificacion);
  });
});
