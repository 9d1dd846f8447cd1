import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import type { Datafono } from '@app/models/datafono.model';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';
import type { Comercio } from './datafono.service';

/** The wallet accounts that a merchant's sales are paid into. */
@Injectable({ providedIn: 'root' })
export class ProductolumiraService {
  private readonly dax = inject(DaxClientService);

  listarProductosLumira(usuario: Usuario, { cBpartnerId }: Comercio): Observable<Respuesta> {
    const objetoVO = { cBpartnerId, ...ids(usuario) };
    return this.dax.daxService({ usuario, objetoVO }, 201, 'B', usuario);
  }

  /** The accounts into which the sales of a terminal's merchant are settled. */
  listarProductosLumiraConfiguracionLumira(
    usuario: Usuario,
    { cBpartnerId }: Datafono,
  ): Observable<Respuesta<unknown, CuentaLumira>> {
    const objetoVO = { ...ids(usuario), cBpartnerId };
    return this.dax.daxService({ usuario, objetoVO }, 202, 'B', usuario);
  }
}
