/*
 * Lists what a member can pay and how, registers and files the payment, and reads back the
 * history. A payment is described by one OrdenPago, from which both the slip and the back office's
 * record are built. Most calls go through the private `enviar`, which wraps the data in `objetoVO`
 * with the member's ids; the balance check needs a body of another shape, and the filing goes
 * through WflprocesoService. The caller runs the steps in order, since a filing needs a type that
 * `wflTipoProceso` has listed.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import type { TipoIdentificacion } from '../cliente/adidentificationtype.service';
import type { Producto } from '../cliente/producto.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import type { Texto } from '../commons/commons.service';
import { ids } from '../cuerpo';
import { registroComun, WflprocesoService } from '../solicitudes/wflproceso.service';
import {
  armarConfeccion,
  lineaDePago,
  type FormaPago,
  type LineaPago,
  type OrdenPago,
  type RespuestaConfeccion,
} from './confeccion-pago';

/**
 * Both fields end up in the filing: the id says which process it is, and the description becomes
 * its `nota`.
 */
export interface TipoProceso {
  wflTipoProcesoId: number;
  descripcion?: string;
}

export interface EstadoPago {
  name: string;
  value?: string;
}

/** A payment slip in the member's history. */
export interface PagoRegistrado {
  /**
   * The key by which `consultarConfeccionPagoDetalle` asks for the lines of this slip.
   */
  pgoConfeccionPagoId: number | string;
  nroReferencia?: number | string;
  /** ISO or milliseconds. */
  fechaPago?: number | string | null;
  tipoDesc?: string;
  /** The code of the channel. */
  formaPago?: string;
  formaPagoDesc?: string;
  montoAPagar?: Monto;
  montoPagado?: Monto;
  saldoPendiente?: Monto;
  estadoDesc?: string;
  pagador?: {
    tipoIdentificacion?: number | string;
    identificacion?: string;
    primerNombre?: string;
    segundoNombre?: string | null;
    primerApellido?: string;
    segundoApellido?: string | null;
    correo?: string;
    telefono?: string;
  };

  // What PSE has told of a slip that is paid through it.
  estadoProveedor?: string;
  /**
   * These fields are optional, as they concern slips paid through PSE.
   */
  codigoProveedor?: string;
  nombreProveedor?: string;
  codigoTransaccion?: string;
  fecha?: string;
  mensajeProveedor?: string;
}

/**
 * The list has a field of its own beside those of Respuesta. It may be null or absent, so a reader
 * must treat both as an empty history.
 */
export interface RespuestaHistorial extends Respuesta {
  ConfeccionPagoRtaList?: PagoRegistrado[] | null;
}

/** The dates are "2026-12-31 23:59:59"; without a state, slips in any state are listed. */
interface BusquedaPagos {
  fechaDesde: string;
  fechaHasta: string;
  /**
   * When absent it is still set in the query as undefined, a key that JSON text leaves out.
   */
  estado?: string;
}

/** Pays what is pending on the member's own products, and lists past payments and deposits. */
@Injectable({ providedIn: 'root' })
export class PagosService {
  private readonly directa = inject(OperacionDirecta);
  private readonly procesos = inject(WflprocesoService);

  /** The products on which something is pending. */
  listarProductos(usuario: Usuario): Observable<Respuesta<unknown, Producto>> {
    return this.enviar('producto/listar-productos-service', usuario, {
      tipoIdentificacion: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      // One blank asks for every line.
      tipoLinea: ' ',
      proceso: 'PAGOS',
      origen: 'ORVT',
    });
  }

  formaPagoServices(usuario: Usuario): Observable<Respuesta<unknown, FormaPago>> {
    // Every payment asks with the same amount.
    const consulta = { montoRecaudo: 208546, proceso: 'PAGO' };
    return this.enviar('ibktrnpagoelec/listarFormasPago-service', usuario, consulta);
  }

  /**
   * Gives no data of its own, so `objetoVO` holds the member's ids and nothing else.
   */
  documentoTipo(usuario: Usuario): Observable<Respuesta<unknown, TipoIdentificacion>> {
    return this.enviar('adidentificationtype/listar-service', usuario);
  }

