import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import type { DatosEquipo } from '@app/plataforma/equipo';
import { DaxClientService } from '../clientes/dax-client.service';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';
import { llavesIngreso } from './llaves-ingreso';

/** What the back end tells of a member before the password is asked for. */
export interface UsuarioConsultado {
  adClientId: number;
  adOrgId: number;
  username: string;
  adUserId: number;
  /** A role number. */
  defaultAdRoleId: number;
  cuCustumermasterId?: number;
}

/** `codigoError` tells a user name that does not exist. */
export type RespuestaUsuario = Respuesta<UsuarioConsultado>;

/** The whole answer for a member who exists. What it says of a session goes on with the password. */
export interface UsuarioHallado extends RespuestaUsuario {
  objetoVO: UsuarioConsultado;
  username?: string;
  token?: string;
}

/** The two security questions that a member is asked on a new phone. */
export interface PreguntasUsuario {
  id1: number | string;
  question1: string;
  id2: number | string;
  question2: string;
}

export interface RespuestaPreguntas extends Respuesta {
  [llavesIngreso.preguntas]?: PreguntasUsuario | null;
}

export interface PreguntaElegida {
  answer: string;
  /** The row on the screen, from 1 to 5. */
  id: number;
  question: string;
}

/** Where the internet address of the phone lies. */
export interface UbicacionIp {
  ip: string;
  city: string;
  region: string;
  country: string;
  latitude: number;
  longitude: number;
}

/** The calls of a sign-in: who is it, the password, and whether the phone is known. */
@Injectable({ providedIn: 'root' })
export class AutenticarService {
  private readonly dax = inject(DaxClientService);
  private readonly directa = inject(OperacionDirecta);
  private readonly http = inject(HttpClient);
  private readonly config = inject(AppConfig).configuracion;

  /** Looks a user name up. */
  consultarFrase(usuario: string): Observable<RespuestaUsuario> {
    const datos = {
      [llavesIngreso.cliente]: this.config.AdClientId,
      [llavesIngreso.organizacion]: this.config.OrgId,
      [llavesIngreso.usuario]: usuario,
    };
    return this.dax.daxService(datos, 601, 'A');
  }

  /** Checks the password. Whoever passes is signed in at the back end from then on. */
  validacionClave(
    usuario: UsuarioHallado,
    clave: string,
    ipUsuario?: string,
  ): Observable<RespuestaIngreso> {
    const { adClientId, adOrgId, username } = usuario.objetoVO;
    const datos = {
      [llavesIngreso.cliente]: adClientId,
      [llavesIngreso.organizacion]: adOrgId,
      [llavesIngreso.origen]: this.config.OrigenOperacionApps,
      [llavesIngreso.direccionIp]: ipUsuario,
      [llavesIngreso.host]: this.config.Host,
      [llavesIngreso.usuario]: username,
      [llavesIngreso.clave]: clave,
    };
    return this.dax.daxService(datos, 602, 'A', usuario);
  }

  listarPreguntasUsuario(usuario: Usuario): Observable<Respuesta<unknown, { question: string }>> {
    const objetoVO = { ...ids(usuario), adUserId: usuario.userId };
    return this.dax.daxService({ usuario, objetoVO }, 603, 'B', usuario);
  }

  /** Two of the member's security questions. */
  consultarPreguntasUsuario(usuario: Usuario): Observable<RespuestaPreguntas> {
    return this.dax.daxService(usuario, 604, 'B', usuario);
  }

  verificarPreguntasUsuario(
    usuario: Usuario,
    { id1, question1, id2, question2 }: PreguntasUsuario,
    { selectRespuesta1, selectRespuesta2 }: { selectRespuesta1: string; selectRespuesta2: string },
  ): Observable<Respuesta> {
    const datos = {
      [llavesIngreso.cliente]: usuario.adClientId,
      [llavesIngreso.organizacion]: usuario.adOrgId,
      [llavesIngreso.origen]: this.config.OrigenOperacionApps,
      [llavesIngreso.userId]: usuario.userId,
      [llavesIngreso.direccionIp]: usuario.remoteAddress,
      [llavesIngreso.preguntas]: {
        adUserId: usuario.userId,
        // `registroDispositivo` alone decides whether the phone is trusted.
        registrarEquipo: 'N',
        id1,
        question1,
        answer1: selectRespuesta1,
        id2,
        question2,
        answer2: selectRespuesta2,
      },
    };
    return this.dax.daxService(datos, 605, 'B', usuario);
  }

