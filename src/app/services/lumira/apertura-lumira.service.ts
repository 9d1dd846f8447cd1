/*
 * Builds the requests that open a wallet deposit, check an applicant's photographs, change a
 * mobile number and tie a wallet to a phone. Each method gathers its data from the arguments, from
 * `Equipo` and from the wallet's `titular`, and sends them through `BilleteraService.pedir` with a
 * service code. Both ways of opening a deposit share the private `deposito` and the code "DAXCDE".
 * For them the number must be proven first: `generarTokenTransaccional` takes the one-time code,
 * and `PruebaDeCelular` then carries number, code and token together.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import type { Usuario } from '@app/models/usuario';
import { Equipo } from '@app/plataforma/equipo';
import { ids } from '../cuerpo';
import { BilleteraService, conIndicativo, usuarioGeneral } from './billetera.service';
import type { RespuestaLumira } from './lumira.service';

/** What proves that an applicant holds a mobile number. */
export interface PruebaDeCelular {
  /** Without its country. */
  celular: string;
  otp: string;
  tokenTransaccional: string;
}

/** Who applies for a deposit, and the four things that they consent to. Days are "2026-12-31". */
export interface DatosPersonales {
  tipoDocumento: string;
  numeroDocumento: string;
  fechaExpedicion: string;
  /**
   * Null, an empty text and a missing value come to the same: the request goes without a date of
   * birth.
   */
  fechaNacimiento?: string | null;
  genero: string;
  email: string;
  /** Of a newcomer, who will sign in with it. */
  password?: string;
  /**
   * Sent as `checkDatos`; `check2` goes as `checkHabbeasData` and `check3` as `checkProducto`. The
   * names tell nothing, so a form must keep this order.
   */
  check1: boolean;
  check2: boolean;
  check3: boolean;
  check4: boolean;
}

/** "31-12-2026" */
const diaLumira = (dia: string): string => dia.slice(0, 10).split('-').reverse().join('-');

/** The partner's operations that open a wallet, and tie it to a phone. */
@Injectable({ providedIn: 'root' })
export class AperturaLumiraService {
  private readonly billetera = inject(BilleteraService);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly equipo = inject(Equipo);

  generarTokenTransaccional(celular: string, otp: string): Observable<RespuestaLumira> {
    // The number gets its country here, "3001234567" becoming "(+57)3001234567", so a caller must
    // not add it beforehand.
    const datos = {
      celular: conIndicativo(celular),
      tipoValidacion: '1',
      tipoTransaccion: '1',
      otp,
    };
    // Sent in the general name, because an applicant may have no username yet, and `pedir` would
    // otherwise fall back on that of `titular`.
    return this.billetera.pedir('DAXGTT', datos, usuarioGeneral);
  }

  crearDeposito(
    usuario: Usuario,
    datos: DatosPersonales,
    prueba: PruebaDeCelular,
  ): Observable<RespuestaLumira> {
    const { model, serial, manufacturer } = this.equipo.datos;
    const permisos = {
      checkDatos: datos.check1,
      checkHabbeasData: datos.check2,
      checkProducto: datos.check3,
      checkInformacionTr: datos.check4,
    };
    // With no third argument, `pedir` sends this in the signed-in member's name. `identificador`
    // is the identification of the member's cooperative, while the applicant's own document comes
    // from `deposito`.
    return this.billetera.pedir('DAXCDE', {
      tipo: 'NIT',
      identificador: usuario.cBpartnerIdentification,
      ...this.deposito(datos, prueba, permisos),
      tokenTransaccional: prueba.tokenTransaccional,
      model,
      serial,
      nombreDispositivo: manufacturer,
    });
  }

  /** Compares the face on a document with a selfie. Both are data URLs. */
  verificarFotos(
    identificacion: string,
    fotoCC: string,
    foto: string,
  ): Observable<RespuestaLumira> {
    const datos = { identificacion, fotoCC, foto, extFoto: 'JPEG', extCC: 'JPEG' };
    return this.billetera.pedir('DAXRFA', datos, usuarioGeneral);
  }

