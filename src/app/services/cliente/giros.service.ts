import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { fechaDax, leerDia } from '@app/commons/fecha';
import type { RespuestaComision } from '@app/commons/ordenes/comision';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids, type Documento } from '../cuerpo';

/** How much an agent may still pay in for others. */
export interface CupoCorresponsal {
  cupoTotal: number | string;
  cupoDisponible: number | string;
  cupoUtilizado: number | string;
}

export interface RespuestaCupo extends Respuesta {
  sedpeCupoCorrespDTO?: CupoCorresponsal | null;
}

/** Who sends a money order. */
export interface OrdenanteGiro {
  /** The `code` of the identification type. */
  id_documento_ordenante: string;
  numero_documento_ordenante: string;
  /** "2026-12-31", as the date field gives it. */
  fecha_expedicion_ordenante: string;
  nombre1?: string;
  nombre2?: string;
  apellido1?: string;
  apellido2?: string;
  numero_celular_ordenante: string;
}

/** Who collects a money order. */
export interface BeneficiarioGiro {
  numero_documento_beneficiario: string;
  primer_nombre_beneficiario?: string;
  segundo_nombre_beneficiario?: string;
  primer_apellido_beneficiario?: string;
  segundo_apellido_beneficiario?: string;
}

/** The amount of a money order and what the commission quote said of it. */
export interface CotizacionGiro {
  codigo_comision?: number | string;
  valor_giro: string;
  valor_comision: number | string;
  valor_IVA: number | string;
  valor_total: number | string;
}

/** A money order that has been placed. `codigoOtp` is what the beneficiary collects it with. */
export interface GiroOrdenado {
  codigoOtp: string;
  nombrePunto?: string;
  identificacionBene?: string;
}

export interface RespuestaGiro extends Respuesta {
  sedpeGiroDTO?: GiroOrdenado | null;
}

/** A past money order, offered for sending another one to the same person. */
export interface GiroAnterior {
  documentoBeneficiario: number | string;
  primerNombreBeneficiario?: string;
  primerApellidoBeneficiario?: string;
  numeroCelularOrdenante: number | string;
}

/** The document of the person who collects a money order. */
interface DocumentoDeRetiro {
  id_documento: string;
  numero_documento: string;
  fecha_expedicion: string;
}

interface BeneficiarioDeRetiro {
  primerNombre_beneficiario?: string;
  segundoNombre_beneficiario?: string;
  primerApellido_beneficiario?: string;
  segundoApellido_beneficiario?: string;
  telefono_beneficiario: string;
  codigo_OTP: string;
}

type Monto = number | string;

interface Pago {
  montoGiro: Monto;
  /** The account that pays. */
  numeroProducto?: string;
}

