import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '../../commons/respuestas/respuesta';
import type { Usuario } from '../../models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';

/** Who a mobile number belongs to. */
export interface SocioPorCelular {
  /** An `adIdentificationtypeId`. */
  identificationType: number | string;
  identification: string;
  name?: string;
}

/** Finds members for whoever pays them or sells to them. */
@Injectable({ providedIn: 'root' })
export class VentaService {
  private readonly dax = inject(DaxClientService);

  /** Finds a member by mobile number. When nobody has it, the call fails with a text that says so. */
  ConsultarNumero(usuario: Usuario, mobile: string): Observable<Respuesta<SocioPorCelular>> {
    return this.dax.daxService(
      { usuario, objetoVO: { ...ids(usuario), mobile } },
      405,
      'B',
      usuario,
    );
  }
}
