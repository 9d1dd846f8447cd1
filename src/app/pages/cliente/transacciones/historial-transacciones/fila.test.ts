/*
 * Checks the date and the sentence with which a past transfer is shown.
 */
import { describir, mostrarFecha } from './fila';

describe('a transfer in the history', () => {
  // The cast lets null past the type, to check that it shows as blank.
  it.each([
    ['31/05/2026 20:30:00', '31-05-2026'],
    ['ayer', 'ayer'],
    [null as unknown as string, ''],
  ])('sent with the date %s shows "%s"', (fechaTransferencia, mostrada) => {
    expect(mostrarFecha({ fechaTransferencia })).toBe(mostrada);
  });

  it('names both accounts with their last four digits, not with the blanks behind them', () => {
    // The blanks matter: the last four raw characters would be "0" and three blanks, not "7440".
    const transferencia = {
      cuentaOrigenIdR: 'TIVRA AGIL',
      productoOrigen: '4010077440   ',
      cuentaDestinoIdR: 'Carlos',
      productoDest: '94',
    };
    expect(describir(transferencia)).toBe(
      'Tx desde la cuenta TIVRA AGIL ***7440 hacia la cuenta Carlos *** 94',
    );
  });
});
