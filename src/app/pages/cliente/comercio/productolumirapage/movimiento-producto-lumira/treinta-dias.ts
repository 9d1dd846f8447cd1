/*
 * Builds the rule by which a range picker offers days and corrects a choice. The closure keeps one
 * list of eligible days, and both pickers draw on it.
 */
import { diaIso, leerDia, restarDias } from '@app/commons/fecha';
import { diasElegibles, type ReglaRango } from '@app/components/rango-fechas/rango';

/**
 * Subtracting a negative count moves forward.
 */
const diasDespues = (dia: string, dias: number) => diaIso(restarDias(leerDia(dia), -dias));

/** A range of the last three months that ends at most 30 days after it begins. */
export function treintaDias(hoy = new Date()): ReglaRango {
  const elegibles = diasElegibles(hoy);
  // ISO days sort as text in date order, so plain string comparison is enough.
  const finales = (inicial: string) =>
    elegibles.filter((dia) => dia >= inicial && dia <= diasDespues(inicial, 30));
  return {
    primero: { inicial: diaIso(restarDias(hoy, 30)), final: diaIso(hoy) },
    dias: ({ inicial }, fecha) => (fecha === 'inicial' ? elegibles : finales(inicial)),
    // A new first day moves the last one to the latest allowed.
    elegir: (rango, fecha, dia) =>
      fecha === 'inicial'
        ? { inicial: dia, final: finales(dia).at(-1)! }
        : { ...rango, final: dia },
  };
}
