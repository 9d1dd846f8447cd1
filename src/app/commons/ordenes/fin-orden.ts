import { fallo, rechazado } from '../mensajemodal/mensajes-comunes';
import type { Mensaje } from '../mensajemodal/mensaje';
import type { Falla } from '../respuestas/falla';
import type { Lectura } from '../respuestas/lectura';
import { esNegativa, textoRechazo, type Respuesta } from '../respuestas/respuesta';
import { resultadoDesconocido } from './sin-comprobante';

interface FinOrden {
  /** Where the member sees whether it was done. */
  pagina: string;
  hecha: Pick<Mensaje, 'Titulo' | 'Mensaje' | 'Datos'>;
  desconocida: string;
  /** These two stand in for the usual errors, which only close. */
  rechazada?: (texto: string) => Mensaje;
  fallida?: (falla: Falla) => Mensaje;
}

/** Tells how an order ended that moves no money: to keep a record, to change it or to delete it. */
export function contarOrden(
  lectura: Lectura<Respuesta | null>,
  { pagina, hecha, desconocida, rechazada = rechazado, fallida = fallo }: FinOrden,
  estaHecha = (respuesta: Respuesta | null) => !respuesta || !esNegativa(respuesta),
): Mensaje {
  const haciaPagina = { MetodoNavegacion: 'root', NavegarPagina: pagina } as const;
  if (lectura.ok && estaHecha(lectura.valor)) {
    return { Tipo: 'Confirmacion', ...hecha, ...haciaPagina };
  }
  if (lectura.ok && lectura.valor) return rechazada(textoRechazo(lectura.valor));
  if (!lectura.ok && !resultadoDesconocido(lectura.falla)) return fallida(lectura.falla);
  return { Tipo: 'Alerta', Titulo: 'Lo sentimos', Mensaje: desconocida, ...haciaPagina };
}
