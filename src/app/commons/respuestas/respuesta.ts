/** What central services and direct operations answer with status 200. */
export interface Respuesta<Objeto = unknown, Elemento = unknown> {
  resultado?: string | null;
  mensaje?: string | null;
  mensajeError?: string | null;
  codigoError?: string | null;
  satisfactorio?: boolean;
  objetoVO?: Objeto | null;
  resultadosList?: { resultado?: Elemento[] | null; resultados?: Elemento[] | null } | null;
  resultados?: Elemento[] | null;
}

/** `codigoError` of a record that does not exist. It refuses nothing. */
const registroInexistente = 'IBKWS0109';

export const noExiste = (respuesta: Respuesta): boolean =>
  respuesta.codigoError === registroInexistente;

/** Whether the back end refused, although the call itself succeeded. */
export const esRechazo = (respuesta: Respuesta): boolean =>
  respuesta.resultado === 'ERROR' ||
  !!respuesta.mensajeError ||
  (!!respuesta.codigoError && !noExiste(respuesta));

/** What a refusal says to the member. */
export const textoRechazo = (respuesta: Respuesta): string =>
  respuesta.mensajeError || respuesta.mensaje || '';

/**
 * For passwords, codes and other gates: only a record without a refusal opens them. An empty answer
 * opens nothing.
 */
export const esAprobacion = (respuesta: Respuesta | null | undefined): boolean =>
  typeof respuesta === 'object' &&
  respuesta !== null &&
  !respuesta.codigoError &&
  !esRechazo(respuesta);

/** The list of an answer, wherever the operation puts it; absent when there is none. */
export function leerLista<Elemento>(
  respuesta: Respuesta<unknown, Elemento> | Elemento[] | null | undefined,
): Elemento[] | undefined {
  if (Array.isArray(respuesta)) return respuesta;
  return (
    respuesta?.resultadosList?.resultado ??
    respuesta?.resultadosList?.resultados ??
    respuesta?.resultados ??
    undefined
  );
}
