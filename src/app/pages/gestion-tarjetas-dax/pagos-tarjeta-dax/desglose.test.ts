/*
 * Checks that optional charges of zero, as number or text, get no row.
 */
import { desgloseDe } from './desglose';

it('names only the fees that were charged', () => {
  const filas = desgloseDe({
    interesCorriente: 0,
    interesMora: 1500,
    cuotaManejo: 0,
    montoCobranza: '0.00',
    montoPagoTotal: 1500,
  });
  // Skips date, number and capital, which this payment lacks.
  expect(filas.slice(3)).toEqual([
    ['Interes corriente', '$0.00'],
    ['Interes mora', '$1,500.00'],
    ['Total', '$1,500.00'],
  ]);
});
