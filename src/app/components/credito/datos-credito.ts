import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Lectura } from '@app/commons/respuestas/lectura';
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

/** What the pages of an application hand on to each other. */
export interface DatosCredito extends Simulado {
  producto: ProductoCredito;
  periocidad: PeriodicidadCredito;
  formaPago?: { valor?: string };
  /** What is left of `monto` once the chosen loans are paid off. */
  desembolso: number;
  plazo?: number;
  tasaTotal?: number;
  /** These two are absent when the back end gave no number. */
  ibktrnSolicitudCreditoId?: Id;
  complementoRuta?: string;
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

export const leerId = (lectura: Lectura<RespuestaId | null>): Id | undefined =>
  lectura.ok && lectura.valor?.resultado === 'OK'
    ? lectura.valor.ibktrnSolicitudCreditoVO?.ibktrnSolicitudCreditoId
    : undefined;

/** The folder in which the back end keeps the documents of an application. */
export const carpetaDe = (id: Id = ''): string => `Sol_Cre_${id}`;
