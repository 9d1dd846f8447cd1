/** What the paginator of the agreements says. */
export const textosPaginador = {
  porPagina: 'Servicio por página',
  siguiente: 'Página siguiente',
  anterior: 'Página anterior',
  /** "11 - 20 de 57". Pages count from 1. */
  rango: (pagina: number, tamanio: number, total: number): string =>
    total
      ? `${(pagina - 1) * tamanio + 1} - ${Math.min(pagina * tamanio, total)} de ${total}`
      : '0 de 0',
};
