import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { hechaSiDiceOK, juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { RespuestaRadicacion } from '@app/services/solicitudes/wflproceso.service';

export const solicitudRechazada = rechazado(
  'No es posible realizar la solicitud, verifica la información ingresada e inténtalo de nuevo.',
);

/** The app has no list of applications: only the cooperative can tell. */
export const solicitudDesconocida =
  'No recibimos respuesta y no sabemos si tu solicitud quedó radicada. Antes de repetirla, comunícate con uno de nuestros asesores.';

/** Of the fifth wrong password. */
export const problemasConElCodigo = 'Problemas con el codigo.';

export interface FinSolicitud {
  /** Stands between the back end's words and the application's number. */
  antesDelNumero?: string;
  /** For a failure after which it is known that nothing was filed. It only closes when left out. */
  fallida?: (falla: Falla) => Mensaje;
}

/** Tells how the filing of a savings application ended. A refusal leaves the member where they can confirm again. */
export function contarSolicitud(
  lectura: Lectura<RespuestaRadicacion | null>,
  { antesDelNumero = '\nNº Solicitud:', fallida }: FinSolicitud = {},
): Mensaje {
  return contarFin(juzgarOrden<RespuestaRadicacion, RespuestaRadicacion>(lectura, hechaSiDiceOK), {
    pagina: 'solicitudes',
    hecha: ({ mensaje, objetoVO }) => {
      const numero = objetoVO?.nroSolicitud ? `${antesDelNumero}${objetoVO.nroSolicitud}.` : '';
      return { Titulo: '¡Solicitud Exitosa!', Mensaje: `${mensaje ?? ''}${numero}`.trim() };
    },
    desconocida: solicitudDesconocida,
    rechazada: () => solicitudRechazada,
    fallida,
  });
}
