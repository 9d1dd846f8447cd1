/*
 * Turns a year and a Spanish month name into a period or an expiry, both counted from the name's
 * place in one list, so its order must stay that of the calendar.
 */
import { diaIso } from '@app/commons/fecha';
import type { Periodo } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

export const meses = [
  'Enero',
  'Febrero',
  'Marzo',
  'Abril',
  'Mayo',
  'Junio',
  'Julio',
  'Agosto',
  'Septiembre',
  'Octubre',
  'Noviembre',
  'Diciembre',
];

export function periodoDe(anio: number, mes: string): Periodo {
  const lugar = meses.indexOf(mes);
  // Day 0 of the next month is the last of this one: Febrero 2024 gives new Date(2024, 2, 0), 29
  // February.
  return {
    fechaIni: diaIso(new Date(anio, lugar, 1)),
    fechaFin: diaIso(new Date(anio, lugar + 1, 0)),
  };
}

/** "2703" for March 2027: the other way round than the card shows it. */
export const vencimientoDe = (anio: number, mes: string): string =>
  String(anio).slice(-2) + String(meses.indexOf(mes) + 1).padStart(2, '0');
