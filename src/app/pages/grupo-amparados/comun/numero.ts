import { esNumeroDeDocumento } from '@app/commons/persona';

/** A document, an account or a telephone. It travels as a number, which holds 15 digits for sure. */
export const leerNumero = (tecleado: string): number | undefined =>
  esNumeroDeDocumento(tecleado) ? Number(tecleado) : undefined;

export const faltaDeNumero = (tecleado: string): string =>
  esNumeroDeDocumento(tecleado) ? '' : 'Escribe solo números, 15 como máximo.';
