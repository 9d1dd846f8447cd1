import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { Producto } from '../cliente/producto.service';
import { ids } from '../cuerpo';
import type { CuentaOrigen } from '../transferencias/cuentas';

/** A way to hand the money over. */
export interface FormaPago {
  nombreFormaPago: string;
  /** "PSE" (another bank, online), "CAJA", "BALOTO" or "PROD_INTER" (an own account). */
  canalRecaudo: string;
}

/** Who hands the money over. A payment files this record as it is, so its order counts. */
export interface Pagador {
  identificationType?: number | string;
  identification?: number | string;
  primerNombre?: string;
  segundoNombre?: string | null;
  primerApellido?: string;
  segundoApellido?: string | null;
  email?: string;
  telefono?: number | string;
  canalRecaudo: string;
}

/** A product with the amount that the member has given it. */
export interface ProductoConValor extends Producto {
  valor: number;
}

/** A payment or a deposit, as it stood on the screen at the press. */
export interface OrdenPago {
  productos: ProductoConValor[];
  total: number;
  pagador: Pagador;
  /** The own account that pays, if one does. */
  cuenta?: CuentaOrigen;
}

/** One product of a payment slip. */
export interface LineaPago {
  tipoEntidad?: string;
  producto?: number | string;
  numeroOperacion?: string;
  montoAPagar?: Monto;
  saldoPendiente?: Monto;
  descripcion?: string;
  /** Told by the back end of a slip that it keeps. */
  montoPagado?: Monto;
}

/** A slip that the back end has registered. */
export interface Confeccion {
  nroReferencia?: number | string;
  /** These two, one after the other, are the address at which a PSE slip is paid. */
  url?: string;
  token?: string;
}

export type RespuestaConfeccion = Respuesta<Confeccion>;

export const lineaDePago = (producto: ProductoConValor): LineaPago => ({
  tipoEntidad: producto.tipoLinea,
  producto: producto.codigoProducto,
  numeroOperacion: producto.numeroProducto,
  montoAPagar: producto.valor,
  saldoPendiente: producto.valorPendiente,
  descripcion: `${producto.nombreLinea ?? ''} - ${producto.numeroProducto ?? ''}`,
});

/** The payment slip, which is the same record for a payment and for a deposit. */
export const armarConfeccion = (
  usuario: Usuario,
  { total, pagador, cuenta }: OrdenPago,
  detalle: LineaPago[],
) => ({
  ...ids(usuario),
  tipoIdentificacionPagador: pagador.identificationType,
  identificacionPagador: pagador.identification,
  email: pagador.email,
  telefono: pagador.telefono,
  primerNombre: pagador.primerNombre,
  segundoNombre: pagador.segundoNombre,
  primerApellido: pagador.primerApellido,
  segundoApellido: pagador.segundoApellido,
  canalRecaudo: pagador.canalRecaudo,
  canalServicio: usuario.origenOperacion,
  formaPago: pagador.canalRecaudo,
  montoAPagar: total,
  descripcion: 'Registro Pago',
  tipo: 'C',
  detalle,
  nroRefExterna: cuenta ? `${cuenta.tipoLinea}-${cuenta.numeroProducto}` : null,
});
