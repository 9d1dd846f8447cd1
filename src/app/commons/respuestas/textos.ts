import type { Lectura } from './lectura';
import { leerLista, type Respuesta } from './respuesta';

type Textos = Respuesta<unknown, { llave?: string; contenido?: string | null }>;

/** The HTML of an answer's first text, or of its first under a key. Empty when there is none. */
export function leerTexto(lectura: Lectura<Textos | null>, llave?: string): string {
  const textos = (lectura.ok && leerLista(lectura.valor)) || [];
  return textos.find((texto) => llave === undefined || texto.llave === llave)?.contenido ?? '';
}
