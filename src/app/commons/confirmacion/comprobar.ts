import type { Observable } from 'rxjs';
import type { Falla } from '../respuestas/falla';
import { leer } from '../respuestas/lectura';
import { esAprobacion, esRegistro, textoRechazo, type Respuesta } from '../respuestas/respuesta';

/** What became of a password or a code that the back end was to check. */
export type Comprobacion =
  | { tipo: 'confirmada' }
  /** `texto` is the back end's own, if it gave one. */
  | { tipo: 'rechazada'; texto: string }
  | { tipo: 'fallida'; falla: Falla };

/** An answer that is no record has judged nothing: it fails, and is no wrong try. */
export async function comprobar(llamada: Observable<Respuesta>): Promise<Comprobacion> {
  const lectura = await leer<unknown>(llamada);
  if (!lectura.ok) return { tipo: 'fallida', falla: lectura.falla };
  if (!esRegistro(lectura.valor)) return { tipo: 'fallida', falla: { status: 0, error: null } };
  return esAprobacion(lectura.valor)
    ? { tipo: 'confirmada' }
    : { tipo: 'rechazada', texto: textoRechazo(lectura.valor) };
}
