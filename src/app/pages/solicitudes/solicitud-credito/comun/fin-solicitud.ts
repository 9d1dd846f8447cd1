import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { rechazado } from '../../../../commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '../../../../commons/ordenes/mensajes';
import { resultadoDesconocido } from '../../../../commons/ordenes/sin-comprobante';
import type { Lectura } from '../../../../commons/respuestas/lectura';
import { esNegativa } from '../../../../commons/respuestas/listado';
import { textoRechazo, type Respuesta } from '../../../../commons/respuestas/respuesta';
import { solicitudDesconocida } from '../../comun/mensajes';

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
