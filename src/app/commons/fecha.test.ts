import { diaIso, fechaDax, fechaHoraDax, leerDia, restarDias, restarMeses } from './fecha';

describe('dates', () => {
  it('read a calendar day as that day, not as midnight in London', () => {
    const dia = leerDia('2010-05-03');
    expect(fechaHoraDax(dia)).toBe('03/05/2010 00:00:00');
    expect(diaIso(dia)).toBe('2010-05-03');
  });

  it('write the day on the phone, not the one in London', () => {
    const noche = new Date(2026, 11, 31, 23, 5, 9);
    expect(fechaHoraDax(noche)).toBe('31/12/2026 23:05:09');
    expect(diaIso(noche)).toBe('2026-12-31');
  });

  it.each([
    ['2026-05-31', 3, '28/02/2026'],
    ['2024-05-31', 3, '29/02/2024'],
    ['2026-05-30', 1, '30/04/2026'],
    ['2026-01-15', 3, '15/10/2025'],
  ])('%s less %d months is %s, never a day of the month after', (dia, meses, antes) => {
    expect(fechaDax(restarMeses(leerDia(dia), meses))).toBe(antes);
  });

  it('count days back over the turn of a year', () => {
    expect(fechaDax(restarDias(leerDia('2026-01-30'), 91))).toBe('31/10/2025');
  });
});
