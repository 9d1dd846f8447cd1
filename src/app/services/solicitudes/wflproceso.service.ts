import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';

/** The processes through which the back office takes what members file. */
export const tipoProceso = {
  credito: 1,
  aportes: 2,
  ahorroVista: 3,
  ahorroContractual: 4,
  cdat: 5,
  pago: 7,
  consignacion: 8,
} as const;

/** The state in which every record leaves the app; the later ones are the back office's. */
export const estadoRadicado = 'Radicación';

/** What every filed record has. The savings applications add members of their own. */
export interface RegistroProceso {
  wflTipoProcesoId: number;
  monto: Monto;
  estado: typeof estadoRadicado;
  nota?: string;
  /** The application itself, as JSON text. */
  dataJson: string;
}

export type RespuestaRadicacion = Respuesta<{ nroSolicitud?: number | string }>;

interface Proceso extends Pick<RegistroProceso, 'wflTipoProcesoId' | 'monto' | 'nota'> {
  contenido: object;
}

/** The record of a credit, a payment or a deposit: the common members alone. */
export const registroComun = (
  usuario: Usuario,
  { contenido, wflTipoProcesoId, monto, nota }: Proceso,
) =>
  ({
    dataJson: JSON.stringify(contenido),
    wflTipoProcesoId,
    ...ids(usuario),
    tipoIdentificacion: usuario.tipoIdentificacion,
    identificacion: usuario.identificacion,
    monto,
    estado: estadoRadicado,
    nota,
  }) as const;

/** Files records for the back office. The app never reads one back. */
@Injectable({ providedIn: 'root' })
export class WflprocesoService {
  private readonly directa = inject(OperacionDirecta);

  /** The two members of the body travel in the order in which they are given. */
  radicar<Registro extends RegistroProceso>(cuerpo: {
    usuario: Usuario;
    objetoVO: Registro;
  }): Observable<RespuestaRadicacion> {
    const { usuario } = cuerpo;
    return this.directa.enviar('wflproceso/guardar-service', cuerpo, { usuario, metodo: 'PUT' });
  }
}
