import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../../clientes/operacion-directa.service';
import { ids } from '../../cuerpo';

export interface DatosConsolidados {
  ibkcuAddressVO?: { mobile?: string };
  ibkcuCustomermasterVO?: Partial<
    Record<'givenname' | 'givenname2' | 'lastname' | 'lastname2' | 'identification', string>
  >;
}

/** A client's personal data, from a server of their own. No screen calls it: they read `socioActual()`. */
@Injectable({ providedIn: 'root' })
export class CondatospersonalesService {
  private readonly directa = inject(OperacionDirecta);
  private readonly config = inject(AppConfig).configuracion;

  consultarDatos(usuario: Usuario): Observable<DatosConsolidados> {
    const { identificacion, userId } = usuario;
    return this.directa.enviar(
      'condaper/cdp-service',
      { usuario, objetoVO: { ...ids(usuario), identificacion, userId } },
      { usuario, servidor: this.config.UrlDatosPersonales },
    );
  }
}
