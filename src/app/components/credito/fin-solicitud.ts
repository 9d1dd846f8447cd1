import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK, esNegativa, type Respuesta } from '@app/commons/respuestas/respuesta';
import { solicitudDesconocida } from '../radicacion/fin-radicacion';

export const tituloSolicitud = 'Solicitud de Crédito';

export interface FinDeVia {
  /** The page on which the application ends, however it does. */
  salida: string;
  /** Of the window that tells of a failed call. */
  tituloFalla: string;
}

/** Tells how the request for a credit ended, over the page to which the member has already been led. */
export function contarCredito(
  lectura: Lectura<Respuesta | null>,
  { salida, tituloFalla }: FinDeVia,
): Mensaje {
  const Titulo = tituloSolicitud;
  const veredicto = juzgarOrden(lectura, {
    rechaza: (respuesta) => !diceOK(respuesta) && esNegativa(respuesta),
    prueba: ({ resultado, mensaje }) => mensaje || (resultado && 'Recibimos tu solicitud.'),
  });
  switch (veredicto.tipo) {
    case 'hecha':
      return { Tipo: 'Confirmacion', Titulo, Mensaje: veredicto.prueba };
    case 'rechazada':
      return { ...rechazado(veredicto.texto), Titulo };
    case 'desconocida':
      return { Tipo: 'Alerta', Titulo, Mensaje: solicitudDesconocida };
    case 'fallida': {
      const { error } = veredicto.falla;
      // The window reads the body of the usual statuses only.
      const Mensaje = typeof error === 'string' && /^[^<]+$/.test(error) ? error : undefined;
      return errorHacia(salida, { Titulo: tituloFalla, Error: veredicto.falla, Mensaje });
    }
  }
}