  /** The questions among which a member chooses. */
  cargarRegistroPreguntas(usuario: Usuario): Observable<Respuesta<unknown, { question: string }>> {
    return this.dax.daxService({ usuario, objetoVO: ids(usuario) }, 606, 'B', usuario);
  }

  /** Keeps the questions and answers that a member has chosen. */
  guardarRegistroPreguntas(
    usuario: Usuario,
    usuarioVO: { questionVOList: PreguntaElegida[] },
  ): Observable<Respuesta> {
    return this.dax.daxService({ objetoVO: usuarioVO, usuario }, 607, 'B', usuario);
  }

  /** No screen calls it. */
  validarRespuestaPreguntas(usuario: Usuario): Observable<Respuesta> {
    return this.dax.daxService(usuario, 608, 'B', usuario);
  }

  /** Asks whether the phone is registered for the member. */
  validacionDispositivo(usuario: Usuario, equipo: DatosEquipo): Observable<Respuesta> {
    const objetoVO = {
      ...ids(usuario),
      adUserId: usuario.userId,
      isactive: 'Y',
      snRegistrado: 'Y',
      ...celular(equipo),
    };
    return this.dax.daxService({ usuario, objetoVO }, 609, 'B', usuario);
  }

  /** Notes a newcomer's first phone. No screen calls it: `registroCompletoUsuarioSedpe` does that too. */
  registroDispositivoNuevo(usuario: UsuarioConsultado, equipo: DatosEquipo): Observable<Respuesta> {
    const objetoVO = {
      adUserId: usuario.adUserId,
      ...equipoUsado(usuario, equipo, 'Y'),
      descripcion: 'PRIMER DISPOSITIVO MOVIL REGISTRADO',
    };
    return this.dax.daxService({ objetoVO }, 610, 'B', usuario);
  }

  /** Notes the phone, as a trusted one ("Y") or as one that was merely used ("N"). */
  registroDispositivo(
    usuario: Usuario,
    equipo: DatosEquipo,
    snRegistrado: 'Y' | 'N',
  ): Observable<Respuesta> {
    const objetoVO = {
      adUserId: usuario.userId,
      userId: usuario.userId,
      ...equipoUsado(usuario, equipo, snRegistrado),
      descripcion: 'REGISTRADO DESDE DISPOSITIVO MOVIL',
    };
    return this.dax.daxService({ objetoVO, usuario }, 611, 'B', usuario);
  }

  /** Asks an outside service for the phone's public address. */
  ipCliente(): Observable<UbicacionIp> {
    return this.http.get<UbicacionIp>(this.config.UrlIpCliente);
  }

  /** No screen calls it. */
  fechaOrvanta(): Observable<unknown> {
    return this.http.get(`${this.config.Url}${this.config.Paths}publicocd/fam-service`);
  }

  /** No screen calls it. */
  listarNotificaciones(usuario: Usuario): Observable<Respuesta> {
    const objetoVO = { adUserId: usuario.userId, ...ids(usuario), visto: 'N' };
    return this.directa.enviar(
      'adUserNotificacion/listar-service',
      { usuario, objetoVO },
      { usuario },
    );
  }

  /** No screen calls it. */
  actualizarNotificaciones(
    usuario: Usuario,
    { respuesta, visto }: { respuesta: string; visto: 'Y' | 'N' },
  ): Observable<Respuesta> {
    const objetoVO = { adUserId: usuario.userId, ...ids(usuario), respuesta, visto };
    return this.directa.enviar(
      'adUserNotificacion/actualizarraun-service',
      { usuario, objetoVO },
      { usuario },
    );
  }
}

const celular = ({ uuid, model, platform, serial }: DatosEquipo) => ({
  celularUuid: uuid,
  celularModel: model,
  celularPlatform: platform,
  celularSerial: serial,
});

/** A phone that the member uses at this moment, as the back end notes it. */
function equipoUsado(
  { adOrgId, adClientId, username }: Usuario | UsuarioConsultado,
  equipo: DatosEquipo,
  snRegistrado: 'Y' | 'N',
) {
  const ahora = fechaHoraDax(new Date());
  return {
    adOrgId,
    isactive: 'Y',
    created: ahora,
    createdby: '0',
    adClientId,
    snRegistrado,
    ...celular(equipo),
    celularNumero: username,
    ultimoIngreso: ahora,
  };
}
