/*
 * Turns the reading of a pocket order into one message: known failure, unknown result, refusal or
 * success.
 */
import { fallo, rechazado } from '../../../../commons/mensajemodal/fallos';
import type { Mensaje } from '../../../../commons/mensajemodal/mensaje';
import type { Lectura } from '../../../../commons/respuestas/lectura';
import { textoRechazo, type Respuesta } from '../../../../commons/respuestas/respuesta';
import { resultadoDesconocido } from '../comun/sin-comprobante';
import { esNegativa } from '../comun/listado';

interface Textos {
  hecha: Pick<Mensaje, 'Titulo' | 'Datos'>;
  desconocida: string;
}

/** Tells how it ended to make a pocket, or to delete one. */
export function contarOrden(lectura: Lectura<Respuesta | null>, textos: Textos): Mensaje {
  if (!lectura.ok) {
    // Only a failure that leaves the result open gets the caller's own warning; the others are
    // told as plain failures.
    if (!resultadoDesconocido(lectura.falla)) return fallo(lectura.falla);
    return { Tipo: 'Alerta', Titulo: 'Lo sentimos', Mensaje: textos.desconocida };
  }
  const { valor } = lectura;
  // A null answer cannot be a refusal, so it falls through to the confirmation.
  if (valor && esNegativa(valor)) return rechazado(textoRechazo(valor));
  return {
    Tipo: 'Confirmacion',
    ...textos.hecha,
    MetodoNavegacion: 'root',
    NavegarPagina: 'listar-cuenta-bolsillo',
  };
}
