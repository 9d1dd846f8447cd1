import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids, idsPublicos } from '../cuerpo';

/** Checks and changes a member's password. */
@Injectable({ providedIn: 'root' })
export class SeguridadService {
  private readonly dax = inject(DaxClientService);
  private readonly config = inject(AppConfig).configuracion;

  /** Checks the current password before a new one is asked for. */
  verificarClaveActual(usuario: Usuario, claveActual: string): Observable<Respuesta> {
    const datos = { ...ids(usuario), username: usuario.username, password: claveActual };
    return this.dax.daxService(datos, 6001, 'B', usuario);
  }

  actualizarClave(
    usuario: Usuario,
    claveActual: string,
    claveNueva: string,
  ): Observable<Respuesta> {
    const datos = {
      ...ids(usuario),
      confirmNewPassword: claveNueva,
      identificacion: usuario.identificacion,
      newPassword: claveNueva,
      password: claveActual,
      tipoIdentificacion: usuario.tipoIdentificacion,
      token: usuario.token,
      userId: usuario.userId,
      username: usuario.username,
    };
    return this.dax.daxService(datos, 6002, 'B', usuario);
  }

  /** Checks the password that confirms an operation. */
  verificarClave(usuario: Usuario, claveActual: string): Observable<Respuesta> {
    const objetoVO = {
      ...idsPublicos(this.config),
      password: claveActual,
      username: usuario.username,
    };
    return this.dax.daxService({ objetoVO, usuario }, 6003, 'B', usuario);
  }
}