/** What moving money costs, an agent's limit, and money orders. */
@Injectable({ providedIn: 'root' })
export class GirosService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  /** Cost of a transfer ("TR") or of a cash-withdrawal code ("RT"). */
  consultar_ComisionCliente(
    { tipoTransaccion, montoGiro, numeroProducto }: Pago & { tipoTransaccion: 'TR' | 'RT' },
    usuario: Usuario,
  ): Observable<RespuestaComision> {
    return this.cotizar(1006, usuario, {
      canalServicio: this.config.OrigenTransferencia,
      ...quienPaga(usuario),
      tipoTransaccion,
      montoGiro,
      numeroProducto,
    });
  }

  /** Cost of a mobile top-up. */
  consultar_ComisionClienteRecargaCelular(
    montoGiro: Monto,
    usuario: Usuario,
  ): Observable<RespuestaComision> {
    return this.cotizar(1005, usuario, {
      canalServicio: this.config.OrigenRecarga,
      ...quienPaga(usuario),
      tipoTransaccion: 'RC',
      montoGiro,
    });
  }

  /** Cost of a purchase, for the buyer or, with `esComercio` "Y", for the merchant. */
  consultar_ComisionCorresponsalGenerarCompra(
    { montoGiro, numeroProducto }: Pago,
    usuario: Usuario,
    esComercio: 'Y' | 'N' = 'N',
  ): Observable<RespuestaComision> {
    return this.cotizar(1004, usuario, {
      canalServicio: this.config.OrigenCompra,
      ...quienPaga(usuario),
      tipoTransaccion: 'CM',
      montoGiro,
      esComercio,
      numeroProducto,
    });
  }

  /** Cost of the cash that an agent pays into the account of a member. */
  consultar_TarfiaACliente(
    montoGiro: Monto,
    socio: Documento,
    agente: Usuario,
  ): Observable<RespuestaComision> {
    return this.cotizar(1006, agente, {
      canalServicio: this.config.OrigenTransferencia,
      ...quienPaga(socio),
      tipoTransaccion: 'CN',
      montoGiro,
    });
  }

  /** Cost of a money order. */
  consultar_ComisionCorresponsal(montoGiro: Monto, agente: Usuario): Observable<RespuestaComision> {
    return this.cotizar(1003, agente, {
      identificacionCorresp: agente.identificacion,
      tipoIdentifCorresp: agente.tipoIdentificacion,
      canalServicio: this.config.OrigenOperacion,
      tipoTransaccion: 'GR',
      montoGiro,
    });
  }

  consultar_CupoCorresponsal(agente: Usuario): Observable<RespuestaCupo> {
    const sedpeCupoCorrespDTO = {
      ...ids(agente),
      isactive: 'Y',
      identificacionCorresp: agente.identificacion,
      tipoIdentifCorresp: agente.tipoIdentificacion,
      cupoTotal: 0,
      cupoDisponible: 0,
      cupoUtilizado: 0,
    };
    const datos = { tipoOperacion: 6, sedpeCupoCorrespDTO, usuario: agente };
    return this.dax.daxService(datos, 1002, 'B', agente);
  }

  /** To whom the sender has sent money before. */
  historialGiros(
    ordenante: OrdenanteGiro,
    agente: Usuario,
  ): Observable<Respuesta<unknown, GiroAnterior>> {
    const objetoVO = {
      ...ids(agente),
      tipoDocumentoOrdenante: ordenante.id_documento_ordenante,
      documentoOrdenante: ordenante.numero_documento_ordenante,
    };
    return this.dax.daxService({ objetoVO, usuario: agente }, 1007, 'B', agente);
  }

  /** Takes the sender's money: from here on the beneficiary can collect it. */
  ordenarGiro(
    ordenante: OrdenanteGiro,
    beneficiario: BeneficiarioGiro,
    cotizacion: CotizacionGiro,
    agente: Usuario,
  ): Observable<RespuestaGiro> {
    const sedpeGiroDTO = {
      ...ids(agente),
      canalServicio: this.config.OrigenOperacion,
      codigoComision: cotizacion.codigo_comision,
      fechaExpedicion: fechaDax(leerDia(ordenante.fecha_expedicion_ordenante)),
      identificacionBene: beneficiario.numero_documento_beneficiario,
      identificacionCorresp: agente.identificacion,
      identificacionOrde: ordenante.numero_documento_ordenante,
      montoComision: cotizacion.valor_comision,
      montoGiro: cotizacion.valor_giro,
      montoIva: cotizacion.valor_IVA,
      montoTotalGiro: cotizacion.valor_total,
      primerApellido: ordenante.apellido1,
      primerNombre: ordenante.nombre1,
      segundoApellido: ordenante.apellido2,
      segundoNombre: ordenante.nombre2,
      tipoIdentifBene: '1',
      tipoIdentifCorresp: agente.tipoIdentificacion,
      tipoIdentifOrdenane: ordenante.id_documento_ordenante,
      numeroCelularOrde: ordenante.numero_celular_ordenante,
      userId: agente.userId,
    };
    const datos = { tipoOperacion: 2, sedpeGiroDTO, usuario: agente };
    return this.dax.daxService(datos, 1008, 'B', agente);
  }

  /** Adds a placed money order to the sender's history. */
  guardarGiro(
    ordenante: OrdenanteGiro,
    beneficiario: BeneficiarioGiro,
    cotizacion: CotizacionGiro,
    agente: Usuario,
    { codigoOtp }: GiroOrdenado,
  ): Observable<Respuesta<{ created: string }>> {
    const objetoVO = {
      ...ids(agente),
      estado: 'C',
      tipoDocumentoOrdenante: ordenante.id_documento_ordenante,
      documentoOrdenante: ordenante.numero_documento_ordenante,
      tipoDocumentoBeneficiario: '',
      documentoBeneficiario: beneficiario.numero_documento_beneficiario,
      numeroCelularOrdenante: ordenante.numero_celular_ordenante,
      numeroCelularBeneficiario: '',
      valorGiro: cotizacion.valor_giro,
      codigoGiro: codigoOtp,
      primerNombreBeneficiario: beneficiario.primer_nombre_beneficiario,
      segundoNombreBeneficiario: beneficiario.segundo_nombre_beneficiario,
      primerApellidoBeneficiario: beneficiario.primer_apellido_beneficiario,
      segundoApellidoBeneficiario: beneficiario.segundo_apellido_beneficiario,
    };
    return this.dax.daxService({ objetoVO, usuario: agente }, 1009, 'B', agente);
  }

  /** Checks the code with which a money order is collected. No screen calls it. */
  consultar_OTP({ codigo_OTP }: { codigo_OTP: string }, agente: Usuario): Observable<Respuesta> {
    const sedpeGenerarOTPDTO = {
      userId: agente.userId,
      ...ids(agente),
      tipoTransaccion: 'GR',
      canalServicio: this.config.OrigenOperacion,
      codigoOtp: codigo_OTP,
    };
    const datos = { tipoOperacion: 9, sedpeGenerarOTPDTO, usuario: agente };
    return this.dax.daxService(datos, 1001, 'B', agente);
  }

  /** Pays a money order out. No screen calls it. */
  retirarGiro(
    documento: DocumentoDeRetiro,
    beneficiario: BeneficiarioDeRetiro,
    agente: Usuario,
  ): Observable<RespuestaGiro> {
    const sedpeGiroDTO = {
      userId: agente.userId,
      ...ids(agente),
      tipoIdentifCorresp: agente.tipoIdentificacion,
      identificacionCorresp: agente.identificacion,
      tipoIdentifBene: documento.id_documento,
      identificacionBene: documento.numero_documento,
      primerNombre: beneficiario.primerNombre_beneficiario,
      segundoNombre: beneficiario.segundoNombre_beneficiario,
      primerApellido: beneficiario.primerApellido_beneficiario,
      segundoApellido: beneficiario.segundoApellido_beneficiario,
      fechaExpedicion: documento.fecha_expedicion,
      numeroCelularBene: beneficiario.telefono_beneficiario,
      numeroOperacion: '',
      codigoOtp: beneficiario.codigo_OTP,
    };
    const datos = { tipoOperacion: 3, sedpeGiroDTO, usuario: agente };
    return this.dax.daxService(datos, 1010, 'B', agente);
  }

  private cotizar(
    codigo: number,
    usuario: Usuario,
    operacion: object,
  ): Observable<RespuestaComision> {
    const sedpeComisionesDTO = { userId: usuario.userId, ...ids(usuario), ...operacion };
    const datos = { tipoOperacion: 5, sedpeComisionesDTO, usuario };
    return this.dax.daxService(datos, codigo, 'B', usuario);
  }
}

const quienPaga = ({ identificacion, tipoIdentificacion }: Partial<Documento>) => ({
  identificacionOrde: identificacion,
  // So spelt at the back end.
  tipoIdentifOrdenane: tipoIdentificacion,
});
