import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK, esNegativa, type Respuesta } from '@app/commons/respuestas/respuesta';
import { leerTexto } from '@app/commons/respuestas/textos';
import { textoPlano } from '@app/commons/texto-plano';
import type { Texto } from '@app/services/commons/commons.service';
import type {
  Confeccion,
  RespuestaConfeccion,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { portalPagos } from './portal';

export const llaveDelCanal = (canal: string): string => `PAGOS_RESPUESTA_${canal}`;

/** The words of a channel's closing text, without its markup; absent when there are none. */
export const textoDelCanal = (
  lectura: Lectura<Respuesta<unknown, Texto> | null>,
): string | undefined => textoPlano(leerTexto(lectura)) || undefined;

const confeccionDe = (respuesta: RespuestaConfeccion) =>
  diceOK(respuesta) && respuesta.objetoVO?.nroReferencia ? respuesta.objetoVO : undefined;

/** "OK" with a reference is a slip, whatever else the answer says. */
export const juzgarConfeccion = (
  lectura: Lectura<RespuestaConfeccion | null>,
): Veredicto<Confeccion> =>
  juzgarOrden(lectura, {
    prueba: confeccionDe,
    rechaza: (respuesta) => !confeccionDe(respuesta) && esNegativa(respuesta),
  });

/** `antes` is what leads up to the slip's reference. After a refusal the member can choose again. */
export const contarConfeccion = (
  veredicto: Veredicto<Confeccion>,
  salida: string,
  antes = 'Su solicitud de pago ha sido registrado con referencia N° ',
): Mensaje =>
  contarFin(veredicto, {
    pagina: portalPagos,
    salida,
    hecha: ({ nroReferencia }) => ({
      Titulo: 'Confección de pago',
      Mensaje: `${antes}${nroReferencia}`,
    }),
    rechazada: rechazado,
    desconocida:
      'No recibimos respuesta y no sabemos si tu solicitud quedó registrada. Antes de repetirla, búscala en "Historial".',
  });

/** The slip stands although its filing has failed: whoever repeated it would pay twice. */
export const sinRadicar =
  'No pudimos confirmar la radicación de tu solicitud. No la repitas: comunícate con uno de nuestros asesores.';

/** What is told in particular of a slip in doubt. The address at which PSE takes the money went with the answer. */
export function detalleDeLaDuda(canal: string, radicada: boolean): Partial<Mensaje> {
  if (canal === 'PSE') {
    const Mensaje =
      'No recibimos respuesta y no pudimos abrir la página de PSE. No se hizo ningún pago: puedes repetir tu solicitud.';
    return { Mensaje };
  }
  const Datos =
    'Si está en "Historial", comunícate con uno de nuestros asesores: no pudimos confirmar su radicación.';
  return radicada ? {} : { Datos };
}
