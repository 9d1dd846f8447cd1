import { fallo, rechazado } from '../mensajemodal/mensajes-comunes';
import type { Mensaje } from '../mensajemodal/mensaje';
import { sinDatos } from './falla';
import type { Lectura } from './lectura';
import { esRechazo, leerLista, textoRechazo, type Respuesta } from './respuesta';

/** Whether an operation refused for which every result but "OK" is a refusal. */
export const esNegativa = (respuesta: Respuesta): boolean =>
  esRechazo(respuesta) || (respuesta.resultado ?? 'OK') !== 'OK';

/** What a call has listed, or what tells the member that nobody knows. */
export type Listado<Elemento> = { ok: true; lista: Elemento[] } | { ok: false; aviso: Mensaje };

export function leerListado<Elemento>(
  lectura: Lectura<Respuesta<unknown, Elemento> | null>,
): Listado<Elemento> {
  if (!lectura.ok) {
    const { falla } = lectura;
    return sinDatos(falla) ? { ok: true, lista: [] } : { ok: false, aviso: fallo(falla) };
  }
  const { valor } = lectura;
  if (!valor) return { ok: false, aviso: fallo() };
  if (esNegativa(valor)) return { ok: false, aviso: rechazado(textoRechazo(valor)) };
  return { ok: true, lista: leerLista(valor) ?? [] };
}
