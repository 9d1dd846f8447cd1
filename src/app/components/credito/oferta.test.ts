/*
 * Checks how a typed amount is read, which amounts an offer allows and which count of instalments
 * it is simulated with.
 */
import type { Oferta } from '@app/services/solicitudes/credito';
import { cuotasDe, montoDe, montoNoValido } from './oferta';

/**
 * The two counts differ, so a result of 12 or 36 shows from which field it was taken.
 */
const oferta = { montoMinimo: 500_000, montoAprobado: 1_500_000, plazo: 12, cuota: 36 } as Oferta;

it.each([
  ['', 1_500_000, undefined],
  ['500.000', 500_000, undefined],
  ['1.499.999,50', 1_499_999.5, undefined],
  ['499.999,99', 499_999.99, 'inferior'],
  ['1.500.000,01', 1_500_000.01, 'superior'],
  [',', 0, 'inferior'],
])('"%s" asks for %d, and is refused as %s', (tecleado, monto, aviso) => {
  // A lone comma is not an empty field: it asks for 0 and not for the whole approved amount.
  expect(montoDe(tecleado, oferta)).toBe(monto);
  // The two refusals differ in this one word, and no message at all gives undefined.
  expect(montoNoValido(monto, oferta)?.match(/inferior|superior/)?.[0]).toBe(aviso);
});

// With a minimum of 0 the comparison 0 < 0 is false, so only the separate check for zero refuses
// here.
it('an offer without a minimum still lends more than nothing', () =>
  expect(montoNoValido(0, { ...oferta, montoMinimo: 0 })).toContain('inferior'));

it.each([
  ['P', 12],
  ['R', 36],
])('an offer of type %s is simulated with %d instalments', (tipoCredito, cuotas) =>
  expect(cuotasDe({ ...oferta, tipoCredito })).toBe(cuotas),
);
