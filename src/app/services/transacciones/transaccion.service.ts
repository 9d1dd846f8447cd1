import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids, type Documento } from '../cuerpo';

/** A member as an agent gets to know them. */
export interface ClienteDelPunto {
  telefonoMovil?: string;
  primerNombre?: string;
  segundoNombre?: string;
  primerApellido?: string;
  segundoApellido?: string;
}

export interface RespuestaCliente extends Respuesta {
  cliente?: ClienteDelPunto | null;
}

/** A deposit into which cash can be paid. */
export interface Deposito {
  numeroProducto: string;
  tipoLinea: string;
  nombreLinea?: string;
}

export interface Consignacion extends Documento, Pick<Deposito, 'numeroProducto' | 'tipoLinea'> {
  /** Plain decimal text. */
  monto: string;
  /** Who hands the cash over. */
  identDepositante: string;
  celularDepositante: string;
}

export interface RetiroEnPunto extends Documento, Pick<Deposito, 'numeroProducto' | 'tipoLinea'> {
  tipoOperacion: string;
  /** Plain decimal text. */
  monto: string;
  /** The member's withdrawal code. */
  otp: string;
  numeroOperacionExt: string;
}

/** Where a payment was made, and what was charged for it. */
export interface CobroDelPunto {
  nombrePunto?: string;
  comision?: Monto;
  iva?: Monto;
}

export interface RespuestaConsignacion extends Respuesta<CobroDelPunto> {
  numeroOperacion?: number | string | null;
}

/** The cash that an agent takes in for members. Their type of document is its id, not its code. */
@Injectable({ providedIn: 'root' })
export class TransaccionService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  consultarCliente(usuario: Usuario, socio: Documento): Observable<RespuestaCliente> {
    return this.enviar(7001, usuario, socio);
  }

  /** An empty `mensajeError` tells that the member has no active deposit. */
  consultarProductosCliente(
    usuario: Usuario,
    socio: Documento,
  ): Observable<Respuesta<Documento, Deposito>> {
    return this.enviar(7002, usuario, socio, { tipoLinea: 'DV' });
  }

  /** Checks a member's withdrawal code; their mobile number names their deposit. No screen calls it. */
  consultar_OTP(
    numeroCelular: string,
    { codigoOtp }: { codigoOtp: string },
    usuario: Usuario,
  ): Observable<Respuesta> {
    const sedpeGenerarOTPDTO = {
      userId: usuario.userId,
      ...ids(usuario),
      tipoTransaccion: 'RT',
      canalServicio: this.config.OrigenOperacion,
      codigoOtp,
      numeroProducto: numeroCelular,
    };
    const datos = { tipoOperacion: 9, sedpeGenerarOTPDTO, usuario };
    return this.dax.daxService(datos, 7003, 'B', usuario);
  }

  /** Pays cash out of a member's deposit. No screen calls it. */
  retiroEfectivoCorresponsal(usuario: Usuario, datos: RetiroEnPunto): Observable<Respuesta> {
    return this.enviar(7004, usuario, datos, {
      tipoOperacion: datos.tipoOperacion,
      tipoLinea: datos.tipoLinea,
      numeroProducto: datos.numeroProducto,
      monto: datos.monto,
      otp: datos.otp,
      numeroOperacionExt: datos.numeroOperacionExt,
      origenOperacion: this.config.OrigenOperacion,
    });
  }

  consignacionEfectivoCorresponsal(
    usuario: Usuario,
    datos: Consignacion,
  ): Observable<RespuestaConsignacion> {
    return this.enviar(7005, usuario, datos, {
      tipoOperacion: 'CN',
      tipoLinea: datos.tipoLinea,
      numeroProducto: datos.numeroProducto,
      monto: datos.monto,
      identDepositante: datos.identDepositante,
      celularDepositante: datos.celularDepositante,
      numeroOperacionExt: '',
      origenOperacion: this.config.OrigenOperacion,
    });
  }

  private enviar<T>(
    codigo: number,
    usuario: Usuario,
    { tipoIdentificacion, identificacion }: Documento,
    operacion: object = {},
  ): Observable<T> {
    const objetoVO = {
      ...ids(usuario),
      tipoIdentificacionPDA: usuario.tipoIdentificacion,
      identificacionPDA: usuario.identificacion,
      tipoIdentificacion,
      identificacion,
      ...operacion,
    };
    return this.dax.daxService({ usuario, objetoVO }, codigo, 'B', usuario);
  }
}
