/*
 * Asks the back end for the banks that can receive a transfer. It keeps no state and hands the
 * answer back as an observable, untouched.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';

export interface Banco {
  admBancoId: number | string;
  codigo: string;
  nombre: string;
}

/** The banks to which a member can send money. */
@Injectable({ providedIn: 'root' })
export class AdmbancoService {
  private readonly directa = inject(OperacionDirecta);

  listarEntidades(usuario: Usuario): Observable<Respuesta<unknown, Banco>> {
    const cuerpo = { usuario, objetoVO: ids(usuario) };
    // The user goes in twice, inside the body and again in the options.
    return this.directa.enviar('admbanco/listar-service', cuerpo, { usuario });
  }
}
