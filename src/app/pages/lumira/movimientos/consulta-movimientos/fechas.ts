/*
 * Builds the rule by which the range picker offers and corrects days, all of it measured from the
 * one moment in hoy. Days are compared as ISO texts, whose alphabetical order is that of the
 * calendar.
 */
import { diaIso, leerDia, restarDias } from '@app/commons/fecha';
import { diasElegibles, type ReglaRango } from '@app/components/rango-fechas/rango';

/** The partner lists at most thirty days at a time, within the last three months. */
export function hastaTreintaDias(hoy = new Date()): ReglaRango {
  const dias = diasElegibles(hoy);
  const despuesDe = (dia: string, cuantos: number) => {
    // A negative count adds days: 2025-12-20 and 30 give 2026-01-19, which becomes 2026-01-15 when
    // that is today.
    const limite = restarDias(leerDia(dia), -cuantos);
    return diaIso(limite < hoy ? limite : hoy);
  };
  return {
    primero: { inicial: diaIso(restarDias(hoy, 1)), final: diaIso(hoy) },
    // A start may move at most 90 days past the present one, an end 30 days past the start.
    dias: ({ inicial }, fecha) =>
      fecha === 'inicial'
        ? dias.filter((dia) => dia <= despuesDe(inicial, 90))
        : dias.filter((dia) => dia >= inicial && dia <= despuesDe(inicial, 30)),
    // A new start moves the end along, so that the range never keeps an end before its start or
    // too far from it.
    elegir: (rango, fecha, dia) =>
      fecha === 'inicial' && dia !== rango.inicial
        ? { inicial: dia, final: despuesDe(dia, 30) }
        : { ...rango, [fecha]: dia },
  };
}
