const dos = (numero: number) => String(numero).padStart(2, '0');

/** "31/12/2026", the form of a date in most requests. */
export const fechaDax = (fecha: Date): string =>
  `${dos(fecha.getDate())}/${dos(fecha.getMonth() + 1)}/${fecha.getFullYear()}`;

/** "23:59:59", on the phone's own clock. */
export const hora = (fecha: Date): string =>
  `${dos(fecha.getHours())}:${dos(fecha.getMinutes())}:${dos(fecha.getSeconds())}`;

/** "31/12/2026 23:59:59", on the phone's own clock. */
export const fechaHoraDax = (fecha: Date): string => `${fechaDax(fecha)} ${hora(fecha)}`;

/** "2026-12-31": a calendar day as date fields keep it. It has no time and no zone. */
export const diaIso = (fecha: Date): string =>
  `${fecha.getFullYear()}-${dos(fecha.getMonth() + 1)}-${dos(fecha.getDate())}`;

/** "2026-12-31 23:59:59", on the phone's own clock. */
export const fechaHoraIso = (fecha: Date): string => `${diaIso(fecha)} ${hora(fecha)}`;

const meses = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "Dec" for "12". */
export const nombreDelMes = (mes: string): string => meses[Number(mes) - 1] ?? mes;

/** "31/Dec/2026" for "2026-12-31". Nobody can take its day for its month. */
export function mostrarDia(dia: string): string {
  const [anio, mes = '', numero] = dia.split('-');
  return `${numero}/${nombreDelMes(mes)}/${anio}`;
}

/** The start of a calendar day given as "2026-12-31". `new Date` would take it for UTC. */
export function leerDia(dia: string): Date {
  const [anio = NaN, mes = NaN, numero = NaN] = dia.slice(0, 10).split('-').map(Number);
  return new Date(anio, mes - 1, numero);
}

export const restarDias = (fecha: Date, dias: number): Date =>
  new Date(fecha.getFullYear(), fecha.getMonth(), fecha.getDate() - dias);

/** The same day some months earlier, or the last one of a month that is too short for it. */
export function restarMeses(fecha: Date, meses: number): Date {
  const ultimoDelMes = new Date(fecha.getFullYear(), fecha.getMonth() - meses + 1, 0);
  return new Date(
    ultimoDelMes.getFullYear(),
    ultimoDelMes.getMonth(),
    Math.min(fecha.getDate(), ultimoDelMes.getDate()),
  );
}

/**
 * Reads a moment as the back end tells it: "31/12/2026 23:59:59", ISO or milliseconds. One without a
 * zone is on the phone's own clock. Absent when it is none of these.
 */
export function leerMomento(momento: number | string): Date | undefined {
  const texto = String(momento)
    .trim()
    .replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3-$2-$1');
  const fecha = new Date(/^\d{12,}$/.test(texto) ? Number(texto) : enIso(texto));
  return Number.isNaN(fecha.getTime()) ? undefined : fecha;
}

/** Empty for anything else, of which `new Date` would guess a meaning. */
function enIso(texto: string): string {
  if (!/^\d{4}-\d\d-\d\d/.test(texto)) return '';
  return texto.length === 10 ? `${texto}T00:00` : texto.replace(' ', 'T');
}

/** A range of days as requests carry it, with the whole of its last day. */
export interface RangoConsulta {
  fechaInicial: string;
  fechaFinal: string;
}
