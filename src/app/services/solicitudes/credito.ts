import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Producto } from '../cliente/producto.service';
import type { Periodicidad, ProductoOfrecido } from './solicitudes.service';

export type Id = number | string;

/** A quota that is drawn on again and again: it has a payment day, and no instalments to choose. */
export const esCupoRotativo = (credito?: { tipoCredito?: string }): boolean =>
  credito?.tipoCredito === 'R';

export interface ProductoCredito extends ProductoOfrecido {
  /** Decides what the money may be used for. */
  tipoPrestamo?: string;
  tipoCredito?: string;
  tipoComportamiento?: string;
  montoMinimo: number;
  montoMaximo: number;
  /** Both in days. */
  plazoMinimo: number;
  plazoMaximo: number;
}

export interface PeriodicidadCredito extends Periodicidad {
  admPeriodicidadId: Id;
  /** The length of one period: months when `tipoPeriodo` is "M", days otherwise. */
  periodos: number;
  nombreSustantivo?: string | null;
}

export interface DestinoCredito {
  prdCodDescId: Id;
  description: string;
}

export interface DiaPago {
  cpoPeriodicidadId: Id;
  diaPago: number | string;
  diaCorte: number | string;
}

/** What the back end is asked to simulate. */
export interface PedidoSimulacion {
  /** "DD/MM/YYYY". */
  fechaDesembolso: string;
  prdProductoId: Id;
  tipoCredito?: string;
  monto: number;
  admPeriodicidadId: Id;
  plazo?: number;
  /** Of an offer; otherwise the back end sets it. */
  tasa?: number;
  formaPago?: string;
  destinoCreditoId: Id;
  genPlanPagos: 'Y' | 'N';
  cpoPeriodicidadId?: Id;
}

export interface CuotaPlan {
  numeroCuota: number;
  fechaVencimientoCuota: string;
  capitalBase: Monto;
  interesCorrienteBase: Monto;
  montoTotalCobrosAdicionales: Monto;
  capitalProyectado: Monto;
  montoTotalpago: Monto;
}

export interface Simulacion {
  valorCuota?: Monto;
  /** Effective, for a year. */
  tasaTotal?: number;
  plazo?: number;
  planCuotasList?: CuotaPlan[] | null;
  msgError?: string | null;
}

/** A credit that has been approved before the member asked for it. */
export interface Oferta {
  nombreProducto: string;
  montoAprobado: number;
  montoMinimo: number;
  /** The count of instalments, where `plazo` does not tell it. */
  cuota?: number;
  plazo?: number;
  prdProductoId: Id;
  tipoCredito?: string;
  destinoCreditoId: Id;
  formaPago?: string;
  admPeriodicidadId: Id;
  tasa: number;
  descripcionPeriodicidad: string;
  descripcionDestinoCredito: string;
  codigoProducto?: Id;
}

export interface DocumentoRequerido {
  admDocumentoNombre: string;
  obligatorio?: string;
}

/** A file in the folder of an application. */
export interface ArchivoGuardado {
  name: string;
  complementoRuta?: string;
}

/** The back end stores a file by this name. */
export const sinExtension = (nombre: string): string => nombre.replace(/\.[^.]*$/, '');

export interface CanalDesembolso {
  canalDesembolso: string;
  nombre: string;
}

/** One of the member's accounts that can receive the money. */
export interface CuentaAbono {
  numeroProducto: string;
  descripcion?: string;
  numeroCuentaDest?: string;
  identificacion?: string;
  tipoIdentificacion?: Id;
}

export type RespuestaId = Respuesta & {
  ibktrnSolicitudCreditoVO?: { ibktrnSolicitudCreditoId?: Id } | null;
};

interface Simulado {
  monto: number;
  /** "DD/MM/YYYY", the day of the simulation. */
  fechaDesembolso: string;
  valorCuota?: Monto;
  destinoCreditoId: Id;
  /** Of a revolving quota. */
  cpoPeriodicidad?: DiaPago;
}

export interface NumeroSolicitud {
  ibktrnSolicitudCreditoId: Id;
  /** The folder in which the back end keeps its documents. */
  complementoRuta: string;
}

/** What the pages of an application hand on to each other. It has no number until the back end gives one. */
export interface DatosCredito extends Simulado, Partial<NumeroSolicitud> {
  producto: ProductoCredito;
  periocidad: PeriodicidadCredito;
  formaPago?: { valor?: string };
  /** What is left of `monto` once the chosen loans are paid off. */
  desembolso: number;
  plazo?: number;
  tasaTotal?: number;
  creditosCancelarList?: Producto[];
}

/** The same of a pre-approved credit. */
export interface DatosPreaprobado extends Simulado {
  montoCredito: number;
  tasa?: number;
  prdProductoId: Id;
  cuotas?: number;
  formaPago?: string;
  periodicidadId: Id;
  tipoCredito?: string;
  nombreProducto: string;
  codigoProducto?: Id;
  /** Who offers the credit. */
  entidadId?: string;
}