  /** Whether an own account can pay this much. */
  consultarSaldoDisponible(
    usuario: Usuario,
    montoGiro: number,
    numeroProducto: string,
  ): Observable<Respuesta> {
    // The data travels as `sedpeComisionesDTO` and not as `objetoVO`, which is why this call goes
    // to `directa` itself and not through `enviar`.
    const sedpeComisionesDTO = {
      userId: usuario.userId,
      ...ids(usuario),
      canalServicio: usuario.origenOperacion,
      identificacionOrde: usuario.identificacion,
      tipoIdentifOrdenane: usuario.tipoIdentificacion,
      tipoTransaccion: 'TR',
      montoGiro,
      numeroProducto,
    };
    const cuerpo = { tipoOperacion: '5', sedpeComisionesDTO, usuario };
    return this.directa.enviar('cli-sedpe/op-sedpe-service', cuerpo, { usuario });
  }

  /**
   * Its entries are what `wflProceso` takes as its last argument.
   */
  wflTipoProceso(usuario: Usuario): Observable<Respuesta<unknown, TipoProceso>> {
    return this.enviar('wfltipoproceso/listar-service', usuario);
  }

  /** Files the payment for the back office. */
  wflProceso(
    usuario: Usuario,
    { productos, total, pagador }: OrdenPago,
    { wflTipoProcesoId, descripcion }: TipoProceso,
  ): Observable<Respuesta> {
    // The content keeps one line per product and the payer's record unchanged. The amount is the
    // order's `total`, which isn't added up here: products of 20000 and 30000 give two lines, and
    // the caller must have set 50000.
    const objetoVO = registroComun(usuario, {
      contenido: { productos: productos.map(lineaDePago), depositanteData: pagador },
      wflTipoProcesoId,
      monto: total,
      nota: descripcion,
    });
    return this.procesos.radicar({ objetoVO, usuario });
  }

  /**
   * Registers the slip; the answer may hold the `url` and `token` with which a PSE slip is paid.
   */
  confeccionPago(usuario: Usuario, orden: OrdenPago): Observable<RespuestaConfeccion> {
    // `armarConfeccion` doesn't read the order's products, so the lines are made here, by the same
    // function as in `wflProceso`; both records thus describe a product alike. An own account of
    // line "AH" and number "4010" becomes the external reference "AH-4010", and no account gives
    // null.
    const confeccion = armarConfeccion(usuario, orden, orden.productos.map(lineaDePago));
    return this.enviar('pagos/registrar-confeccion-pago', usuario, confeccion);
  }

  /** What a member is told after a payment. */
  pago(usuario: Usuario, llave: string): Observable<Respuesta<unknown, Texto>> {
    // The screen is fixed, and `llave` picks the text within it.
    const texto = { pantalla: '/pagos', llave };
    return this.enviar('admtextodet/listarAdmTextoDetPublico-service', usuario, texto);
  }

  listarEstados(usuario: Usuario): Observable<Respuesta<unknown, EstadoPago>> {
    return this.enviar('adreflist/listar-service', usuario, { adReferenceId: 102299 });
  }

  listarHistorialPagosConsignaciones(
    usuario: Usuario,
    { fechaDesde, fechaHasta, estado }: BusquedaPagos,
  ): Observable<RespuestaHistorial> {
    return this.enviar('pagos/consultar-confeccion-pagos', usuario, {
      tipoIdentificacion: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      fechaDesde,
      fechaHasta,
      canalServicio: usuario.origenOperacion,
      estado,
    });
  }

  /**
   * Takes a whole entry of the history but reads just its id. The lines may come as null.
   */
  consultarConfeccionPagoDetalle(
    usuario: Usuario,
    { pgoConfeccionPagoId }: PagoRegistrado,
  ): Observable<Respuesta<{ detalle?: LineaPago[] | null }>> {
    const consulta = { canalServicio: usuario.origenOperacion, pgoConfeccionPagoId };
    return this.enviar('pagos/consultar-confeccion-pago-detalle', usuario, consulta);
  }

  /**
   * Wraps the data for the back end, with the member beside it in the body and again in the
   * options. The answer's type is the caller's word and isn't checked when it arrives.
   */
  private enviar<T>(ruta: string, usuario: Usuario, datos: object = {}): Observable<T> {
    // `datos` is spread last, so a key that it shares with the ids wins. The slip already holds
    // the same ids, which makes the overlap harmless there.
    const objetoVO = { ...ids(usuario), ...datos };
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario });
  }
}
