import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { defer, switchMap, type Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { unaRespuesta } from '../clientes/una-respuesta';
import { firmar } from './firma';

export interface RespuestaLumira {
  /** The service code, "_" and a status: "DAXCCL_404" tells that there is no wallet account. */
  codigoRespuesta: string;
  mensaje?: string;
  /** The operation's result as JSON text. */
  data?: string;
}

/** Client of the partner that runs the wallet. Each request is signed. */
@Injectable({ providedIn: 'root' })
export class LumiraService {
  private readonly http = inject(HttpClient);
  private readonly sesion = inject(SesionEnCurso);
  private readonly config = inject(AppConfig).configuracion;

  /** Runs a numbered operation; `data` is its record as JSON text. */
  daxConnService(
    data: string,
    codigoServicio: string,
    usuario: string | undefined,
    { sucursal = null, tokenConvenio = null, tokenTransaccional = null }: OpcionesDaxConn = {},
  ): Observable<RespuestaLumira> {
    return this.enviar({
      codigoApp: 'LUMIRA',
      codigoServicio,
      canal: 'APP',
      sucursal,
      usuario,
      tenant: 'LUMIRA',
      tokenConvenio,
      tokenTransaccional,
      data,
    });
  }

  /** Looks a wallet customer up by mobile number. The record of a member without one may hold null. */
  daxConnServiceLumira(
    nombre: string,
    celular: string | null | undefined,
  ): Observable<RespuestaLumira> {
    return this.enviar({
      codigoApp: 'LUMIRA',
      codigoServicio: 'DAXCCL',
      usuario: nombre,
      tenant: 'LUMIRA',
      // The partner knows this record with the blank after its comma.
      data: `{"tipo":"CELULAR", "identificador":${JSON.stringify(`(+57)${celular ?? ''}`)}}`,
    });
  }

  /** Sample points that come with the app. */
  puntos(): Observable<{ position: { latitude: number; longitude: number }[] }> {
    return this.http.get<{ position: { latitude: number; longitude: number }[] }>(
      'assets/data/puntos.json',
    );
  }

  /** The headers that sign a request sent now. */
  getHeader(cuerpo: string): Promise<Record<string, string>> {
    return firmar(cuerpo, {
      host: this.config.UrlSorelHost,
      uri: this.config.UrlSorelUri,
      region: this.config.UrlSorelRegion,
      accessKey: this.config.UrlSorelAccessKey,
      secretKey: this.config.UrlSorelSecretKey,
    });
  }

  private enviar(peticion: object): Observable<RespuestaLumira> {
    // Posted as text: what is sent must be, byte for byte, what was signed.
    const cuerpo = JSON.stringify(peticion);
    return unaRespuesta(
      defer(() => this.getHeader(cuerpo)).pipe(
        switchMap((headers) =>
          this.http.post<RespuestaLumira>(this.config.UrlSorel, cuerpo, { headers }),
        ),
      ),
      this.sesion.vigenciaDelSocio(),
    );
  }
}

/** No caller knows a value for any of these yet; they are sent as null. */
interface OpcionesDaxConn {
  sucursal?: string | null;
  tokenConvenio?: string | null;
  tokenTransaccional?: string | null;
}
