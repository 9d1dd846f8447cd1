import type { Monto } from '@app/commons/dinero/mostrar-monto';

/** Pages hand it on whole. */
export interface TarjetaCredito {
  tarjetaId: number | string;
  nombreProducto?: string;
  numeroTarjeta?: string;
  /** The state as a member reads it. */
  estadoSolicitud?: string;
  /** "P" while the card waits for its activation. */
  estado?: string;
  /** False until the card has a PIN. */
  snClave?: boolean;
}

export interface MovimientoTarjeta {
  fecMovimiento?: number | string;
  descripcionMvto?: string;
  nroAutorizacion?: string;
  tipoTransaccion?: string;
  montoMvto?: Monto;
  saldo?: Monto;
  cuotasPendientes?: number | string;
  plazo?: number | string;
  estadoMvto?: string;
}

/** The first and the last day, each as "2026-12-31". */
export interface Periodo {
  fechaIni: string;
  fechaFin: string;
}

export interface CuentaDeAvance {
  descripcion?: string;
  numeroProducto: string;
}

export interface Avance {
  /** Plain decimal text. */
  monto: string;
  cuotas: number;
  /** The card's expiry, year first: "2703" is March 2027. */
  vencimiento: string;
  codigoSeguridad: string;
  destino: CuentaDeAvance;
  observaciones: string;
}

/** As typed. The current PIN is asked only where it is changed by who knows it. */
export interface Claves {
  nueva: string;
  actual?: string;
}

/** The transaction's number and the approval's. */
export interface NumerosDeOperacion {
  param1?: number | string;
  param2?: number | string;
}

export interface MovimientoDax {
  fechaMovimiento?: string;
  descripcion?: string;
  valor?: Monto;
  /** "-" is a charge, "+" a payment. */
  tipoMovimiento?: string;
  plazo?: number | string;
  cuotasFacturadas?: number | string;
  valorCuota?: Monto;
  numeroOperacion: number | string;
  prmPagoId?: number | string;
}

export interface DetallePago {
  fechaPago?: string;
  numeroPago?: number | string;
  capital?: Monto;
  interesCorriente?: Monto;
  interesMora?: Monto;
  cuotaManejo?: Monto;
  montoCobranza?: Monto;
  montoPagoTotal?: Monto;
}
