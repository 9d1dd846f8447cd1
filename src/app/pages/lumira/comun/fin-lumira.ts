import type { Criterio, Veredicto } from '@app/commons/ordenes/veredicto';
import {
  errorDeTransporte,
  errorLumira,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { niegaPorFuera, tieneEstado } from '@app/services/lumira/respuesta-lumira';

/** The partner does not refuse as the cooperative does, so each order says how. */
export type CriterioLumira<Prueba> = Required<
  Pick<Criterio<Prueba, RespuestaLumira>, 'prueba' | 'rechaza'>
>;

export type FinLumira<Prueba = unknown> = Veredicto<Prueba, RespuestaLumira>;

/** An order that was accepted has been carried out, however little its answer says. */
export const porCodigoExterno: CriterioLumira<Partial<RespuestaLumira>> = {
  prueba: (respuesta) => tieneEstado(respuesta, '200') && respuesta,
  rechaza: niegaPorFuera,
};

interface Palabras {
  rechazada: (respuesta: Partial<RespuestaLumira>) => MensajeLumira;
  /** Left out by an order that can be repeated without harm, which then tells a plain error. */
  desconocida?: MensajeLumira;
  /** The error of transport when left out. */
  fallida?: MensajeLumira;
}

/** What a member is told of an order that nothing proves to have been carried out. */
export function sinPrueba(
  fin: Exclude<FinLumira, { tipo: 'hecha' }>,
  { rechazada, desconocida, fallida = errorDeTransporte }: Palabras,
): MensajeLumira {
  switch (fin.tipo) {
    case 'rechazada':
      return rechazada(fin.respuesta);
    case 'fallida':
      return fallida;
    case 'desconocida':
      return desconocida ?? (fin.falla ? fallida : errorLumira());
  }
}

/**
 * Neither made nor failed: nobody knows "si tu transferencia se realizó". It leads to the wallet's home,
 * which shows the balance anew.
 */
export const ordenEnDuda = (duda: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `No pudimos confirmar ${duda}. Antes de intentarlo de nuevo, revisa tu saldo y tus Movimientos.`,
  Redireccionar: '/lumira',
});
