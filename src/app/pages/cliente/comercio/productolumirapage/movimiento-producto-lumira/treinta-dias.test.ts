/*
 * Pins down the range rule with a fixed today, 15 May 2026, so the expected days don't move with
 * the clock. Both pickers are checked by the first and last day offered.
 */
import { leerDia } from '@app/commons/fecha';
import { treintaDias } from './treinta-dias';

describe('the range of a merchant’s movements', () => {
  const regla = treintaDias(leerDia('2026-05-15'));

  it('begins as the last 30 days, and may begin up to three months ago', () => {
    expect(regla.primero).toEqual({ inicial: '2026-04-15', final: '2026-05-15' });
    const dias = regla.dias(regla.primero, 'inicial');
    expect([dias[0], dias.at(-1)]).toEqual(['2026-02-15', '2026-05-15']);
  });

  // The first row is capped by today, since 30 days on would be 4 June; the other two reach the
  // full 30 days, across a 31-day March and a 28-day February.
  it.each([
    ['2026-05-05', '2026-05-15'],
    ['2026-03-16', '2026-04-15'],
    ['2026-02-15', '2026-03-17'],
  ])('from %s on ends on %s at the latest, and never before it begins', (inicial, final) => {
    const rango = regla.elegir(regla.primero, 'inicial', inicial);
    expect(rango).toEqual({ inicial, final });
    const dias = regla.dias(rango, 'final');
    expect([dias[0], dias.at(-1)]).toEqual([inicial, final]);
  });
});
