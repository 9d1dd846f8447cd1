/*
 * Turns the server's answers about a signature into a verdict, and the verdict into the message
 * that the member sees. The code and the processing are judged by different rules: the first needs
 * an OK, while for the second an answer that is no refusal is enough. contarFirma words how a
 * signature ended, and sinProcesar the case where the signature stands but its document was not
 * surely processed.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { danosUnMomento, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import {
  bastaLaRespuesta,
  hechaSiDiceOK,
  juzgarOrden,
  type Veredicto,
} from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esRechazoSinOK, type Respuesta } from '@app/commons/respuestas/respuesta';

export const firmando = danosUnMomento('Firma de documento en proceso.');

export const juzgarCodigo = (lectura: Lectura<Respuesta | null>): Veredicto =>
  juzgarOrden(lectura, hechaSiDiceOK);

/** Nothing is agreed on what this answers when it is done. */
export const juzgarProceso = (lectura: Lectura<Respuesta | null>): Veredicto =>
  juzgarOrden(lectura, {
    prueba: bastaLaRespuesta,
    rechaza: esRechazoSinOK,
    contestaEnTexto: true,
  });

/** Unless the document is signed the member stays, and can try again. */
export function contarFirma(veredicto: Veredicto): Mensaje {
  // Each kind of verdict returns its own message. There is no default, so under strict checks the
  // compiler objects when a new kind has no case here.
  switch (veredicto.tipo) {
    case 'hecha':
      return {
        Tipo: 'Confirmacion',
        Titulo: 'Firma de documento exitoso',
        Mensaje:
          'Su documento se ha firmado con éxito. \n Una vez que todos los firmantes hayan realizado el proceso, el documento sera enviado via correo electrónico.',
        MetodoNavegacion: 'root',
        NavegarPagina: 'documentos-firmar',
      };
    case 'rechazada':
      return { Tipo: 'Error', Titulo: 'Error', Mensaje: veredicto.texto };
    case 'fallida':
      // The title comes after the spread, so that it wins over the one that fallo brings.
      return { ...fallo(veredicto.falla), Titulo: 'Error' };
    case 'desconocida':
      // The document may be signed after all, so the text sends the member to the signed ones
      // before a second try.
      return rechazado(
        'No recibimos respuesta y no sabemos si el documento quedó firmado. Antes de repetirlo, revisa "Documentos firmados".',
        'Alerta',
      );
  }
}

export function sinProcesar({ tipo }: Veredicto): Mensaje {
  // Doubt is not told as failure: 'desconocida' gives 'no sabemos si se pudo', any other kind 'no
  // se pudo'.
  const fin = tipo === 'desconocida' ? 'no sabemos si se pudo' : 'no se pudo';
  return rechazado(
    `Tu firma quedó registrada, pero ${fin} procesar el documento. Comunícate con uno de nuestros asesores.`,
    'Alerta',
  );
}
