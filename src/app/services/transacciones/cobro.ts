import { fechaHoraDax } from '@app/commons/fecha';
import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';

type Id = number | string;

/**
 * The record of one sale. The merchant's phone makes it, the buyer's pays it, and either may call it
 * off. Pages hand it on whole, with members that they do not read.
 */
export interface Cobro {
  /** Its key. */
  ibktrnTransfLumiraId: Id;
  adClientId?: Id;
  adOrgId?: Id;
  createdby?: Id;
  updatedby?: Id;

  /** The buyer; null while a QR code waits for anybody to scan it. */
  identificacion?: string | null;
  /** The product number that was charged, or "0" for a QR code. */
  celular?: string;
  /** The account that pays, once the buyer has chosen it. */
  productoOrigen?: string | null;
  cuentaOrigenIdR?: string | null;

  /** The merchant, and the account that is paid. */
  nombreTitularDest?: string;
  identificacionDest?: string;
  tipoIdentificacionDest?: Id;
  identComercio?: string;
  tipoIdentComercio?: Id;
  productoDest?: string;
  tipoProductoDest?: string;
  cuentaDestinoId?: Id;
  cuentaDestinoIdR?: string;
  tipo?: string;
  tipoR?: string;
  ibktrnDatafonoId?: Id;
  cBpartnerId?: Id;
  cBpartnerLocationId?: Id;
  nitConvenio?: string;

  fechaTransferencia?: number | string;
  montoTransferir?: number | string;
  tipoOperacion?: string;
  origenOperacion?: string;
  estadoLumira?: string;
  estado?: string;
  estadoR?: string;
  /** Of the debit to the buyer and of the credit to the merchant, once it is paid. */
  numOpOrigen?: Id;
  numOpDestino?: Id;
}

type EstadoCobro = 'pendiente' | 'pagado' | 'rechazado';

const estados: Record<string, EstadoCobro> = { C: 'pendiente', E: 'pagado', R: 'rechazado' };

/** Only the first letter counts: some answers spell the state out. */
export const estadoDe = ({ estado }: Cobro): EstadoCobro | undefined =>
  estados[String(estado).charAt(0)];

/** How a charge begins that a phone writes anew. */
export const cabeza = (usuario: Usuario, cobro: Cobro, ahora: string) => ({
  ibktrnTransfLumiraId: cobro.ibktrnTransfLumiraId,
  ...ids(usuario),
  isactive: 'Y',
  created: ahora,
  createdby: cobro.createdby,
  updated: ahora,
  updatedby: cobro.updatedby,
});

/** Where and how the sale was made, which stays as it is. */
export const datosDeVenta = (cobro: Cobro) => ({
  tipoOperacion: cobro.tipoOperacion,
  celular: cobro.celular,
  estadoLumira: cobro.estadoLumira,
  ibktrnDatafonoId: cobro.ibktrnDatafonoId,
  cBpartnerId: cobro.cBpartnerId,
  cBpartnerLocationId: cobro.cBpartnerLocationId,
  nitConvenio: cobro.nitConvenio,
});

/** The charge as either side writes it to call it off. */
export function cobroRechazado(usuario: Usuario, cobro: Cobro, origenOperacion?: string) {
  const ahora = fechaHoraDax(new Date());
  return {
    ...cabeza(usuario, cobro, ahora),
    identificacion: cobro.identificacion,
    identificacionDest: cobro.identificacionDest,
    nombreTitularDest: cobro.nombreTitularDest,
    tipoIdentificacionDest: cobro.tipoIdentificacionDest,
    tipoProductoDest: cobro.tipoProductoDest,
    cuentaDestinoId: cobro.cuentaDestinoId,
    cuentaDestinoIdR: cobro.cuentaDestinoIdR,
    productoDest: cobro.productoDest,
    tipo: cobro.tipo,
    tipoR: cobro.tipoR,
    fechaTransferencia: ahora,
    montoTransferir: cobro.montoTransferir,
    estado: 'R',
    estadoR: 'Rechazado',
    ...datosDeVenta(cobro),
    origenOperacion,
  };
}
