import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';

/** Savings or current, for instance. */
export interface TipoCuenta {
  name: string;
  value: string;
  description: string;
}

export interface MotivoBloqueo {
  value: string;
  description: string;
}

/** Lists that the back end keeps under a number. */
@Injectable({ providedIn: 'root' })
export class AdreflistService {
  private readonly directa = inject(OperacionDirecta);

  /** The reasons to block a debit card. This list's number travels as a number. */
  listarMotivos(usuario: Usuario): Observable<Respuesta<unknown, MotivoBloqueo>> {
    const objetoVO = { ...ids(usuario), adReferenceId: 101502 };
    return this.directa.enviar('adreflist/listar-service', { usuario, objetoVO }, { usuario });
  }

  /** The types that an account in another bank can have. */
  listarTipoC(usuario: Usuario): Observable<Respuesta<unknown, TipoCuenta>> {
    const objetoVO = { ...ids(usuario), adReferenceId: '800608' };
    return this.directa.enviar('adreflist/listar-service', { usuario, objetoVO }, { usuario });
  }
}
