import { bastaLaRespuesta, juzgarOrden, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esNegativa, type Respuesta } from '@app/commons/respuestas/respuesta';

/** A pocket is made, or deleted, by any answer that does not say no. */
export const juzgarBolsillo = (lectura: Lectura<Respuesta>): Veredicto =>
  juzgarOrden(lectura, { prueba: bastaLaRespuesta, rechaza: esNegativa });
