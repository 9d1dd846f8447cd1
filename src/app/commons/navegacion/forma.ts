import { leerJson } from '../json';

/** A "valor" is a text or a number, as ids and amounts are. With "?" the member may be missing. */
type Clase = 'texto' | 'valor' | 'texto?' | 'valor?';

/** The members of a record that a page can't do without, and those that it calculates with. */
export type Forma<Registro> = { [Miembro in keyof Registro]?: Clase };

function esDeClase(valor: unknown, clase: Clase): boolean {
  const opcional = clase.endsWith('?');
  if (valor === undefined || valor === null || valor === '') return opcional;
  if (typeof valor === 'number') return clase.startsWith('valor') && (opcional || valor !== 0);
  return typeof valor === 'string';
}

function tieneForma<Registro>(valor: unknown, forma: Forma<Registro>): valor is Registro {
  if (typeof valor !== 'object' || valor === null || Array.isArray(valor)) return false;
  return Object.entries(forma as Record<string, Clase>).every(([miembro, clase]) =>
    esDeClase((valor as Record<string, unknown>)[miembro], clase),
  );
}

/** The record in a JSON text that anybody may have written; absent unless it has this form. */
export function leerRegistro<Registro extends object>(
  texto: string | null | undefined,
  forma: Forma<Registro>,
): Registro | undefined {
  const registro = leerJson(texto);
  return tieneForma(registro, forma) ? registro : undefined;
}

/** The same for a list. One broken record spoils it. */
export function leerRegistros<Registro extends object>(
  texto: string | null | undefined,
  forma: Forma<Registro>,
): Registro[] | undefined {
  const lista = leerJson(texto);
  return Array.isArray(lista) && lista.every((uno) => tieneForma(uno, forma)) ? lista : undefined;
}

/** The same for one text or number. */
export function leerTextoJson(texto: string | null | undefined): string | undefined {
  const valor = leerJson(texto);
  return (typeof valor === 'string' || typeof valor === 'number' ? String(valor) : '') || undefined;
}
