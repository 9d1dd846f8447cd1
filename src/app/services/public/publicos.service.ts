import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import type { DatosEquipo } from '@app/plataforma/equipo';
import type { TipoIdentificacion } from '../cliente/adidentificationtype.service';
import { DaxClientService } from '../clientes/dax-client.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import type { MensajeSMS } from '../commons/codigo-otp.service';
import { ids, idsPublicos, type Documento } from '../cuerpo';
import {
  clienteNuevo,
  clienteSimplificado,
  usuarioNuevo,
  type RegistroCliente,
  type RegistroSimplificado,
} from './registro-cliente';

/** An entry of one of the back end's code lists. */
export interface EntradaLista {
  value?: string;
  /** "SI" marks a term that must be accepted. */
  obligatorio?: string;
}

/** The person to whom a document was issued on a day. */
export interface RespuestaPersona extends Respuesta {
  primerNombre?: string;
  segundoNombre?: string;
  primerApellido?: string;
  segundoApellido?: string;
  genero?: string;
  ciudadExpedicion?: string;
}

/** A person as the civil registry or the credit bureau knows them. */
export interface Identidad {
  /** Empty when the registry does not know the person. */
  nombreTitular: string;
  nombre1?: string;
  nombre2?: string;
  apellido1?: string;
  apellido2?: string;
  /** "31/12/2026" */
  fechaExpedicion?: string;
  /** "VIGENTE" while the document is valid. */
  estado?: string;
}

/** Only a `block` that is false clears the person. */
export interface RespuestaListas {
  results?: { block?: boolean }[];
}

/** What works without a session: registration, recovery, checks of persons, and the way out. */
@Injectable({ providedIn: 'root' })
export class PublicosService {
  private readonly dax = inject(DaxClientService);
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;
  private readonly idsApp = idsPublicos(this.config);
  /** Stands where other requests carry the member. */
  private readonly visitante = {
    ...this.idsApp,
    origenOperacion: this.config.OrigenOperacion,
  };

  /** Asks whether this version of the app may still be used. */
  verificarVersion({ platform }: DatosEquipo): Observable<Respuesta> {
    const objetoVO = {
      ...this.idsApp,
      isactive: 'Y',
      origenOperacion: this.config.OrigenOperacion,
      plataforma: platform,
      version: this.config.Version,
      estado: this.config.Estado,
    };
    return this.directa.enviar('publicocd/lav-service', { objetoVO });
  }

  /** Code list 200 holds the time without activity, "106" the privacy notice, "105" the terms. */
  listarAdmCoddesc(
    code: 200 | '105' | '106',
    tipoOperacion: 'LISTAR' | 'LISTAR_EXTERNO',
  ): Observable<Respuesta<unknown, EntradaLista>> {
    return this.directa.enviar('cs-core/op-admcoddesc-service', {
      objetoVO: { ...this.idsApp, code },
      tipoOperacion,
      usuario: { userId: this.config.AdClientId },
    });
  }

  listarTipoDocumentos_SinLogin(): Observable<Respuesta<unknown, TipoIdentificacion>> {
    return this.directa.enviar('publico/lti-service', { objetoVO: this.idsApp });
  }

  /** No screen calls it. */
  listarCiudades(): Observable<Respuesta> {
    return this.directa.enviar('publico/lci-service', {
      objetoVO: { ...this.idsApp, cCountryId: 1 },
    });
  }

  /** Asks whether a mobile number is somebody's user name. It is free when no record exists. */
  validarUsername(username: string): Observable<Respuesta> {
    const objetoVO = { adOrgId: this.config.OrgId, username };
    return this.directa.enviar('publico/validar-username-service', { objetoVO });
  }

  /** Has a code sent to the newcomer's phone. */
  registroGenerarOTP(celular: string): Observable<Respuesta> {
    return this.operacionCodigo({
      esCoreExterno: this.config.esCoreExterno,
      tipoOperacion: 8,
      sedpeGenerarOTPDTO: {
        userId: '',
        ...this.idsApp,
        tipoIdentif: '',
        identificacion: '',
        numeroProducto: '',
        numeroCelular: celular,
        tipoTransaccion: 'LG',
        canalServicio: this.config.OrigenOperacion,
      },
      usuario: this.visitante,
    });
  }

