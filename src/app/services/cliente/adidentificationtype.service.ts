import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';

export interface TipoIdentificacion {
  adIdentificationtypeId: number;
  code: number | string;
  name: string;
  description?: string;
  /** A regular expression that the document number must match. */
  mask?: string;
}

/** A mobile operator; a top-up sends its `value`. */
export interface Operador {
  name: string;
  value: string;
}

/** The lists that forms choose from: identification types, mobile operators, banks. */
@Injectable({ providedIn: 'root' })
export class AdidentificationtypeService {
  private readonly dax = inject(DaxClientService);

  listarTipoOperadores(usuario: Usuario): Observable<Respuesta<unknown, Operador>> {
    const objetoVO = { ...ids(usuario), adReferenceId: '800730' };
    return this.dax.daxService({ usuario, objetoVO }, 501, 'B', usuario);
  }

  /** The types for an agent's customers. They stand under ids of their own, not the app's. */
  listarTipoDocumentos_SinLogin(): Observable<Respuesta<unknown, TipoIdentificacion>> {
    return this.dax.daxService({ objetoVO: { adClientId: 0, adOrgId: 20 } }, 502, 'A');
  }

  listarTipoDocumentos(usuario: Usuario): Observable<Respuesta<unknown, TipoIdentificacion>> {
    return this.dax.daxService({ usuario, objetoVO: ids(usuario) }, 503, 'B', usuario);
  }

  /** One identification type, for its name. */
  listarTipoDocumentosEdicion(
    usuario: Usuario,
    adIdentificationtypeId: number | string | undefined,
  ): Observable<Respuesta<TipoIdentificacion>> {
    const objetoVO = { ...ids(usuario), adIdentificationtypeId };
    return this.dax.daxService({ usuario, objetoVO }, 504, 'B', usuario);
  }

  /** One bank, for its name. */
  listarBancoEdicion(
    usuario: Usuario,
    admBancoId: number | string,
  ): Observable<Respuesta<{ nombre: string }>> {
    const objetoVO = { ...ids(usuario), admBancoId };
    return this.dax.daxService({ usuario, objetoVO }, 505, 'B', usuario);
  }
}
