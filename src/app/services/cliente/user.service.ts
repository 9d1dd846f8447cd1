import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids, type Documento } from '../cuerpo';

/** The account behind a sign-in. It is stored whole, with members that the app never reads. */
export interface CuentaUsuario {
  mobile?: string;
  firstname?: string;
  lastname?: string;
  phone?: string;
  email?: string;
}

/** The accounts of members. */
@Injectable({ providedIn: 'root' })
export class UserService {
  private readonly directa = inject(OperacionDirecta);

  getInformacionUsuario(usuario: Usuario): Observable<Respuesta<CuentaUsuario>> {
    const objetoVO = { ...ids(usuario), adUserId: usuario.userId };
    return this.directa.enviar('aduser/consultar-service', { objetoVO, usuario }, { usuario });
  }

  guardarUsuario(usuario: Usuario, cuenta: CuentaUsuario): Observable<Respuesta<CuentaUsuario>> {
    return this.directa.enviar(
      'aduser/actualizar-service',
      { objetoVO: cuenta, usuario },
      { usuario },
    );
  }

  /** The account of whoever a document belongs to. Its type is an `adIdentificationtypeId`. */
  consultarDatosUsuario(
    { tipoIdentificacion, identificacion }: Documento,
    usuario: Usuario,
  ): Observable<Respuesta<CuentaUsuario>> {
    const objetoVO = {
      ...ids(usuario),
      identificationType: String(tipoIdentificacion),
      identification: identificacion,
    };
    return this.directa.enviar('aduser/consultar-nu-service', { objetoVO, usuario }, { usuario });
  }
}
