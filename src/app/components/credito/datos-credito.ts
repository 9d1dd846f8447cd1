import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK } from '@app/commons/respuestas/respuesta';
import type { Producto } from '@app/services/cliente/producto.service';
import type {
  DiaPago,
  Id,
  PeriodicidadCredito,
  ProductoCredito,
  RespuestaId,
} from '@app/services/solicitudes/credito';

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

/** The name of an application's folder. */
export const carpetaDe = (id: Id = ''): string => `Sol_Cre_${id}`;

export function leerNumero(lectura: Lectura<RespuestaId | null>): NumeroSolicitud | undefined {
  const respuesta = (lectura.ok && lectura.valor) || {};
  const id = diceOK(respuesta) && respuesta.ibktrnSolicitudCreditoVO?.ibktrnSolicitudCreditoId;
  return id ? { ibktrnSolicitudCreditoId: id, complementoRuta: carpetaDe(id) } : undefined;
}
