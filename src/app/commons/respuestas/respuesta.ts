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

/** What a refusal says to the member. */
export const textoRechazo = (respuesta: Respuesta): string =>
  respuesta.mensajeError || respuesta.mensaje || '';

/** Whether an answer is a record that says anything at all. */
export const esRegistro = (respuesta: unknown): respuesta is Respuesta =>
  typeof respuesta === 'object' &&
  respuesta !== null &&
  !Array.isArray(respuesta) &&
  Object.keys(respuesta).length > 0;

/*
 * The back end says yes and no in several ways, and each operation has its own:
 *
 *   answer                                 esRechazo  esNegativa  esAprobacion  diceOK
 *   resultado "OK"                         no         no          yes           yes
 *   resultado "OK" with a mensajeError     yes        yes         no            yes
 *   resultado "OK" with a codigoError      no         no          yes           yes
 *   resultado "ERROR"                      yes        yes         no            no
 *   resultado of any other kind            no         yes         yes           no
 *   a mensajeError or codigoError alone    yes        yes         no            no
 *   codigoError "IBKWS0109" alone          no         no          no            no
 *   other members, without resultado       no         no          yes           no
 *   {}                                     no         no          no            no
 */

/** Its code tells of an error. Beside an "OK" a code, such as "0", says nothing. */
export const traeCodigoDeError = (respuesta: Respuesta): boolean =>
  !!respuesta.codigoError && !diceOK(respuesta);

/** It refuses in so many words. */
export const esRechazo = (respuesta: Respuesta): boolean =>
  respuesta.resultado === 'ERROR' ||
  !!respuesta.mensajeError ||
  (traeCodigoDeError(respuesta) && !noExiste(respuesta));

/** For the operations that are judged by "OK" alone: no text beside it refuses either. */
export const esRechazoSinOK = (respuesta: Respuesta): boolean =>
  !diceOK(respuesta) && esRechazo(respuesta);

/** For the operations of which every `resultado` but "OK" is a refusal. */
export const esNegativa = (respuesta: Respuesta): boolean =>
  esRechazo(respuesta) || (respuesta.resultado ?? 'OK') !== 'OK';

/** For passwords, codes and other gates: only a record without a refusal opens them. */
export const esAprobacion = (respuesta: unknown): boolean =>
  esRegistro(respuesta) && !traeCodigoDeError(respuesta) && !esRechazo(respuesta);

/** For the operations that vouch for themselves: an answer that says nothing does not. */
export const diceOK = ({ resultado }: Respuesta): boolean => resultado === 'OK';

/**
 * The list of an answer, wherever the operation puts it; absent when there is none. It judges nothing:
 * a screen reads its lists with `leerListado`.
 */
export function leerLista<Elemento>(
  respuesta: Respuesta<unknown, Elemento> | Elemento[] | null | undefined,
): Elemento[] | undefined {
  if (Array.isArray(respuesta)) return respuesta;
  const { resultadosList, resultados } = respuesta ?? {};
  return [resultadosList?.resultado, resultadosList?.resultados, resultados].find((lista) =>
    Array.isArray(lista),
  );
}
