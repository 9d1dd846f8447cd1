/*
 * Reads the number of an application from the back end's answer and derives the name of its
 * documents folder from it.
 */
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK } from '@app/commons/respuestas/respuesta';
import type { Id, NumeroSolicitud, RespuestaId } from '@app/services/solicitudes/credito';

/** The name of an application's folder. */
export const carpetaDe = (id: Id = ''): string => `Sol_Cre_${id}`;

/**
 * Number 42 gives the folder "Sol_Cre_42". A failed call, a null body, an answer that is not OK or
 * one without a number all give undefined.
 */
export function leerNumero(lectura: Lectura<RespuestaId | null>): NumeroSolicitud | undefined {
  const respuesta = (lectura.ok && lectura.valor) || {};
  const id = diceOK(respuesta) && respuesta.ibktrnSolicitudCreditoVO?.ibktrnSolicitudCreditoId;
  return id ? { ibktrnSolicitudCreditoId: id, complementoRuta: carpetaDe(id) } : undefined;
}
