import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import type { Datafono } from '@app/models/datafono.model';
import type { Usuario } from '@app/models/usuario';
import { DaxClientService } from '../clientes/dax-client.service';
import { ids } from '../cuerpo';
import type { Cobro } from '../transacciones/cobro';

/** What has come into a merchant's accounts. */
@Injectable({ providedIn: 'root' })
export class TransferencialumiraService {
  private readonly dax = inject(DaxClientService);

  /** A terminal's sales that were paid into one account; the dates are "DD/MM/YYYY HH:mm:ss". */
  listarDetalleProductoLumira(
    usuario: Usuario,
    datafono: Datafono,
    cuenta: CuentaLumira,
    fechas: { fechaInicial: string; fechaFinal: string },
  ): Observable<Respuesta<unknown, Cobro>> {
    const objetoVO = {
      ...ids(usuario),
      ibktrnDatafonoId: datafono.ibktrnDatafonoId,
      productoDest: cuenta.numCuentadestinoTransaccion,
      cBpartnerId: datafono.cBpartnerId,
      cBpartnerLocationId: datafono.cBpartnerLocationId,
      estado: 'E',
      fechaFinal: fechas.fechaFinal,
      fechaInicial: fechas.fechaInicial,
    };
    return this.dax.daxService({ usuario, objetoVO }, 301, 'B', usuario);
  }
}
