import { diaIso } from './fecha';

export const esCelular = (texto: string): boolean => /^3\d{9}$/.test(texto);

/** For a field that is left with something else in it. */
export const faltaDeCelular = (texto: string): string =>
  esCelular(texto) ? '' : 'El número tiene diez dígitos y empieza por 3.';

export const esNumeroDeDocumento = (texto: string): boolean => /^\d{1,15}$/.test(texto);

/** "Ana María", and "Ana" for somebody without a second name. */
export const unirNombres = (...nombres: (string | null | undefined)[]): string =>
  nombres.filter(Boolean).join(' ');

export const primerDiaDeExpedicion = '1910-01-01';

/** Whether a document can have been issued on this day, given as "2026-12-31". */
export const esDiaDeExpedicion = (dia: string): boolean =>
  /^\d{4}-\d\d-\d\d$/.test(dia) && dia >= primerDiaDeExpedicion && dia <= diaIso(new Date());
