import { listaEnSilencio, type ReglasDeLista } from './listado';
import type { Lectura } from './lectura';
import type { Respuesta } from './respuesta';

type Textos = Respuesta<unknown, { llave?: string; contenido?: string | null }>;

/** The HTML of an answer's first text, or of its first under a key. Empty, and no word of it, when there is none. */
export function leerTexto(
  lectura: Lectura<Textos | null>,
  llave?: string,
  reglas?: ReglasDeLista,
): string {
  const textos = listaEnSilencio(lectura, reglas);
  return textos.find((texto) => llave === undefined || texto.llave === llave)?.contenido ?? '';
}
