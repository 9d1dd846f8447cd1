/*
 * Builds the requests for a member's credit cards and for the movements of a branded credit line.
 * Public methods shape the `objetoVO` and pass it to one of two private senders: `deTarjeta` for
 * cards, `deLinea` for lines. The senders differ in the order of the body's halves, and both mark
 * the request as reserved. The three PIN operations share one more step, `ponerClave`, which
 * encodes the PINs first. No state is kept between calls.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { RangoConsulta } from '@app/commons/fecha';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { LineaDax } from '@app/models/linea-dax';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../../../clientes/operacion-directa.service';
import { ids } from '../../../cuerpo';
import type {
  Avance,
  Claves,
  CuentaDeAvance,
  DetallePago,
  MovimientoDax,
  MovimientoTarjeta,
  NumerosDeOperacion,
  Periodo,
  TarjetaCredito,
} from './registros';

/**
 * What an operation that acts on a card answers: the two numbers, both optional, so a caller must
 * cope with their absence.
 */
type Operacion = Observable<Respuesta<NumerosDeOperacion>>;

/** The member's credit cards, and what moves on a branded credit line. */
@Injectable({ providedIn: 'root' })
export class TarjetasCreditoService {
  private readonly directa = inject(OperacionDirecta);

  listarTarjetasCredito(usuario: Usuario): Observable<Respuesta<unknown, TarjetaCredito>> {
    return this.deTarjeta('tarjetacredito/listar-service', usuario, titular(usuario));
  }

  movimientosTarjetaCredito(
    usuario: Usuario,
    { tarjetaId }: TarjetaCredito,
    { fechaIni, fechaFin }: Periodo,
  ): Observable<Respuesta<unknown, MovimientoTarjeta>> {
    // Has no ids of the member, who is known here by `usuario` alone. Both dates are passed on as
    // they come, in the form "2026-12-31".
    const objetoVO = { canalServicio: usuario.origenOperacion, fechaIni, fechaFin, tarjetaId };
    return this.deTarjeta('tarjetacredito/consultaMovimientoTarjeta-service', usuario, objetoVO);
  }

  /**
   * Unlike the other listings, this one is typed as a bare array, with no `Respuesta` around it.
   * It doesn't use `titular`, because it sends `userId` and no `canalServicio`.
   */
  getListaCuentasDestinoTipoAv(usuario: Usuario): Observable<CuentaDeAvance[]> {
    const { userId, tipoIdentificacion, identificacion } = usuario;
    return this.deTarjeta('transferencia/listar-cuentasdp-service-tipo', usuario, {
      ...ids(usuario),
      userId,
      tipoIdentificacion,
      identificacion,
      tipoProductoOrigen: 'AV',
    });
  }

  /**
   * Several members change name on the way: the expiry goes as `fechaFin`, so "2703" is sent
   * there, the security code as `token` and the instalments as `nrCuotas`.
   */
  avanceTarjetaCredito(usuario: Usuario, { tarjetaId }: TarjetaCredito, avance: Avance): Operacion {
    return this.deTarjeta('tarjetacredito/avanceTarjeta-service', usuario, {
      ...titular(usuario),
      tarjetaId,
      fechaFin: avance.vencimiento,
      nrCuotas: avance.cuotas,
      token: avance.codigoSeguridad,
      observaciones: avance.observaciones,
      // The whole record, despite the name.
      numeroProductoDestino: avance.destino,
      // The back end's team has yet to confirm this member's name and form.
      monto: avance.monto,
    });
  }

  activarTarjetaCredito(usuario: Usuario, { tarjetaId }: TarjetaCredito): Operacion {
    return this.deTarjeta('tarjetacredito/activar-service', usuario, {
      ...titular(usuario),
      tarjetaId,
    });
  }

  /**
   * Sends the same body as the activation, so the route alone decides which of the two happens.
   */
  bloquearTarjetaCredito(usuario: Usuario, { tarjetaId }: TarjetaCredito): Operacion {
    return this.deTarjeta('tarjetacredito/bloquear-service', usuario, {
      ...titular(usuario),
      tarjetaId,
    });
  }

  /**
   * This and the two methods below differ in the route and nothing else. None checks whether
   * `actual` is there, so the caller must give it where the current PIN is needed.
   */
  asignarClaveTarjetaCredito(usuario: Usuario, tarjeta: TarjetaCredito, claves: Claves): Operacion {
    return this.ponerClave('tarjetacredito/asignarClave-service', usuario, tarjeta, claves);
  }

  cambiarClaveTarjetaCredito(usuario: Usuario, tarjeta: TarjetaCredito, claves: Claves): Operacion {
    return this.ponerClave('tarjetacredito/cambiarClave-service', usuario, tarjeta, claves);
  }

