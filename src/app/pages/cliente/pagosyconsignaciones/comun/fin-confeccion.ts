import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  esNegativa,
  leerLista,
  textoRechazo,
  type Respuesta,
} from '@app/commons/respuestas/respuesta';
import type { Texto } from '@app/services/commons/commons.service';
import { portalPagos } from './portal';

export const llaveDelCanal = (canal: string): string => `PAGOS_RESPUESTA_${canal}`;

/** The words of a channel's closing text, without its markup; absent when there are none. */
export function textoDelCanal(
  lectura: Lectura<Respuesta<unknown, Texto> | null>,
): string | undefined {
  const contenido = lectura.ok ? leerLista(lectura.valor)?.[0]?.contenido : undefined;
  return contenido?.replace(/<[^>]*>?/g, '') || undefined;
}

/** `antes` is what leads up to the slip's reference. */
export const confeccionHecha = (
  referencia: number | string,
  antes = 'Su solicitud de pago ha sido registrado con referencia N° ',
): Mensaje => ({
  Tipo: 'Confirmacion',
  Titulo: 'Confección de pago',
  Mensaje: `${antes}${referencia}`,
  MetodoNavegacion: 'root',
  NavegarPagina: portalPagos,
});

/** What is told when no answer proves a slip. After a refusal the member can choose again. */
export function sinConfeccion(lectura: Lectura<Respuesta | null>, salida: string): Mensaje {
  if (lectura.ok && lectura.valor && esNegativa(lectura.valor)) {
    return rechazado(textoRechazo(lectura.valor));
  }
  if (!lectura.ok && !resultadoDesconocido(lectura.falla)) {
    return errorHacia(salida, { Error: lectura.falla });
  }
  return errorHacia(portalPagos, {
    Tipo: 'Alerta',
    Mensaje:
      'No recibimos respuesta y no sabemos si tu solicitud quedó registrada. Antes de repetirla, búscala en "Historial".',
  });
}

/** The slip stands although its filing has failed: whoever repeated it would pay twice. */
export const sinRadicar = {
  Tipo: 'Alerta',
  Datos:
    'No pudimos confirmar la radicación de tu solicitud. No la repitas: comunícate con uno de nuestros asesores.',
} as const;
