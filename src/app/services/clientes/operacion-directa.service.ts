import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import type { Usuario } from '@app/models/usuario';
import { cabeceras } from './cabeceras';
import { unaRespuesta } from './una-respuesta';

interface Opciones {
  /** Whose session the operation needs. Without one it is public and sends the content type alone. */
  usuario?: Usuario;
  /** POST when left out. */
  metodo?: 'POST' | 'PUT';
  /** Headers other than the usual ones. */
  cabeceras?: Record<string, string>;
  /** Base address of a server other than the cooperative's own. */
  servidor?: string;
  /** For the one operation that answers plain text. */
  texto?: boolean;
  /** The answer is told even after the member has signed out. */
  trasLaSalida?: boolean;
  /** Keeps the body out of the log: it has a secret where the logger can't tell it. */
  reservada?: boolean;
}

/** Client of the back-end operations that have an address of their own. */
@Injectable({ providedIn: 'root' })
export class OperacionDirecta {
  private readonly http = inject(HttpClient);
  private readonly sesion = inject(SesionEnCurso);
  private readonly consola = inject(Consola);
  private readonly config = inject(AppConfig).configuracion;

  enviar<T>(ruta: string, cuerpo: unknown, opciones: Opciones = {}): Observable<T> {
    const {
      usuario,
      metodo = 'POST',
      servidor = this.config.Url,
      texto = false,
      trasLaSalida = false,
      reservada = false,
    } = opciones;
    this.consola.Debug('Operacion directa', reservada ? { ruta } : { ruta, cuerpo });
    const peticion = this.http.request(metodo, servidor + this.config.Paths + ruta, {
      body: cuerpo,
      headers: opciones.cabeceras ?? cabeceras(usuario),
      // The typings offer no union of both.
      responseType: (texto ? 'text' : 'json') as 'json',
    }) as Observable<T>;
    return unaRespuesta(peticion, trasLaSalida ? undefined : this.sesion.vigenciaDelSocio());
  }
}
