import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  esRechazo,
  leerLista,
  textoRechazo,
  type Respuesta,
} from '@app/commons/respuestas/respuesta';

type Consulta<Elemento> = Lectura<Respuesta<unknown, Elemento> | null>;

/** What a call has listed: nothing when it failed. */
export const listado = <Elemento>(consulta: Consulta<Elemento>): Elemento[] =>
  (consulta.ok && leerLista(consulta.valor)) || [];

/** What tells the member that there is no list; absent when the back end gave one. */
export function avisoDeFallo(consulta: Consulta<unknown>): Mensaje | undefined {
  if (!consulta.ok) return fallo(consulta.falla);
  const { valor } = consulta;
  const rechazada = valor && esRechazo(valor) && listado(consulta).length === 0;
  return rechazada ? rechazado(textoRechazo(valor)) : undefined;
}
