import { leerJson } from '@app/commons/json';
import type { RespuestaLumira } from './lumira.service';

/** What some of the partner's services say of themselves inside `data`. */
export interface ResultadoInterno {
  /** "RDI_200" */
  codigoResultado?: string | null;
  mensaje?: string | null;
}

/** Whether the answer's code holds a status: "DAXTDE_200" holds "200". */
export const tieneEstado = ({ codigoRespuesta }: RespuestaLumira, estado: string): boolean =>
  codigoRespuesta.includes(estado);

/** For the services that tell their success only in words. */
export const esExitosa = ({ mensaje }: RespuestaLumira): boolean =>
  mensaje === 'Transacción exitosa';

/** The service's own answer; absent when there is none, or it is broken. */
export const leerData = <Data = ResultadoInterno>({ data }: RespuestaLumira): Data | undefined =>
  leerJson(data) as Data | undefined;

/** Whether the partner has said no, which an answer without any code has not. */
export function esNegada(respuesta: RespuestaLumira): boolean {
  const codigo = leerData(respuesta)?.codigoResultado || respuesta.codigoRespuesta;
  return !!codigo && !/20[01]/.test(codigo);
}

/** The words of a service that has its own result, or else those of the answer around it. */
export const textoInterno = (respuesta: RespuestaLumira): string | undefined =>
  leerData(respuesta)?.mensaje || respuesta.mensaje;
