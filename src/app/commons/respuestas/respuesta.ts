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

/** Whether an answer is a record that says anything at all. */
export const esRegistro = (respuesta: unknown): respuesta is Respuesta =>
  typeof respuesta === 'object' &&
  respuesta !== null &&
  !Array.isArray(respuesta) &&
  Object.keys(respuesta).length > 0;

/** For passwords, codes and other gates: only a record without a refusal opens them. */
export const esAprobacion = (respuesta: unknown): boolean =>
  esRegistro(respuesta) && !respuesta.codigoError && !esRechazo(respuesta);

/** The list of an answer, wherever the operation puts it; absent when there is none. */
export function leerLista<Elemento>(
  respuesta: Respuesta<unknown, Elemento> | Elemento[] | null | undefined,
): Elemento[] | undefined {
  if (Array.isArray(respuesta)) return respuesta;
  const { resultadosList, resultados } = respuesta ?? {};
  return [resultadosList?.resultado, resultadosList?.resultados, resultados].find((lista) =>
    Array.isArray(lista),
  );
}