  /** Checks the code that the newcomer has typed. */
  validarOTP(celular: string, codigoOtp: string): Observable<Respuesta> {
    return this.operacionCodigo({
      tipoOperacion: '9',
      sedpeGenerarOTPDTO: {
        ...this.idsApp,
        numeroCelular: celular,
        tipoTransaccion: 'LG',
        canalServicio: this.config.OrigenOperacion,
        codigoOtp,
      },
      usuario: this.visitante,
    });
  }

  /** Has a code sent for an amount. No screen calls it: the code dialog asks `CodigoOTPService`. */
  registroGenerarOTPLembo(
    usuario: Usuario,
    { numeroProducto, montoTrn }: { numeroProducto: string; montoTrn: number | string },
  ): Observable<Respuesta> {
    return this.operacionCodigo({
      tipoOperacion: 8,
      sedpeGenerarOTPDTO: {
        ...titularDelCodigo(usuario),
        numeroProducto,
        numeroCelular: usuario.mobile,
        tipoTransaccion: 'TR',
        canalServicio: this.config.OrigenOperacion,
        montoTrn,
      },
      usuario,
    });
  }

  /** Checks the code with which a signed-in member confirms an operation. */
  validarOTPLembo(usuario: Usuario, codigoOtp: string): Observable<Respuesta> {
    return this.operacionCodigo({
      tipoOperacion: '9',
      sedpeGenerarOTPDTO: {
        ...titularDelCodigo(usuario),
        numeroCelular: usuario.mobile,
        tipoTransaccion: 'TR',
        canalServicio: this.config.OrigenOperacion,
        codigoOtp,
      },
      usuario,
    });
  }

  /** Asks whether a document is still free; a refusal tells that it belongs to a member. */
  consultarDocumento({ tipoIdentificacion, identificacion }: Documento): Observable<Respuesta> {
    const objetoVO = {
      ...this.idsApp,
      origenOperacion: this.config.OrigenOperacion,
      identificationType: tipoIdentificacion,
      identification: identificacion,
    };
    return this.directa.enviar('publico/cid-service', { objetoVO });
  }

  /** Looks up the person to whom a document was issued on a day, given as "2026-12-31". */
  validarAutTercero(
    { tipoIdentificacion, identificacion }: Documento,
    fechaExpedicion: string,
  ): Observable<RespuestaPersona> {
    return this.directa.enviar('auttercero/buscar-tipoDocumentoFecha', {
      ...this.idsApp,
      // A code that is no number travels as null.
      tipoIdentificacion: parseInt(String(tipoIdentificacion), 10),
      numeroDocumento: identificacion,
      fechaExpedicion,
    });
  }

  /** Makes the newcomer a client, with a user and this phone as its first one. */
  registroCompletoUsuarioSedpe(
    registro: RegistroCliente,
    equipo: DatosEquipo,
  ): Observable<Respuesta> {
    const objetoVO = {
      ...this.idsApp,
      ...clienteNuevo(registro, equipo),
      esCoreExterno: this.config.esCoreExterno,
      resultadosList: registro.resultadosList,
    };
    return this.dax.daxService({ tipoOperacion: 1, objetoVO }, 4011, 'W');
  }

  /** Makes the user alone. No screen calls it: `registroCompletoUsuarioSedpe` does that too. */
  registrarCliente(registro: RegistroCliente): Observable<Respuesta> {
    const objetoVO = { ...this.idsApp, ...usuarioNuevo(registro) };
    return this.directa.enviar('publico/reg-usu-sedpe-service', { objetoVO }, { metodo: 'PUT' });
  }

  /** Makes the client alone. No screen calls it: `registroCompletoUsuarioSedpe` does that too. */
  registrarSimplificado(registro: RegistroSimplificado): Observable<Respuesta> {
    const adUserSedpeVO = { ...this.idsApp, ...clienteSimplificado(registro) };
    return this.directa.enviar('cli-sedpe/cs-sedpe-service', { tipoOperacion: 1, adUserSedpeVO });
  }

