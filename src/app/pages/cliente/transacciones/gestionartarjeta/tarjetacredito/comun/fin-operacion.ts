import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerComprobante, sinComprobante } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { NumerosDeOperacion } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

/** The words and the ways of one operation on a credit card. */
export interface TextosOperacion {
  proceso: string;
  hecha: { Titulo: string; Mensaje: string; resumen: string; pagina: string };
  /** Where a refusal leads, and an answer that was lost. */
  pagina: string;
  desconocida: string;
}

/** Tells how an operation on a credit card ended. After a failed call the member may try again. */
export function contarOperacion(
  lectura: Lectura<Respuesta<NumerosDeOperacion>>,
  { hecha: { Titulo, Mensaje, resumen, pagina: siguiente }, pagina, desconocida }: TextosOperacion,
): Mensaje {
  const numeros = leerComprobante(lectura, ({ resultado, objetoVO }) =>
    resultado === 'OK' ? (objetoVO ?? {}) : undefined,
  );
  if (!numeros) return sinComprobante(lectura, { pagina, desconocida, fallida: fallo });
  const datos = [
    { titulo_dato: 'Número de Transacción: ', informacion_dato: String(numeros.param1 ?? '') },
    { titulo_dato: 'Número de Aprobación: ', informacion_dato: String(numeros.param2 ?? '') },
  ];
  return {
    Tipo: 'Confirmacion',
    Titulo,
    Mensaje,
    Lista: [{ titulo_lista: resumen, datos }],
    MetodoNavegacion: 'root',
    NavegarPagina: siguiente,
  };
}
