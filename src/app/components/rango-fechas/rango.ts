import {
  diaIso,
  fechaDax,
  leerDia,
  restarDias,
  restarMeses,
  type RangoConsulta,
} from '@app/commons/fecha';

/** Two calendar days, each as "2026-12-31". */
export interface Rango {
  inicial: string;
  final: string;
}

/** What a search starts with. Its first day may lie before the ones that can be picked. */
export const ultimos91Dias = (hoy = new Date()): Rango => ({
  inicial: diaIso(restarDias(hoy, 91)),
  final: diaIso(hoy),
});

/** Every day from three calendar months ago to today. */
export function diasElegibles(hoy = new Date()): string[] {
  const primero = diaIso(restarMeses(hoy, 3));
  const dias = [diaIso(hoy)];
  while (dias[0]! > primero) dias.unshift(diaIso(restarDias(hoy, dias.length)));
  return dias;
}

/** Which ranges a search allows. */
export interface ReglaRango {
  /** What the search starts with. */
  primero: Rango;
  /** The days that can be picked for one of the two dates. */
  dias(rango: Rango, fecha: keyof Rango): string[];
  /** The range once a day has been picked. */
  elegir(rango: Rango, fecha: keyof Rango, dia: string): Rango;
}

export const ultimosTresMeses = (hoy = new Date()): ReglaRango => ({
  primero: ultimos91Dias(hoy),
  dias: () => diasElegibles(hoy),
  elegir: (rango, fecha, dia) => ({ ...rango, [fecha]: dia }),
});

export const enConsulta = ({ inicial, final }: Rango): RangoConsulta => ({
  fechaInicial: `${fechaDax(leerDia(inicial))} 00:00:00`,
  fechaFinal: `${fechaDax(leerDia(final))} 23:59:59`,
});
