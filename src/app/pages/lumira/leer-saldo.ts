import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { leerData, tieneEstado } from '@app/services/lumira/respuesta-lumira';

type Saldo = number | string;

/** A refusal counts as an empty wallet. A partner that is out of order has said nothing of the money. */
export function leerSaldo(
  respuesta: RespuestaLumira,
): { saldo: Saldo } | 'en otro equipo' | 'desconocido' {
  const { codigoRespuesta } = respuesta;
  if (codigoRespuesta === 'DAXCSA_200') {
    const saldo = leerData<{ saldoDeposito?: Saldo | null }>(respuesta)?.saldoDeposito;
    return saldo === undefined || saldo === null ? 'desconocido' : { saldo };
  }
  if (tieneEstado(respuesta, '502')) return 'en otro equipo';
  return !codigoRespuesta || /_5\d\d$/.test(codigoRespuesta) ? 'desconocido' : { saldo: 0 };
}