  /** Has a password sent. The answer is the text to show. */
  recuperarClave(username: string): Observable<string> {
    const datos = { ...this.idsApp, username, origen: 'ruvik' };
    return this.directa.enviar('publico/osc-un-service', datos, { texto: true });
  }

  /** Ends the session at the back end. */
  cerrarSesion({ usuario }: RespuestaIngreso): Observable<unknown> {
    return this.directa.enviar('segu/cs', usuario, { usuario, trasLaSalida: true });
  }

  /**
   * Looks a person up for an agent. The civil registry answers with a list, the credit bureau with
   * one record or with the message "Titular no existe en Cifin".
   */
  validacionRegistraduriaCifin(
    usuario: Usuario,
    { tipoIdentificacion, identificacion }: Documento,
  ): Observable<Respuesta<Identidad, Identidad>> {
    const objetoVO = {
      ...this.idsApp,
      numeroIdentificacion: identificacion,
      tipoIdentificacion,
    };
    return this.dax.daxService({ objetoVO, usuario }, 4021, 'B', usuario);
  }

  /** Asks whether a person is on a sanctions list. */
  validarRegistroOFAC({
    nombreCompleto,
    identificacion,
  }: {
    nombreCompleto: string;
    identificacion: string;
  }): Observable<RespuestaListas> {
    const datos = {
      token: this.config.TokenListasAmlrisk,
      people: [{ name: nombreCompleto, doc_id: identificacion }],
    };
    return this.directa.enviar('amlrisk/consultar-listas-pservice/', datos, { cabeceras: {} });
  }

  /** No screen calls it: see `validacionRegistraduriaCifin`. */
  validacionRegistraduria(documento: Documento): Observable<Respuesta<unknown, Identidad>> {
    return this.consultarRegistro(documento, this.config.UrlRegistraduria);
  }

  /** No screen calls it: see `validacionRegistraduriaCifin`. */
  consultaREGISTRADURIA(documento: Documento): Observable<Respuesta<unknown, Identidad>> {
    return this.consultarRegistro(documento, this.config.UrlRegistraduriaAlterna);
  }

  /** Asks the credit bureau alone. No screen calls it: see `validacionRegistraduriaCifin`. */
  consultaCIFIN({
    tipoIdentificacion,
    identificacion,
  }: Documento): Observable<Respuesta<Identidad>> {
    const objetoVO = {
      ...this.idsApp,
      tipoIdentificacion,
      numeroIdentificacion: identificacion,
      codigoInformacion: '153',
      motivoConsulta: '22',
    };
    return this.directa.enviar('transunion/validar-identificacion-pservice', { objetoVO });
  }

  /** No screen calls it. */
  enviarSMSP({ destino, asunto, mensaje }: MensajeSMS): Observable<Respuesta> {
    const datos = { destino, asunto, mensaje, usuario: this.visitante };
    return this.directa.enviar('envios-sms/mensajesp-service', datos, { reservada: true });
  }

  enviarSMS({ destino, asunto, mensaje }: MensajeSMS): Observable<Respuesta> {
    const cuerpo = { destino, mensaje: { asunto, mensaje }, servicio: { metodoEnvio: 'sms' } };
    const datos = { cuerpo, usuario: this.visitante };
    return this.directa.enviar('vtu/smsp-service', datos, { reservada: true });
  }

  private consultarRegistro(
    { tipoIdentificacion, identificacion }: Documento,
    servidor: string,
  ): Observable<Respuesta<unknown, Identidad>> {
    const objetoVO = {
      ...this.idsApp,
      tipoIdentificacion,
      numeroIdentificacion: identificacion,
    };
    return this.directa.enviar(
      'registraduria/validar-identificacion-pservice',
      { objetoVO },
      { servidor },
    );
  }

  private operacionCodigo(cuerpo: object): Observable<Respuesta> {
    return this.directa.enviar('cli-sedpe/op-sedpe-pservice', cuerpo);
  }
}

const titularDelCodigo = (usuario: Usuario) => ({
  userId: usuario.userId,
  ...ids(usuario),
  tipoIdentif: usuario.tipoIdentificacion,
  identificacion: usuario.identificacion,
});
