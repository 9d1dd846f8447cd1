import type { Lectura } from '../../../../commons/respuestas/lectura';
import { leerListado, type Listado } from '../../../../commons/respuestas/listado';
import { esRechazo, leerLista, type Respuesta } from '../../../../commons/respuestas/respuesta';
import type { Producto } from '../../../../services/cliente/producto.service';

/** Whatever products an answer carries are offered. A refusal without any is no empty list. */
export function leerProductos(
  lectura: Lectura<Respuesta<unknown, Producto> | null>,
): Listado<Producto> {
  if (lectura.ok && lectura.valor) {
    const lista = leerLista(lectura.valor) ?? [];
    if (lista.length || !esRechazo(lectura.valor)) return { ok: true, lista };
  }
  return leerListado(lectura);
}