  cambiarClaveOlvidoTarjetaCredito(
    usuario: Usuario,
    tarjeta: TarjetaCredito,
    claves: Claves,
  ): Operacion {
    return this.ponerClave('tarjetacredito/cambiarClaveOlvido-service', usuario, tarjeta, claves);
  }

  listarmoviminetosTrjCreditoDax(
    usuario: Usuario,
    linea: LineaDax,
    { fechaInicial, fechaFinal }: RangoConsulta,
  ): Observable<Respuesta<unknown, MovimientoDax>> {
    // The line is told by its product number and type together, both added by `producto`.
    const objetoVO = { ...producto(usuario, linea), fechaFinal, fechaInicial };
    return this.deLinea('tarjetacredito/listarMovimientosTrjDax-service', usuario, objetoVO);
  }

  /** Spreads one charge over the `plazo` that it is given with. */
  cambiarPlazoCuotasTrjCreditoDax(
    usuario: Usuario,
    linea: LineaDax,
    { plazo, numeroOperacion }: MovimientoDax,
  ): Observable<Respuesta<{ numeroOperacion?: number | string }>> {
    const objetoVO = { ...producto(usuario, linea), plazo, numeroOperacion };
    return this.deLinea('tarjetacredito/cambiarPlazoCuotas-service', usuario, objetoVO);
  }

  listarinfoPagosTrjCreditoDax(
    usuario: Usuario,
    { numeroOperacion, prmPagoId }: MovimientoDax,
  ): Observable<Respuesta<unknown, DetallePago>> {
    // The movement's `numeroOperacion` is sent as `numeroPago`. The line itself is not named, so
    // the two numbers of the movement must be enough to find the payment.
    const objetoVO = { ...ids(usuario), numeroPago: numeroOperacion, prmPagoId };
    return this.deLinea('tarjetacredito/listarInformacionPagosTarjeta-service', usuario, objetoVO);
  }

  /**
   * Common end of the three PIN operations. Without a current PIN, `claveTarjetaOld` stays
   * undefined and JSON leaves it out of the body. Base64 can be turned back into the PIN, so the
   * encoded form needs to be kept from the log as much as the typed one.
   */
  private ponerClave(
    ruta: string,
    usuario: Usuario,
    { tarjetaId }: TarjetaCredito,
    { nueva, actual }: Claves,
  ): Operacion {
    return this.deTarjeta(ruta, usuario, {
      ...ids(usuario),
      tipoIdentificacion: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      canalServicio: usuario.origenOperacion,
      tarjetaId,
      claveTarjeta: b64EncodeUnicode(nueva),
      claveTarjetaOld: actual && b64EncodeUnicode(actual),
    });
  }

  /** No body reaches the log: they carry PINs, security codes and expiry dates. */
  private deTarjeta<T>(ruta: string, usuario: Usuario, objetoVO: object): Observable<T> {
    // `T` is the caller's word for the answer's shape; nothing here checks it at run time.
    return this.directa.enviar(ruta, { objetoVO, usuario }, { usuario, reservada: true });
  }

  /** These operations want the two halves of the body the other way round. */
  private deLinea<T>(ruta: string, usuario: Usuario, objetoVO: object): Observable<T> {
    return this.directa.enviar(ruta, { usuario, objetoVO }, { usuario, reservada: true });
  }
}

/**
 * Who the member is and the channel used, for the card operations. Spread it first, as the callers
 * do, so that members written after it win if a name is ever repeated.
 */
const titular = (usuario: Usuario) => ({
  ...ids(usuario),
  canalServicio: usuario.origenOperacion,
  identificacion: usuario.identificacion,
  tipoIdentificacion: usuario.tipoIdentificacion,
});

/**
 * Renames the line's `tipoLinea` to `tipoLineaProducto`, the name under which both operations that
 * use it send the type.
 */
const producto = (usuario: Usuario, { numeroProducto, tipoLinea }: LineaDax) => ({
  ...ids(usuario),
  identificacion: usuario.identificacion,
  numeroProducto,
  tipoIdentificacion: usuario.tipoIdentificacion,
  tipoLineaProducto: tipoLinea,
});

/**
 * `btoa` throws on characters above 255, so the text is first turned into UTF-8 bytes and each
 * byte into one character: 'ñ' gives 195 and 177, and then 'w7E='. The bytes are spread as
 * arguments of one call, which suits short texts such as PINs but could overflow with very long
 * ones.
 */
const b64EncodeUnicode = (texto: string): string =>
  btoa(String.fromCharCode(...new TextEncoder().encode(texto)));
