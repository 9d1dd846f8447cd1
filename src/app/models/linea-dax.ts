import type { Monto } from '@app/commons/dinero/mostrar-monto';

/** A credit line of the cooperative's own card brand. */
export interface LineaDax {
  nombreLinea?: string;
  numeroProducto: string;
  tipoLinea: string;
  valorAprobado?: Monto;
  valorUtilizado?: Monto;
  valorDisponible?: Monto;
  /** The minimum payment. */
  valorMora?: Monto;
  /** All that is owed. */
  saldo?: Monto;
  diasMora?: number | string;
  /** The most instalments over which a charge may be spread. */
  plazo?: number | string;
  fechaProxPago?: string;
  /** The cut-off date. */
  fechaProxGen?: string;
}
