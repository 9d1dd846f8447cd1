import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esNegativa, textoRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
import { solicitudDesconocida } from '../radicacion/fin-radicacion';

export const tituloSolicitud = 'Solicitud de Crédito';

export interface FinDeVia {
  /** The page on which the application ends, however it does. */
  salida: string;
  /** Of the window that tells of a failed call. */
  tituloFalla: string;
}

/** Tells how the request for a credit ended. Only an answer that refuses nothing is good news. */
export function contarCredito(
  lectura: Lectura<Respuesta | null>,
  { salida, tituloFalla }: FinDeVia,
): Mensaje {
  const Titulo = tituloSolicitud;
  const respuesta = (lectura.ok && lectura.valor) || {};
  if (esNegativa(respuesta)) return { ...rechazado(textoRechazo(respuesta)), Titulo };
  if (respuesta.resultado || respuesta.mensaje) {
    return {
      Tipo: 'Confirmacion',
      Titulo,
      Mensaje: respuesta.mensaje || 'Recibimos tu solicitud.',
    };
  }
  if (lectura.ok || resultadoDesconocido(lectura.falla)) {
    return { Tipo: 'Alerta', Titulo, Mensaje: solicitudDesconocida };
  }
  const { error } = lectura.falla;
  // The window reads the body of the usual statuses only.
  const Mensaje = typeof error === 'string' && /^[^<]+$/.test(error) ? error : undefined;
  return errorHacia(salida, { Titulo: tituloFalla, Error: lectura.falla, Mensaje });
}
