import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Comision, RespuestaComision } from './comision';
import { fallo, rechazado, validando } from '../mensajemodal/mensajes-comunes';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { Consultas } from '../respuestas/consultas';
import { esRechazo, textoRechazo } from '../respuestas/respuesta';

/** Asks what a movement costs, and tells the member why there is no quote. */
export class Cotizador {
  private readonly consultas = new Consultas();
  private readonly mensajes = inject(MensajeService);

  async cotizar(
    llamada: Observable<RespuestaComision>,
    carga = validando,
  ): Promise<Comision | undefined> {
    const lectura = await this.consultas.leer(carga, llamada);
    const comision = lectura.ok ? leerComision(lectura.valor) : undefined;
    if (!comision) {
      this.mensajes.mostrarMensaje(
        lectura.ok ? rechazado(textoRechazo(lectura.valor ?? {})) : fallo(lectura.falla),
      );
    }
    return comision;
  }
}

/** The quote in an answer; absent when it was refused, or nothing was quoted. */
export const leerComision = (respuesta: RespuestaComision | null): Comision | undefined =>
  respuesta && !esRechazo(respuesta) ? (respuesta.sedpeComisionesDTO ?? undefined) : undefined;
