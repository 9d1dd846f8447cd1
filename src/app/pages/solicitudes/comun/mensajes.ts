import { fallo, rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarOrden } from '@app/commons/ordenes/fin-orden';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { RespuestaRadicacion } from '@app/services/solicitudes/wflproceso.service';

export const validandoSolicitante = unMomento('Estamos validando la información ingresada.');

/** A failed call, with the page's own words for when the failure has none. */
export const falloCon = (falla: Falla, Mensaje: string): Mensaje => ({ ...fallo(falla), Mensaje });

/** An error that leads back to the applications once it has been read. */
export const errorHaciaSolicitudes = (mensaje: Partial<Mensaje>): Mensaje =>
  errorHacia('solicitudes', mensaje);

/** The same for a failed call, which may choose the text. */
export const falloHaciaSolicitudes =
  (textos: Pick<Mensaje, 'Mensaje' | 'Datos'> = {}) =>
  (falla: Falla): Mensaje =>
    errorHaciaSolicitudes({ Error: falla, ...textos });

export const sinCargar = { Datos: 'No fue posible cargar la información.' };
export const sinDatosRecibidos = rechazado('No se obtienen datos.');
export const sinProductos = rechazado('No se listan productos.');
export const sinConfiguracion = rechazado('No se pudo validar informacion del producto.');

export const solicitudRechazada = rechazado(
  'No es posible realizar la solicitud, verifica la información ingresada e inténtalo de nuevo.',
);

/** The app has no list of applications: only the cooperative can tell. */
export const solicitudDesconocida =
  'No recibimos respuesta y no sabemos si tu solicitud quedó radicada. Antes de repetirla, comunícate con uno de nuestros asesores.';

export interface FinSolicitud {
  /** Stands between the back end's words and the application's number. */
  antesDelNumero?: string;
  /** For a failure after which it is known that nothing was filed. It only closes when left out. */
  fallida?: (falla: Falla) => Mensaje;
}

/** Tells how a filing ended. A refusal leaves the member where they can confirm again. */
export function contarSolicitud(
  lectura: Lectura<RespuestaRadicacion | null>,
  { antesDelNumero = '\nNº Solicitud:', fallida }: FinSolicitud = {},
): Mensaje {
  const { mensaje, objetoVO } = (lectura.ok && lectura.valor) || {};
  const numero = objetoVO?.nroSolicitud ? `${antesDelNumero}${objetoVO.nroSolicitud}.` : '';
  return contarOrden(
    lectura,
    {
      pagina: 'solicitudes',
      hecha: { Titulo: '¡Solicitud Exitosa!', Mensaje: `${mensaje ?? ''}${numero}`.trim() },
      desconocida: solicitudDesconocida,
      rechazada: () => solicitudRechazada,
      fallida,
    },
    (respuesta) => respuesta?.resultado === 'OK',
  );
}
