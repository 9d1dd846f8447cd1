import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { fallo, rechazado, validando } from '../../../../commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { Consultas } from '../../../../commons/respuestas/consultas';
import { esRechazo, textoRechazo } from '../../../../commons/respuestas/respuesta';
import type { Comision, RespuestaComision } from '../../../../services/cliente/giros.service';

/** Asks what a movement costs, and tells the member why there is no quote. */
export class Cotizador {
  private readonly consultas = new Consultas();
  private readonly mensajes = inject(MensajeService);

  async cotizar(llamada: Observable<RespuestaComision>): Promise<Comision | undefined> {
    const lectura = await this.consultas.leer(validando, llamada);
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
