import { nombreDelMes } from '@app/commons/fecha';

/**
 * One wheel of the date picker. What it offers are the beginnings of days: "2026", "2026-05" or
 * "2026-05-17".
 */
export interface Rueda {
  valor: string;
  opciones: string[];
}

/** Where the day, the month and the year end in a day's text. */
const finales = { dia: 10, mes: 7, anio: 4 };

/** The three wheels as they stand on a day. None of them offers a day that can't be picked. */
export const ruedasEn = (dia: string, dias: string[]): Record<keyof typeof finales, Rueda> => {
  const rueda = (dentroDe: string, fin: number): Rueda => {
    const opciones = dias.filter((uno) => uno.startsWith(dentroDe)).map((uno) => uno.slice(0, fin));
    return { valor: dia.slice(0, fin), opciones: [...new Set(opciones)] };
  };
  return {
    dia: rueda(dia.slice(0, finales.mes), finales.dia),
    mes: rueda(dia.slice(0, finales.anio), finales.mes),
    anio: rueda('', finales.anio),
  };
};

/**
 * The day on which the wheels stand after one was turned: the wished one, or else the last before it
 * in that year or month.
 */
export function girar(dia: string, dias: string[], opcion: string): string {
  const deseado = opcion + dia.slice(opcion.length);
  const posibles = dias.filter((uno) => uno.startsWith(opcion));
  return posibles.findLast((uno) => uno <= deseado) ?? posibles[0] ?? dia;
}

/** "17", "May" or "2026". */
export function mostrarOpcion(opcion: string): string {
  const parte = opcion.slice(opcion.lastIndexOf('-') + 1);
  return opcion.length === finales.mes ? nombreDelMes(parte) : parte;
}
