import { leerListado, type Listado } from '@app/commons/respuestas/listado';
import { esRechazo, leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { Producto } from '@app/services/cliente/producto.service';

/** Whatever products an answer carries are offered. A refusal without any is no empty list. */
export function productosOfrecidos(valor: Respuesta<unknown, Producto> | null): Listado<Producto> {
  const lista = leerLista(valor) ?? [];
  const vale = valor && (lista.length > 0 || !esRechazo(valor));
  return vale ? { ok: true, lista } : leerListado({ ok: true, valor });
}
