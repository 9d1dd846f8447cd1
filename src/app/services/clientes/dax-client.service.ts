import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { throwError, type Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import type { Usuario } from '@app/models/usuario';
import { unaRespuesta } from './una-respuesta';

/** "A" and "W" are open to everybody, "B" needs a session. */
export type LetraCabecera = 'A' | 'B' | 'W';

/** Client of the central-service gateway, which runs numbered operations. */
@Injectable({ providedIn: 'root' })
export class DaxClientService {
  private readonly http = inject(HttpClient);
  private readonly sesion = inject(SesionEnCurso);
  private readonly consola = inject(Consola);
  private readonly appConfig = inject(AppConfig);
  private readonly config = this.appConfig.configuracion;

  daxService<T>(
    datos: unknown,
    codigo: number,
    letra: LetraCabecera,
    usuario?: Partial<Pick<Usuario, 'username' | 'token'>>,
  ): Observable<T> {
    if (letra === 'B' && !usuario) return sinSesion();

    const cabecera = {
      header: letra,
      codigo,
      username: usuario?.username,
      serial: this.config.serialServicio,
      token: usuario?.token,
      adClientId: this.config.AdClientId,
      adOrgId: this.config.OrgId,
    };
    this.consola.Warn('Servicio centralizado', {
      infoServicioCentralizado: cabecera,
      objeto: datos,
    });
    if (letra !== 'B') this.appConfig.setllaveActiva(this.config.llaveServicio);

    const peticion = this.http.post<T>(
      `${this.config.Url}${this.config.Paths}centralizador/consumir`,
      // Both parts travel as text inside the body.
      { infoServicioCentralizado: JSON.stringify(cabecera), objeto: JSON.stringify(datos) },
    );
    return unaRespuesta(peticion, this.sesion.vigenciaDelSocio());
  }
}

/** What the back end itself would answer, without asking it. */
const sinSesion = (): Observable<never> =>
  throwError(
    () =>
      new HttpErrorResponse({
        status: 406,
        error: 'No se encontró sesión activa, debes volver a ingresar.',
      }),
  );
