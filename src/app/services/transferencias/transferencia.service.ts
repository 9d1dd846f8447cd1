import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids, type Documento } from '../cuerpo';
import type { Cobro } from '../transacciones/cobro';
import type { CuentaOrigen, CuentaPropia, ProductoDeSocio } from './cuentas';
import type { CuentaInscrita } from './ibktrninscuentas.service';
import {
  destinoDeSocio,
  destinoInscrito,
  destinoPropio,
  registroTransferencia,
  type OrdenTransferencia,
} from './registro-transferencia';

/** A transfer as the back end has taken it. */
export interface Transferencia {
  /** "R" and "P" tell that it was made, "E" that it was not. */
  estado?: string;
  /** The reference for the member. */
  numOpOrigen?: number | string;
  productoDest?: string;
  montoTransferir?: Monto;
  fechaTransferencia?: string;
}

/** A transfer in the member's history. */
export interface TransferenciaPasada {
  /** "31/12/2026 23:59:59", ISO or milliseconds. */
  fechaTransferencia?: number | string;
  cuentaOrigenIdR?: string;
  productoOrigen?: string;
  cuentaDestinoIdR?: string;
  productoDest?: string;
  montoTransferir?: Monto;
  estadoR?: string;
}

/** Airtime for a mobile phone. */
export interface Recarga {
  celular: string;
  /** The `value` of the mobile operator. */
  operador: string;
  /** Plain decimal text. */
  monto: string;
}

export interface RespuestaRecarga extends Respuesta {
  /** Only a top-up that was made has one. */
  numeroOperacion?: number | string | null;
}

/** Moves money: the accounts that can send and receive it, transfers, top-ups and the history. */
@Injectable({ providedIn: 'root' })
export class TransferenciaService {
  private readonly dax = inject(DaxClientService);
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;

  listar(usuario: Usuario): Observable<Respuesta> {
    const { identificacion, tipoIdentificacion } = usuario;
    return this.consumir(8001, usuario, { ...ids(usuario), identificacion, tipoIdentificacion });
  }

  /** The member's own deposit accounts. */
  cuentasOrigen(usuario: Usuario): Observable<CuentaOrigen[]> {
    return this.consumir(8002, usuario, depositosDe(usuario));
  }

  /** The same accounts, for withdrawals and pockets. */
  cuentasOrigenLembo(usuario: Usuario): Observable<CuentaOrigen[]> {
    return this.directa.enviar(
      'transferencia/listar-cuentaso-service',
      { usuario, objetoVO: depositosDe(usuario) },
      { usuario },
    );
  }

  /** The member's own products that can receive money from another one. */
  cuentasDestino(usuario: Usuario): Observable<CuentaPropia[]> {
    return this.consumir(8003, usuario, titular(usuario));
  }

  /** The products with which another member can receive money. */
  cuentasOrigenRegistrarCuenta(
    usuario: Usuario,
    { tipoIdentificacion, identificacion }: Documento,
  ): Observable<ProductoDeSocio[]> {
    return this.consumir(8004, usuario, { ...ids(usuario), tipoIdentificacion, identificacion });
  }

  /** Somebody's products of one line, with the name of their holder. */
  listarTipoProductos(
    usuario: Usuario,
    { tipoIdentificacion, identificacion }: Documento,
    tipoLinea: string,
  ): Observable<Respuesta<{ nombreCompleto?: string }, ProductoDeSocio>> {
    const objetoVO = { ...ids(usuario), tipoIdentificacion, identificacion, tipoLinea };
    return this.consumir(8005, usuario, objetoVO);
  }

  /** No screen calls it. */
  registrarCuentaBuscarUsuario(
    usuario: Usuario,
    { tipoIdentificacion, identificacion }: Documento,
  ): Observable<Respuesta<unknown, { name?: string }>> {
    return this.consumir(8006, usuario, {
      ...ids(usuario),
      identificationType: tipoIdentificacion,
      identification: identificacion,
    });
  }

