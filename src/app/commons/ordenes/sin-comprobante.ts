import type { Mensaje } from '../mensajemodal/mensaje';
import { rechazado } from '../mensajemodal/mensajes-comunes';
import type { Falla } from '../respuestas/falla';
import type { Lectura } from '../respuestas/lectura';
import { esRechazo, textoRechazo, type Respuesta } from '../respuestas/respuesta';
import { errorHacia } from './mensajes';

interface Textos {
  /** Where the message leads. */
  pagina: string;
  /** Says that the order may have been carried out or not, and where to look before repeating it. */
  desconocida: string;
  /** The back end's own text when left out. */
  rechazada?: (texto: string) => Partial<Mensaje>;
  fallida: (falla: Falla) => Partial<Mensaje>;
}

/**
 * After these nobody can tell whether the order has arrived. Below 400 there was no answer, or one that
 * could not be read.
 */
export const resultadoDesconocido = ({ status }: Falla): boolean =>
  status < 400 || [502, 503, 504].includes(status);

/** What proves in an answer that the order was carried out. A refusal proves nothing. */
export const leerComprobante = <Contestada extends Respuesta, Comprobante>(
  lectura: Lectura<Contestada | null>,
  comprobante: (respuesta: Contestada) => Comprobante,
): Comprobante | undefined =>
  lectura.ok && lectura.valor && !esRechazo(lectura.valor) ? comprobante(lectura.valor) : undefined;

/** What a member is told of an order when nothing in its answer proves that it was carried out. */
export function sinComprobante(
  lectura: Lectura<Respuesta>,
  { pagina, desconocida, rechazada = rechazado, fallida }: Textos,
): Mensaje {
  if (!lectura.ok && !resultadoDesconocido(lectura.falla)) {
    return errorHacia(pagina, fallida(lectura.falla));
  }
  if (lectura.ok && lectura.valor && esRechazo(lectura.valor)) {
    return errorHacia(pagina, rechazada(textoRechazo(lectura.valor)));
  }
  return errorHacia(pagina, { Tipo: 'Alerta', Mensaje: desconocida });
}
