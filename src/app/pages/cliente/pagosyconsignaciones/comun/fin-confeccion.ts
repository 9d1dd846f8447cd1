import { rechazado } from '../../../../commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import { errorHacia } from '../../../../commons/ordenes/mensajes';
import { resultadoDesconocido } from '../../../../commons/ordenes/sin-comprobante';
import type { Lectura } from '../../../../commons/respuestas/lectura';
import { esNegativa } from '../../../../commons/respuestas/listado';
import { leerLista, textoRechazo, type Respuesta } from '../../../../commons/respuestas/respuesta';
import type { Texto } from '../../../../services/commons/commons.service';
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
