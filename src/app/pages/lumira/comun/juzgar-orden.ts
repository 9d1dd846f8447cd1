import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  errorDeTransporte,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { esNegada } from '@app/services/lumira/respuesta-lumira';

/** How the answer to one kind of order is read. */
export interface Juicio {
  /** Whether the answer proves that the order was carried out. */
  hecha: (respuesta: RespuestaLumira) => boolean;
  rechazada: (respuesta: RespuestaLumira) => MensajeLumira;
  /** What nobody knows when the answer is lost: "si tu transferencia se realizó". */
  duda: string;
}

/** Neither made nor failed. It leads to the wallet's home, which shows the balance anew. */
export const ordenEnDuda = (duda: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `No pudimos confirmar ${duda}. Antes de intentarlo de nuevo, revisa tu saldo y tus Movimientos.`,
  Redireccionar: '/lumira',
});

/** What a member is told of an order that nothing proves to have been carried out. */
export function sinPrueba(lectura: Lectura<RespuestaLumira>, juicio: Juicio): MensajeLumira {
  if (lectura.ok && esNegada(lectura.valor)) return juicio.rechazada(lectura.valor);
  if (!lectura.ok && !resultadoDesconocido(lectura.falla)) return errorDeTransporte;
  return ordenEnDuda(juicio.duda);
}