  /** Moves money between the member's own accounts. */
  guardarTransferencia(
    usuario: Usuario,
    orden: OrdenTransferencia<CuentaPropia>,
  ): Observable<Respuesta<Transferencia>> {
    return this.consumir(8007, usuario, {
      ...registroTransferencia(usuario, orden, destinoPropio(orden.destino)),
      origenOperacion: this.config.OrigenOperacion,
    });
  }

  /** Moves the money of a purchase by QR. `cobro` is the merchant's charge, sent as it is. */
  guardarTransferenciaLumira(
    usuario: Usuario,
    cobro: Cobro,
  ): Observable<Respuesta<{ numOpOrigen?: number | string; numOpDestino?: number | string }>> {
    return this.consumir(8008, usuario, cobro);
  }

  /** Moves money to an enrolled account. */
  guardarTransferenciaEntidades(
    usuario: Usuario,
    orden: OrdenTransferencia<CuentaInscrita>,
  ): Observable<Respuesta<Transferencia>> {
    return this.consumir(8009, usuario, {
      ...registroTransferencia(usuario, orden, destinoInscrito(orden.destino)),
      origenOperacion: this.config.OrigenTransferencia,
    });
  }

  /** Moves money to another member, whose account need not be enrolled. */
  guardarTransferenciaNoRegistro(
    usuario: Usuario,
    orden: OrdenTransferencia<ProductoDeSocio>,
  ): Observable<Respuesta<Transferencia>> {
    return this.consumir(8010, usuario, {
      ...registroTransferencia(usuario, orden, destinoDeSocio(orden.destino)),
      origenOperacion: this.config.OrigenTransferencia,
    });
  }

  /** Takes the amount of a top-up from an account. No screen calls it; see `recargaCelular`. */
  retiroRecarga(
    usuario: Usuario,
    cuenta: CuentaOrigen,
    { monto }: Pick<Recarga, 'monto'>,
  ): Observable<Respuesta> {
    const objetoVO = {
      ...ids(usuario),
      identificacion: cuenta.identificacion,
      identificacionPDA: cuenta.identificacion,
      monto,
      numeroProducto: cuenta.numeroProducto,
      origenOperacion: this.config.OrigenRecarga,
      tipoIdentificacion: usuario.tipoIdentificacion,
      tipoIdentificacionPDA: usuario.tipoIdentificacion,
      tipoLinea: cuenta.tipoLinea,
      tipoOperacion: 'RT',
      otp: '0',
      numeroOperacionExt: '0',
    };
    return this.dax.daxService({ objetoVO, usuario }, 8011, 'B', usuario);
  }

  /** Tops a mobile phone up. The back end itself chooses the account that pays. */
  recargaCelular(
    usuario: Usuario,
    { celular, operador, monto }: Recarga,
  ): Observable<RespuestaRecarga> {
    const cuerpo = {
      // Every top-up has the same reference.
      destino: { linea: celular, referenciaExterna: 1506628654817, valor: monto },
      servicio: { operador },
    };
    return this.dax.daxService({ cuerpo, usuario }, 8012, 'B', usuario);
  }

  /** The member's transfers; the dates are "DD/MM/YYYY HH:mm:ss". */
  listarHistorialTransaccion(
    usuario: Usuario,
    { fechaInicial, fechaFinal }: { fechaInicial: string; fechaFinal: string },
  ): Observable<Respuesta<unknown, TransferenciaPasada>> {
    const { tipoIdentificacion, identificacion } = usuario;
    const objetoVO = {
      ...ids(usuario),
      tipoIdentificacion,
      identificacion,
      fechaInicial,
      fechaFinal,
    };
    return this.directa.enviar('transferencia/listar-service', { objetoVO, usuario }, { usuario });
  }

  private consumir<T>(codigo: number, usuario: Usuario, objetoVO: object): Observable<T> {
    return this.dax.daxService({ usuario, objetoVO }, codigo, 'B', usuario);
  }
}

const titular = (usuario: Usuario) => ({
  ...ids(usuario),
  userId: usuario.userId,
  tipoIdentificacion: usuario.tipoIdentificacion,
  identificacion: usuario.identificacion,
});

const depositosDe = (usuario: Usuario) => ({ ...titular(usuario), tipoLinea: 'DV' });
