import { z } from 'zod';

const fecha = (hora: string) => z.string().regex(new RegExp(`^\\d{2}/\\d{2}/\\d{4} ${hora}$`));

/** The days of a search, from the first moment to the last. */
export const rangoDeFechas = { fechaInicial: fecha('00:00:00'), fechaFinal: fecha('23:59:59') };

/** A date as requests carry it. */
export function leerFecha(texto: string): Date {
  const [dia = 0, mes = 0, anio = 0, ...hora] = texto.split(/\D/).map(Number);
  return new Date(anio, mes - 1, dia, ...hora);
}
