import type { Respuesta } from '../respuestas/respuesta';

/** What an operation costs. Amounts are plain decimal numbers. */
export interface Comision {
  /** The tariff that was applied. */
  codigoTarifa?: number | string;
  montoComision: number | string;
  /** Taxes and other charges. */
  montoIva: number | string;
  montoTotalGiro: number | string;
}

export interface RespuestaComision extends Respuesta {
  sedpeComisionesDTO?: Comision | null;
}
