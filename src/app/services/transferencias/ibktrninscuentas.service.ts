import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '../../commons/respuestas/respuesta';
import type { Usuario } from '../../models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';

/** An account of somebody else that the member has enrolled to send money to. */
export interface CuentaInscrita {
  ibktrnInsCuentasId: number | string;
  /** What the member calls the account. */
  numCuentaDestAlias?: string;
  /** May have blanks around it, and is sent with them. */
  numeroCuentaDest: string;
  nombreTitular?: string;
  identificacionDest?: string;
  tipoIdentificacionDest?: number | string;
  /** "E" is an account in the cooperative itself, "O" one in another bank. */
  tipo?: string;
  tipoR?: string;
  /** Of an account in the cooperative. */
  tipoProductoDest?: string;
  /** These two are of an account in another bank. */
  bancoIdDest?: number | string;
  tipoCuentaDest?: string;
  /** The number of the picture that the member chose for it, from "1" to "12". */
  imagenContacto?: string;
}

/** The accounts that a member has enrolled to send money to. */
@Injectable({ providedIn: 'root' })
export class IbktrninscuentasService {
  private readonly dax = inject(DaxClientService);

  listarCuentasIns(usuario: Usuario): Observable<Respuesta<unknown, CuentaInscrita>> {
    const { identificacion, tipoIdentificacion } = usuario;
    const objetoVO = { ...ids(usuario), identificacion, tipoIdentificacion };
    return this.dax.daxService({ usuario, objetoVO }, 2003, 'B', usuario);
  }
}
