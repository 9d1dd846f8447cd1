import { leerJson } from '@app/commons/json';
import type { RespuestaLumira } from './lumira.service';

/** What some of the partner's services say of themselves inside `data`. */
export interface ResultadoInterno {
  /** "RDI_200" */
  codigoResultado?: string | null;
  mensaje?: string | null;
}

/** An order's answer may lack even its code. */
type Contestada = Partial<RespuestaLumira>;

/** Whether the answer's code holds a status: "DAXTDE_200" holds "200". */
export const tieneEstado = ({ codigoRespuesta = '' }: Contestada, estado: string): boolean =>
  codigoRespuesta.includes(estado);

/** For the services that tell their success only in words. */
export const esExitosa = ({ mensaje }: Contestada): boolean => mensaje === 'Transacción exitosa';

/** The service's own answer; absent when there is none, or it is broken. */
export const leerData = <Data = ResultadoInterno>({ data }: Contestada): Data | undefined =>
  leerJson(data) as Data | undefined;

/** Whether the service has said nothing of its own, as opposed to something that can't be read. */
export const sinContenido = ({ data }: Contestada): boolean => !data || data === 'null';

/** Empty when the service gives none. */
export const codigoInterno = (respuesta: Contestada): string =>
  String(leerData(respuesta)?.codigoResultado ?? '');

/** A partner that has broken down without a word may have done so after the order was carried out. */
export const estaCaido = (respuesta: Contestada): boolean =>
  /_5\d\d$/.test(respuesta.codigoRespuesta ?? '') &&
  !respuesta.mensaje &&
  !codigoInterno(respuesta);

/**
 * For the services that answer in the outer code: whichever is there and is not "200" refuses. A plain no
 * inside refuses too, since around it "200" is true only of the request.
 */
export function niegaPorFuera(respuesta: Contestada): boolean {
  if (estaCaido(respuesta)) return false;
  const interno = codigoInterno(respuesta);
  const codigo = respuesta.codigoRespuesta || interno;
  return (!!codigo && !codigo.includes('200')) || /_[45]\d\d$/.test(interno);
}

/** Why such a service has refused: in the words of whichever code did. */
export const motivoExterno = (respuesta: Contestada): string | null | undefined =>
  tieneEstado(respuesta, '200') ? motivoInterno(respuesta) : respuesta.mensaje;

/** For those that have a code of their own. The outer one counts only where theirs is missing. */
export const niegaPorDentro =
  (exito: string) =>
  (respuesta: Contestada): boolean => {
    const codigo = codigoInterno(respuesta);
    return codigo ? codigo !== exito : niegaPorFuera(respuesta);
  };

/** The words of a service that has its own result, or else those of the answer around it. */
export const textoInterno = (respuesta: Contestada): string | undefined =>
  leerData(respuesta)?.mensaje || respuesta.mensaje;

/** The same of a refusal, around which "Transacción exitosa" is true only of the request. */
export const motivoInterno = (respuesta: Contestada): string | null | undefined =>
  esExitosa(respuesta) ? leerData(respuesta)?.mensaje : textoInterno(respuesta);
