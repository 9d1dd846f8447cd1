import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { leerMomento } from '@app/commons/fecha';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import {
  codigoInterno,
  leerData,
  niegaPorDentro,
  type ResultadoInterno,
} from '@app/services/lumira/respuesta-lumira';
import type { CriterioLumira } from '../comun/fin-lumira';

interface CostosDeRetiro {
  costoTransaccion?: Monto;
  costoIva?: Monto;
  cobroGMF?: Monto;
}

/** What the card shows. While the withdrawal is being asked for it has only its amount. */
export interface Retiro extends CostosDeRetiro {
  monto: Monto;
  codigo?: string;
  vence?: Date;
}

interface Generado extends CostosDeRetiro, ResultadoInterno {
  otp?: string;
  idOperacion?: string;
  fechaExpiracion?: string;
}

interface Consultado extends CostosDeRetiro, ResultadoInterno {
  estadoRetiro?: string;
  OTP?: string;
  monto?: Monto;
  validezOTP?: string;
}

/** The withdrawal that an answer has made. Without its code there is none to collect. */
export function leerGenerado(respuesta: Partial<RespuestaLumira>, monto: string) {
  const {
    codigoResultado,
    otp,
    fechaExpiracion,
    idOperacion,
    costoTransaccion,
    costoIva,
    cobroGMF,
  } = leerData<Generado>(respuesta) ?? {};
  if (codigoResultado !== 'RDI_200' || !otp) return undefined;
  const vence = leerMomento(fechaExpiracion ?? '');
  const retiro = { monto, costoTransaccion, costoIva, cobroGMF, codigo: otp, vence };
  return { idOperacion: idOperacion ?? null, retiro };
}

export const generacion = (monto: string) => ({
  prueba: (respuesta: Partial<RespuestaLumira>) => leerGenerado(respuesta, monto),
  rechaza: niegaPorDentro('RDI_200'),
});

export const cancelacion: CriterioLumira<true> = {
  prueba: (respuesta) => codigoInterno(respuesta) === 'CRD_200',
  rechaza: niegaPorDentro('CRD_200'),
};

/** How an earlier withdrawal stands; absent when the answer neither tells it nor refuses to. */
export function leerConsultado(
  respuesta: RespuestaLumira,
): Retiro | 'vencido' | 'procesado' | 'negado' | undefined {
  const {
    codigoResultado,
    estadoRetiro,
    OTP,
    validezOTP,
    monto,
    costoTransaccion,
    costoIva,
    cobroGMF,
  } = leerData<Consultado>(respuesta) ?? {};
  if (!codigoResultado) {
    // Any other outer code may speak of a partner that is out of order.
    return /_4\d\d$/.test(respuesta.codigoRespuesta) ? 'negado' : undefined;
  }
  if (codigoResultado !== 'CER_200') return 'negado';
  if (estadoRetiro === 'vencido' || estadoRetiro === 'procesado') return estadoRetiro;
  const vence = leerMomento(cambiarFormato(String(validezOTP)));
  return { monto, costoTransaccion, costoIva, cobroGMF, codigo: OTP, vence };
}

/** "31-12-2026 23:59:59" with its year first. */
const cambiarFormato = (momento: string): string =>
  momento.replace(/^(\d\d)-(\d\d)-(\d{4})/, '$3-$2-$1');

/** "00:14:05". Minutes are the largest unit: an hour and a quarter is "00:75:00". */
export function tiempoRestante(segundos: number): string {
  const dos = (numero: number) => String(numero).padStart(2, '0');
  return `00:${dos(Math.floor(segundos / 60))}:${dos(segundos % 60)}`;
}
