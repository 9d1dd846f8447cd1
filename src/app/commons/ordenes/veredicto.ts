import type { Falla } from '../respuestas/falla';
import type { Lectura } from '../respuestas/lectura';
import {
  diceOK,
  esRechazo,
  esRegistro,
  textoRechazo,
  type Respuesta,
} from '../respuestas/respuesta';

/** How an order has ended. Only after a refusal or a failure is it known that nothing was done. */
export type Veredicto<Prueba = unknown, Contestada = Respuesta> =
  | { tipo: 'hecha'; prueba: Prueba }
  | { tipo: 'rechazada'; texto: string; respuesta: Partial<Contestada> }
  | { tipo: 'fallida'; falla: Falla }
  | { tipo: 'desconocida'; falla?: Falla };

/** How one operation tells its end. An answer that is no record is judged as an empty one. */
export interface Criterio<Prueba, Contestada = Respuesta> {
  /** What proves that it was done, in an answer that refuses nothing. */
  prueba: (respuesta: Partial<Contestada>) => Prueba | false | '' | 0 | null | undefined;
  /** `esRechazo` when left out. */
  rechaza?: (respuesta: Partial<Contestada>) => boolean;
  /** It may answer in plain words. From any other, a 200 that can't be read is unknown. */
  contestaEnTexto?: boolean;
}

/** The proof of an operation that answers nothing in particular when it is done. */
export const bastaLaRespuesta = (): true => true;

/** For the operations that say "OK" when they are done. Whatever else they say is a refusal. */
export const hechaSiDiceOK = {
  prueba: <Contestada extends Respuesta>(respuesta: Contestada) => diceOK(respuesta) && respuesta,
  rechaza: (respuesta: Respuesta) => esRegistro(respuesta) && !diceOK(respuesta),
};

/** The one judge of an order's end. */
export function juzgarOrden<Prueba, Contestada extends Respuesta>(
  lectura: Lectura<Contestada | null>,
  { prueba, rechaza = esRechazo, contestaEnTexto }: Criterio<Prueba, Contestada>,
): Veredicto<Prueba, Contestada> {
  if (!lectura.ok && !(contestaEnTexto && lectura.falla.status === 200)) {
    const { falla } = lectura;
    return { tipo: pudoLlegar(falla) ? 'desconocida' : 'fallida', falla };
  }
  const respuesta: Partial<Contestada> =
    lectura.ok && esRegistro(lectura.valor) ? lectura.valor : {};
  if (rechaza(respuesta)) return { tipo: 'rechazada', texto: textoRechazo(respuesta), respuesta };
  const probada = prueba(respuesta);
  return probada ? { tipo: 'hecha', prueba: probada } : { tipo: 'desconocida' };
}

/**
 * Below 400 there was no answer, or one that could not be read; a gateway speaks only for itself, and a 500
 * without words for the member may have broken after the order was carried out.
 */
const pudoLlegar = ({ status, error }: Falla): boolean =>
  status < 400 ||
  [502, 503, 504, 520, 521, 522, 523, 524].includes(status) ||
  (status === 500 && !tienePalabras(error));

/** Words for a member: not those by which a server names its own fault, in a record's `message` or alone. */
function tienePalabras(cuerpo: unknown): boolean {
  const texto = esRegistro(cuerpo) ? textoRechazo(cuerpo) : cuerpo;
  return typeof texto === 'string' && !/^\s*(<|$|internal server error)/i.test(texto);
}
