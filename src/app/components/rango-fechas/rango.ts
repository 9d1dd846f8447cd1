import { diaIso, fechaDax, leerDia, restarDias, restarMeses } from '../../commons/fecha';

/** Two calendar days, each as "2026-12-31". */
export interface Rango {
  inicial: string;
  final: string;
}

/** The range as requests carry it, with the whole of its last day. */
export interface RangoConsulta {
  fechaInicial: string;
  fechaFinal: string;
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

export const enConsulta = ({ inicial, final }: Rango): RangoConsulta => ({
  fechaInicial: `${fechaDax(leerDia(inicial))} 00:00:00`,
  fechaFinal: `${fechaDax(leerDia(final))} 23:59:59`,
});
