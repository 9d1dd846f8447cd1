import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esRechazo, textoRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';

/**
 * Tells why the back end has not saved something; absent when it has. These operations answer with
 * anything when all is well, also with nothing.
 */
export function sinGuardar(guardado: Lectura<Respuesta | null>): Mensaje | undefined {
  if (!guardado.ok) return fallo(guardado.falla);
  const { valor } = guardado;
  return valor && esRechazo(valor) ? rechazado(textoRechazo(valor)) : undefined;
}
