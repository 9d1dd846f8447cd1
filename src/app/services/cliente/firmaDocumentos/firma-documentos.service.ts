import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { cabeceras } from '../../clientes/cabeceras';
import { unaRespuesta } from '../../clientes/una-respuesta';

type Identificador = number | string;

/** One signature that is asked of a member, or that they have given. */
export interface Firma {
  firmaId: Identificador;
  documentoId: Identificador;
  /** The document's reference. */
  cadenaDocumentoId: string;
  /** Who has issued the document. */
  entidad: string;
  nombreDocumento: string;
  descripcionDocumento?: string;
  fechaCreacion?: number | string;
  /** Of a signed document, when it was signed. */
  fechaActualizacion?: number | string;
  /** With 3 the server gives the key in `otp`; with any other it sends the member a code. */
  tipoFirmaId?: number | string;
  otp?: number | string;
}

export type RespuestaFirmas = Respuesta<unknown, never> & { firmas?: Firma[] | null };

/** The organisation whose documents the app handles on that server. */
const organizacion = 'TALBENIX';

/** Client of the signature server, which is not the cooperative's and never gets the session's token. */
@Injectable({ providedIn: 'root' })
export class FirmaDocumentosService {
  private readonly http = inject(HttpClient);
  private readonly sesion = inject(SesionEnCurso);
  private readonly config = inject(AppConfig).configuracion;

  obtenerFirmasPendientes(data: { celular?: string }): Observable<RespuestaFirmas> {
    return this.enviar('/firma/consulta-firma-pendiente', data);
  }

  obtenerFirmasExitosas(data: { celular?: string }): Observable<RespuestaFirmas> {
    return this.enviar('/firma/consulta-firmas-exitosas', data);
  }

  /** The right code signs the document. */
  validarOtp(data: {
    firmaId: Identificador;
    documentoId: Identificador;
    otp: string;
  }): Observable<Respuesta | null> {
    return this.enviar('/firma/validacion-otp', data);
  }

  /** With a `firmaId` it also signs, and then knows the document by its reference. */
  procesarDocumento(data: {
    firmaId?: Identificador;
    documentoId: Identificador;
  }): Observable<Respuesta | null> {
    return this.enviar('/documento/procesar-documento', data);
  }

  private enviar<T>(ruta: string, cuerpo: object): Observable<T> {
    const { UrlFirmas, UsuarioFirmas } = this.config;
    const headers = {
      ...cabeceras(),
      usuario: UsuarioFirmas,
      tenant: organizacion,
      entidad: organizacion,
    };
    const peticion = this.http.post<T>(UrlFirmas + ruta, cuerpo, { headers });
    return unaRespuesta(peticion, this.sesion.vigenciaDelSocio());
  }
}
