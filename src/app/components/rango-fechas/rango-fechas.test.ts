/*
 * Pins down the date arithmetic of the search range and of the picker's wheels, with a fixed
 * "today" so that the results don't move with the calendar.
 */
import { leerDia } from '@app/commons/fecha';
import { diasElegibles, enConsulta, ultimos91Dias } from './rango';
import { girar, mostrarOpcion, ruedasEn } from './ruedas';

describe('the range of dates', () => {
  // 91 days and three calendar months differ by month length: from 31 May they reach 1 March and
  // 28 February, as February has no 31st.
  it.each([
    ['2025-05-15', '2025-02-13', '2025-02-15'],
    ['2025-05-31', '2025-03-01', '2025-02-28'],
    ['2025-05-01', '2025-01-30', '2025-02-01'],
  ])('on %s begins at %s, while days from %s on can be picked', (hoy, inicial, primero) => {
    const dias = diasElegibles(leerDia(hoy));
    expect(ultimos91Dias(leerDia(hoy))).toEqual({ inicial, final: hoy });
    expect([dias[0], dias.at(-1)]).toEqual([primero, hoy]);
  });

  it('is sent from the first moment of one day to the last of the other', () => {
    expect(enConsulta({ inicial: '2025-02-13', final: '2025-05-15' })).toEqual({
      fechaInicial: '13/02/2025 00:00:00',
      fechaFinal: '15/05/2025 23:59:59',
    });
  });
});

describe('the wheels of a date', () => {
  // The days run from 2025-10-26 to 2026-01-26, so both the first and the last month are cut
  // short.
  const dias = diasElegibles(leerDia('2026-01-26'));

  it('offer no day before the first or after the last', () => {
    const { dia, mes, anio } = ruedasEn('2025-10-28', dias);
    expect(dia.opciones.map(mostrarOpcion)).toEqual(['26', '27', '28', '29', '30', '31']);
    expect(mes.opciones.map(mostrarOpcion)).toEqual(['Oct', 'Nov', 'Dec']);
    expect(anio.opciones.map(mostrarOpcion)).toEqual(['2025', '2026']);
  });

  // Turning 31 October to November wishes for "2025-11-31" and falls back to the 30th. October
  // from 12 November wishes for a day before the first one, and gets the 26th.
  it.each([
    ['2025-10-31', '2025-11', '2025-11-30'],
    ['2025-11-12', '2025-10', '2025-10-26'],
    ['2025-12-31', '2026', '2026-01-26'],
    ['2026-01-05', '2025', '2025-10-26'],
    ['2025-10-24', '', '2025-10-26'],
  ])('that stand on %s and are turned to "%s" come to %s', (dia, opcion, llegada) => {
    expect(girar(dia, dias, opcion)).toBe(llegada);
  });
});
