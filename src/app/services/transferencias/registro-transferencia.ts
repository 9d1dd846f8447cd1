/*
 * Builds the record that the service sends to save a transfer to an own, an enrolled or another
 * member's account. One mapper for each kind of receiving account brings it to a common shape, and
 * `registroTransferencia` joins that shape with the sending account, the amount, the member's ids
 * and the current time. The caller picks the mapper that fits its destination and adds
 * `origenOperacion` to the result. Nothing is validated here and no state is kept.
 */
import { fechaDax, fechaHoraDax } from '@app/commons/fecha';
import type { Usuario } from '@app/models/usuario';
import { ids } from '../cuerpo';
import type { CuentaOrigen, CuentaPropia, ProductoDeSocio } from './cuentas';
import type { CuentaInscrita } from './ibktrninscuentas.service';

/** A transfer as the member confirms it. */
export interface OrdenTransferencia<Destino> {
  origen: CuentaOrigen;
  destino: Destino;
  /** Plain decimal text: "1500000.50". */
  monto: string;
}

/** What the record of a transfer tells of the account that receives the money. */
interface DestinoTransferencia {
  bancoIdDest?: number | string;
  cuentaDestinoId?: number | string;
  /** What the history calls the account. */
  cuentaDestinoIdR?: string;
  identificacionDest?: string;
  nombreTitularDest?: string;
  /**
   * The one field that each mapper must fill; the others may be missing, depending on the kind of
   * account.
   */
  productoDest: string;
  tipo?: string;
  tipoCuentaDest?: string;
  tipoIdentificacionDest?: number | string;
  tipoProductoDest?: string;
  tipoR?: string;
}

/**
 * Sets no bank, holder name or account type, so those three are undefined in the record.
 */
export const destinoPropio = (cuenta: CuentaPropia): DestinoTransferencia => ({
  cuentaDestinoId: cuenta.id,
  cuentaDestinoIdR: cuenta.descripcion,
  identificacionDest: cuenta.identificacion,
  productoDest: cuenta.numeroProducto,
  tipo: cuenta.tipo,
  tipoIdentificacionDest: cuenta.tipoIdentificacion,
  tipoProductoDest: cuenta.tipoLinea,
  tipoR: 'Propio',
});

/**
 * Here `tipo` and `tipoR` both come from the enrolled account, while `destinoDeSocio` fixes both.
 */
export const destinoInscrito = (cuenta: CuentaInscrita): DestinoTransferencia => ({
  bancoIdDest: cuenta.bancoIdDest,
  cuentaDestinoId: cuenta.ibktrnInsCuentasId,
  cuentaDestinoIdR: cuenta.numCuentaDestAlias,
  identificacionDest: cuenta.identificacionDest,
  nombreTitularDest: cuenta.nombreTitular,
  productoDest: cuenta.numeroCuentaDest,
  tipo: cuenta.tipo,
  tipoCuentaDest: cuenta.tipoCuentaDest,
  tipoIdentificacionDest: cuenta.tipoIdentificacionDest,
  tipoProductoDest: cuenta.tipoProductoDest,
  tipoR: cuenta.tipoR,
});

/**
 * The full name serves twice, as the holder and as what the history calls the account.
 */
export const destinoDeSocio = (producto: ProductoDeSocio): DestinoTransferencia => ({
  bancoIdDest: producto.bancoIdDest,
  cuentaDestinoId: producto.prdProductoId,
  cuentaDestinoIdR: producto.nombreCompleto,
  identificacionDest: producto.identificacion,
  nombreTitularDest: producto.nombreCompleto,
  productoDest: producto.numeroProducto,
  tipo: 'E',
  tipoCuentaDest: producto.tipoCuentaDest,
  tipoIdentificacionDest: producto.tipoIdentificacion,
  tipoProductoDest: producto.tipoLinea,
  tipoR: 'Entidad',
});

/** What the back end makes a transfer from, dated now. The channel is still to follow, as its end. */
export function registroTransferencia(
  usuario: Usuario,
  { origen, monto }: Pick<OrdenTransferencia<unknown>, 'origen' | 'monto'>,
  destino: DestinoTransferencia,
) {
  // Read once so that both date fields tell of the same instant. With two reads, a transfer at
  // 23:59:59.999 could get one day in the first field and the next day in the second.
  const ahora = new Date();
  return {
    ...ids(usuario),
    bancoIdDest: destino.bancoIdDest,
    cuentaDestinoId: destino.cuentaDestinoId,
    cuentaDestinoIdR: destino.cuentaDestinoIdR,
    cuentaOrigenId: origen.id,
    cuentaOrigenIdR: origen.descripcion,
    fechaTransferencia: fechaHoraDax(ahora),
    fechaTransferenciaDate: fechaDax(ahora),
    identificacion: origen.identificacion,
    identificacionDest: destino.identificacionDest,
    isactive: 'Y',
    montoTransferir: monto,
    nombreTitularDest: destino.nombreTitularDest,
    productoDest: destino.productoDest,
    productoOrigen: origen.numeroProducto,
    tipo: destino.tipo,
    tipoCuentaDest: destino.tipoCuentaDest,
    tipoIdentificacion: origen.tipoIdentificacion,
    tipoIdentificacionDest: destino.tipoIdentificacionDest,
    tipoProductoDest: destino.tipoProductoDest,
    tipoProductoOrigen: origen.tipoLinea,
    tipoR: destino.tipoR,
  };
}
