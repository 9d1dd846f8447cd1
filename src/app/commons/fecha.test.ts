/*
 * Fixes how days and moments are read, written and moved back. The dates are built from local
 * parts and compared as local text, so the expected values hold in whatever time zone the tests
 * run.
 */
import {
  diaIso,
  fechaDax,
  fechaHoraDax,
  leerDia,
  leerMomento,
  restarDias,
  restarMeses,
} from './fecha';

describe('dates', () => {
  it('read a calendar day as that day, not as midnight in London', () => {
    const dia = leerDia('2010-05-03');
    expect(fechaHoraDax(dia)).toBe('03/05/2010 00:00:00');
    expect(diaIso(dia)).toBe('2010-05-03');
  });

  it('write the day on the phone, not the one in London', () => {
    // Months count from 0, so 11 is December.
    const noche = new Date(2026, 11, 31, 23, 5, 9);
    expect(fechaHoraDax(noche)).toBe('31/12/2026 23:05:09');
    expect(diaIso(noche)).toBe('2026-12-31');
  });

  // 31 May less 3 months would be 31 February, which `Date` rolls over to 3 March in 2026; the
  // last day of February is expected instead.
  it.each([
    ['2026-05-31', 3, '28/02/2026'],
    ['2024-05-31', 3, '29/02/2024'],
    ['2026-05-30', 1, '30/04/2026'],
    ['2026-01-15', 3, '15/10/2025'],
  ])('%s less %d months is %s, never a day of the month after', (dia, meses, antes) => {
    expect(fechaDax(restarMeses(leerDia(dia), meses))).toBe(antes);
  });

  it('count days back over the turn of a year', () => {
    // 30 days lead back to 31 December, 31 more to 30 November and 30 more to 31 October.
    expect(fechaDax(restarDias(leerDia('2026-01-30'), 91))).toBe('31/10/2025');
  });

  it.each<[enviado: number | string, leido: string | undefined]>([
    ['31/05/2026 20:30:00', '31/05/2026 20:30:00'],
    ['31/05/2026', '31/05/2026 00:00:00'],
    ['2026-05-31', '31/05/2026 00:00:00'],
    ['2026-05-31 20:30:00.0', '31/05/2026 20:30:00'],
    [new Date(2026, 4, 31, 20, 30).toISOString(), '31/05/2026 20:30:00'],
    [new Date(2026, 4, 31, 20, 30).getTime(), '31/05/2026 20:30:00'],
    ['99/99/2026', undefined],
    ['Pendiente 1', undefined],
  ])('read the moment %s of the back end as %s', (enviado, leido) => {
    const momento = leerMomento(enviado);
    // Passes undefined on, the expected result for text that is no date.
    expect(momento && fechaHoraDax(momento)).toBe(leido);
  });
});
