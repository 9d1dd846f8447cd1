import { Pipe, type PipeTransform } from '@angular/core';

/** One page of a list. Pages count from 1; the size "all" gives the whole list. */
@Pipe({ name: 'paginador' })
export class PaginadorPipe implements PipeTransform {
  transform<T>(
    lista: readonly T[] | null | undefined,
    tamano?: number | string | null,
    pagina?: number | string | null,
  ): readonly T[] {
    if (!lista) return [];
    if (tamano === 'all') return lista;
    const porPagina = Number(tamano) || 10;
    const fin = (Number(pagina) || 1) * porPagina;
    return lista.slice(fin - porPagina, fin);
  }
}
