import { sinServicio, textoDelCuerpo, type Mensaje } from '../mensajemodal/mensaje';
import { fallo, rechazado, sinRed } from '../mensajemodal/mensajes-comunes';
import { errorHacia } from '../ordenes/mensajes';
import { sesionTerminada, sinDatos, type Falla } from './falla';
import type { Lectura } from './lectura';
import {
  diceOK,
  esNegativa,
  esRegistro,
  leerLista,
  noExiste,
  textoRechazo,
  type Respuesta,
} from './respuesta';

/** What the operations that list something answer. */
export type ConLista<Elemento> = Respuesta<unknown, Elemento> | Elemento[] | null;

/** The back end has refused a list, or it has failed. Nobody knows whether there are rows. */
export interface SinLista {
  ok: false;
  /** An error that tells of it, and only closes. */
  aviso: Mensaje;
  /** There when the call itself has failed. */
  falla?: Falla;
}

/** A list has rows or is empty, or there is none. */
export type Listado<Elemento> = { ok: true; lista: Elemento[] } | SinLista;

/** In what an operation departs from the usual. */
export interface ReglasDeLista {
  /** Its own failure body for an empty list. */
  sinFilas?: string;
  /** Its rows count only under `resultado` "OK". */
  soloConOK?: boolean;
  /** It leaves an empty list out even of an answer that does not say "OK". */
  omiteLaVacia?: boolean;
  /** Its refusals are not read: they count as an answer without a list. */
  ignoraRechazos?: boolean;
}

/** The one reader of lists. A list is empty only where the answer says so. */
export function leerListado<Elemento>(
  lectura: Lectura<ConLista<Elemento>>,
  { sinFilas, soloConOK, omiteLaVacia, ignoraRechazos }: ReglasDeLista = {},
): Listado<Elemento> {
  const cuerpo = lectura.ok ? lectura.valor : lectura.falla.error;
  const respuesta = esRegistro(cuerpo) ? cuerpo : {};
  const lista = lectura.ok ? leerLista(lectura.valor) : undefined;
  const valida = !soloConOK || diceOK(respuesta);
  if (lista?.length && valida) return { ok: true, lista };

  const diceQueNoHay =
    sinDatos({ error: cuerpo }) || (!!sinFilas && cuerpo === sinFilas) || noExiste(respuesta);
  if (diceQueNoHay) return { ok: true, lista: [] };
  if (!lectura.ok) return { ok: false, aviso: avisoDeFalla(lectura.falla), falla: lectura.falla };

  // What an answer says beside its "OK" are words of success.
  const texto = esNegativa(respuesta) || !diceOK(respuesta) ? textoRechazo(respuesta) : '';
  // Words in place of a list tell why it is missing.
  const negada = !ignoraRechazos && (esNegativa(respuesta) || (!lista && !!texto));
  if (!negada && (lista ? valida : omiteLaVacia || diceOK(respuesta)))
    return { ok: true, lista: [] };
  return { ok: false, aviso: rechazado(texto || sinServicio) };
}

/** For what a screen does as well without, and whose failure it keeps silent on purpose. */
export function listaEnSilencio<Elemento>(
  lectura: Lectura<ConLista<Elemento>>,
  reglas?: ReglasDeLista,
): Elemento[] {
  const listado = leerListado(lectura, reglas);
  return listado.ok ? listado.lista : [];
}

/** Tells why there is no list, and leads to another page: this one can't do without it. */
export const sinListaHacia = (pagina: string, { aviso, falla }: SinLista): Mensaje =>
  errorHacia(pagina, {
    Error: aviso.Error,
    ...(falla?.status === 0 ? sinRed : { Mensaje: aviso.Mensaje }),
  });

function avisoDeFalla(falla: Falla): Mensaje {
  const muda = falla.status !== 0 && !sesionTerminada(falla) && !textoDelCuerpo(falla.error);
  return muda ? rechazado(sinServicio) : fallo(falla);
}
