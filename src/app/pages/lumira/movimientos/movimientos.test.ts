/*
 * Checks the date rules of the movement search and the month proposed for a statement. Both are
 * given a fixed today, so the results don't depend on the day of the run.
 */
import { leerDia } from '@app/commons/fecha';
import { hastaTreintaDias } from './consulta-movimientos/fechas';
import { periodos } from './solicitar-extracto/periodo';

describe('the dates of a search on the 15th of January', () => {
  // Month 0 is January. At 23:30 a day taken in UTC instead of local time would already be the
  // 16th west of Greenwich.
  const regla = hastaTreintaDias(new Date(2026, 0, 15, 23, 30));
  const extremos = (dias: string[]) => [dias[0], dias.at(-1)];

  it('start as yesterday and today', () => {
    expect(regla.primero).toEqual({ inicial: '2026-01-14', final: '2026-01-15' });
    expect(regla.dias(regla.primero, 'final')).toEqual(['2026-01-14', '2026-01-15']);
    expect(extremos(regla.dias(regla.primero, 'inicial'))).toEqual(['2025-10-15', '2026-01-15']);
  });

  // Each row holds a start, its latest end and the latest start offered next. From 2025-10-15, 30
  // days reach 2025-11-14 and 90 days 2026-01-13; the other rows are cut off at today.
  it.each([
    ['2025-10-15', '2025-11-14', '2026-01-13'],
    ['2025-12-20', '2026-01-15', '2026-01-15'],
    ['2026-01-15', '2026-01-15', '2026-01-15'],
  ])('from %s end on %s at the latest', (inicial, final, ultimoInicio) => {
    const rango = regla.elegir(regla.primero, 'inicial', inicial);
    expect(rango).toEqual({ inicial, final });
    expect(extremos(regla.dias(rango, 'final'))).toEqual([inicial, final]);
    expect(regla.dias(rango, 'inicial').at(-1)).toBe(ultimoInicio);
  });

  // Choosing the same start again must not push the end back to the 15th.
  it('keep a chosen end while the start stays the same', () => {
    const rango = regla.elegir(regla.primero, 'final', '2026-01-14');
    expect(regla.elegir(rango, 'inicial', '2026-01-14').final).toBe('2026-01-14');
  });
});

describe('the statement that is proposed', () => {
  // January proposes December of the year before, whose year is a number; %j shows the text '2026'
  // apart from it in the test's name.
  it.each([
    ['2026-05-31', '2026', '04'],
    ['2026-01-01', 2025, '12'],
  ])('on %s is that of %j, month %s', (hoy, ano, valor) => {
    expect(periodos(leerDia(hoy))).toMatchObject({
      listaAno: ['2026', 2025, 2024],
      ano,
      mes: { valor },
    });
  });
});
