/*
 * Holds the messages about a signature, and picks the one for an answer that does not prove it.
 * sinFirmar looks first at a failed reading, then at an empty answer, and takes what is left as a
 * refusal that brings its own text.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { textoRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';
import { falloDeFirmas } from '../comun/firma';

export const firmando = danosUnMomento('Firma de documento en proceso.');

export const firmado: Mensaje = {
  Tipo: 'Confirmacion',
  Titulo: 'Firma de documento exitoso',
  Mensaje:
    'Su documento se ha firmado con éxito. \n Una vez que todos los firmantes hayan realizado el proceso, el documento sera enviado via correo electrónico.',
  MetodoNavegacion: 'root',
  NavegarPagina: 'documentos-firmar',
};

const desconocido: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Lo sentimos',
  Mensaje:
    'No recibimos respuesta y no sabemos si el documento quedó firmado. Antes de repetirlo, revisa "Documentos firmados".',
};

/** What the member is told when nothing in the answer says that the document is signed. */
export function sinFirmar(lectura: Lectura<Respuesta | null>): Mensaje {
  if (!lectura.ok) {
    // If the failure leaves open whether the document was signed, the member is told to look
    // before repeating it.
    return resultadoDesconocido(lectura.falla) ? desconocido : falloDeFirmas(lectura.falla);
  }
  // An empty answer proves neither a signature nor a refusal. Past this line valor is not null, so
  // its text can be read.
  if (!lectura.valor) return desconocido;
  return { Tipo: 'Error', Titulo: 'Error', Mensaje: textoRechazo(lectura.valor) };
}
