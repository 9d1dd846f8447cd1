import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK, esRechazoSinOK, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { NumerosDeOperacion } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { falloDeTarjeta } from './fallo-de-tarjeta';

/** The words and the ways of one operation on a credit card. */
export interface TextosOperacion {
  proceso: string;
  hecha: { Titulo: string; Mensaje: string; resumen: string; pagina: string };
  /** Where a refusal leads, and an answer that was lost. */
  pagina: string;
  desconocida: string;
}

/** "OK" is a success, whatever else the answer says: an advance must not be offered again after it. */
export const juzgarOperacion = (
  lectura: Lectura<Respuesta<NumerosDeOperacion>>,
): Veredicto<NumerosDeOperacion> =>
  juzgarOrden(lectura, {
    prueba: (respuesta) => diceOK(respuesta) && (respuesta.objetoVO ?? {}),
    rechaza: esRechazoSinOK,
  });

/** Tells how an operation on a credit card ended. After a failed call the member may try again. */
export const contarOperacion = (
  veredicto: Veredicto<NumerosDeOperacion>,
  { hecha: { Titulo, Mensaje, resumen, pagina: siguiente }, pagina, desconocida }: TextosOperacion,
): Mensaje =>
  contarFin(veredicto, {
    pagina,
    hecha: (numeros) => ({
      Titulo,
      Mensaje,
      Lista: [{ titulo_lista: resumen, datos: filasDe(numeros) }],
      NavegarPagina: siguiente,
    }),
    desconocida,
    rechazada: (texto) => errorHacia(pagina, rechazado(texto)),
    fallida: falloDeTarjeta,
  });

const filasDe = ({ param1, param2 }: NumerosDeOperacion) => [
  { titulo_dato: 'Número de Transacción: ', informacion_dato: String(param1 ?? '') },
  { titulo_dato: 'Número de Aprobación: ', informacion_dato: String(param2 ?? '') },
];
