import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { Monto } from '../../../../commons/dinero/mostrar-monto';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { leerParametro } from '../../../../commons/navegacion/leer-parametro';
import { errorHacia } from '../../../../commons/ordenes/mensajes';
import type { Lectura } from '../../../../commons/respuestas/lectura';
import type { Producto } from '../../../../services/cliente/producto.service';
import type {
  DiaPago,
  Id,
  PeriodicidadCredito,
  ProductoCredito,
  RespuestaId,
} from '../../../../services/solicitudes/credito';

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

export const creditoRecibido = (parametro: 'dataCredito' | 'datosPage') =>
  recibir<DatosCredito>(
    parametro,
    ['monto', 'desembolso', 'producto', 'periocidad'],
    'solicitudes',
  );

export const preaprobadoRecibido = () =>
  recibir<DatosPreaprobado>('dataCredito', ['monto'], 'home');

function recibir<Datos>(
  parametro: string,
  indispensables: (keyof Datos)[],
  salida: string,
): Datos | undefined {
  const datos = leerParametro<Datos>(inject(ActivatedRoute).snapshot.queryParamMap.get(parametro));
  if (datos && indispensables.every((miembro) => datos[miembro])) return datos;
  const Mensaje = 'No encontramos los datos de tu crédito. Inicia de nuevo la solicitud.';
  inject(MensajeService).mostrarMensaje(errorHacia(salida, { Mensaje }));
  return undefined;
}