  /** For an applicant whose photographs have been found to match. */
  crearDepositoConFotos(
    datos: DatosPersonales,
    prueba: PruebaDeCelular,
  ): Observable<RespuestaLumira> {
    const permisos = {
      checkCompartirInfo: true,
      checkDatos: datos.check1,
      checkDatosSensibles: true,
      checkHabbeasData: datos.check2,
      checkProducto: datos.check3,
      checkInformacionTr: true,
    };
    // The same service as in `crearDeposito`, but no `Usuario` is at hand, so `tipo` and
    // `identificador` are left out.
    return this.billetera.pedir('DAXCDE', {
      ...this.deposito(datos, prueba, permisos),
      nombreDispositivo: this.equipo.datos.manufacturer,
    });
  }

  /** Writes a member's new mobile number into the cooperative's core. */
  actualizarCelular(usuario: Usuario, celular: string): Observable<RespuestaLumira> {
    const { tipoIdentificacion, identificacion, socioNegocio, puntoVenta } = usuario;
    // Here the number goes as it was given, without the country that the wallet's other requests
    // put before it.
    return this.billetera.pedir('DAXAMT', {
      persona: {
        tipoIdentificacion,
        identificacion,
        celular,
        tipoPersona: '01',
        cuCustomermasterId: usuario.cuCustumermasterId,
      },
      usuario: {
        ...ids(usuario),
        adUserId: usuario.userId,
        canalServicio: usuario.origenOperacion,
        socioNegocio,
        puntoVenta,
      },
    });
  }

  /** Ties the wallet to this phone. */
  registrarHuella(otp: string): Observable<RespuestaLumira> {
    const titular = this.billetera.titular();
    const { model, serial } = this.equipo.datos;
    // Without a stored record the whole chain gives undefined, and so does an empty list of
    // deposits; the request is then sent without `ahorroId`.
    const estado = this.usuarioLumira.getUsuarioLumira()?.ahorros[0]?.estado;
    // `tipoTransaccion` "3" is the one that `enviarCodigo` uses for "nuevoEquipo", so the code has
    // to be of that kind. `ahorroId` goes only in the state "CambioHuella": `pedir` turns the data
    // into JSON, which drops members that are undefined.
    return this.billetera.pedir('DAXRHU', {
      celular: titular.celular,
      otp,
      idCuenta: titular.idCuenta,
      tipoTransaccion: '3',
      clienteId: titular.clienteId,
      tipoValidacion: '1',
      nuevaHuella: titular.huellaDispositivo,
      SO: titular.SO,
      model,
      nombreDispositivo: titular.nombreDispositivo,
      IP: titular.IP,
      serial,
      ahorroId: estado === 'CambioHuella' ? titular.ahorroId : undefined,
    });
  }

  /**
   * The part common to both openings. `permisos` is spread in as it comes, so each caller decides
   * which consents are sent. Days are turned round by `diaLumira`, which cuts off a time first:
   * "2026-12-31T00:00:00" becomes "31-12-2026".
   */
  private deposito(datos: DatosPersonales, { celular, otp }: PruebaDeCelular, permisos: object) {
    // Only the phone's data come from `titular`. Its `celular` is passed over on purpose of the
    // proof: the number sent must be the one that received the code.
    const { huellaDispositivo, IP, SO } = this.billetera.titular();
    return {
      celular: conIndicativo(celular),
      tipoDocumento: datos.tipoDocumento,
      numeroDocumento: datos.numeroDocumento,
      alias: 'lumira',
      ...permisos,
      checkBiometria: false,
      correoElectronico: datos.email,
      excentaImpuesto: true,
      fechaExpedicion: diaLumira(datos.fechaExpedicion),
      fechaNacimiento: datos.fechaNacimiento ? diaLumira(datos.fechaNacimiento) : undefined,
      tipoTransaccion: '1',
      tipoValidacion: '1',
      huellaDispositivo,
      IP,
      nombreProducto: 'lumira',
      sexo: datos.genero,
      SO,
      tipoProducto: 'AHORROS',
      otp,
    };
  }
}
