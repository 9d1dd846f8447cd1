import type { Lectura } from '@app/commons/respuestas/lectura';
import { leerLista } from '@app/commons/respuestas/respuesta';
import type { RespuestaTextos } from '@app/services/solicitudes/solicitudes.service';

/** The HTML of an answer's first text, or of its first under a key. Empty when there is none. */
export function leerTexto(lectura: Lectura<RespuestaTextos | null>, llave?: string): string {
  const textos = (lectura.ok && leerLista(lectura.valor)) || [];
  return textos.find((texto) => llave === undefined || texto.llave === llave)?.contenido ?? '';
}
