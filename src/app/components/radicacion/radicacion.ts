import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { contarSolicitud, type FinSolicitud } from './fin-radicacion';
import type { RespuestaRadicacion } from '@app/services/solicitudes/wflproceso.service';

/** Files the applications for savings. */
@Injectable({ providedIn: 'root' })
export class Radicacion {
  private readonly ordenes = inject(Ordenes);

  /** An order is on its way, maybe from a page that has been left. No other starts meanwhile. */
  readonly activa = this.ordenes.activo;

  /** Files once, and tells how it ended. The application's number can't be looked up later. */
  radicar(
    carga: Omit<Mensaje, 'Tipo'>,
    llamada: Observable<RespuestaRadicacion>,
    fin?: FinSolicitud,
  ): Promise<void> {
    const orden = async () => contarSolicitud(await leer(llamada), fin);
    return this.ordenes.ordenar(carga, orden, { cierre: 'nadie' });
  }
}
