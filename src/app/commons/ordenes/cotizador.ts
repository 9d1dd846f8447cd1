import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Comision, RespuestaComision } from './comision';
import type { Mensaje } from '../mensajemodal/mensaje';
import { fallo, rechazado, validando } from '../mensajemodal/mensajes-comunes';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { Consultas } from '../respuestas/consultas';
import type { Lectura } from '../respuestas/lectura';
import { esRechazo, textoRechazo } from '../respuestas/respuesta';

/** Asks what a movement costs, and tells the member why there is no quote. */
export class Cotizador {
  private readonly consultas = new Consultas();
  private readonly mensajes = inject(MensajeService);

  async cotizar(
    llamada: Observable<RespuestaComision>,
    carga = validando,
  ): Promise<Comision | undefined> {
    const { comision, aviso } = leerCotizacion(await this.consultas.leer(carga, llamada));
    if (aviso) this.mensajes.mostrarMensaje(aviso);
    return comision;
  }
}

/** What a movement costs, or what tells the member why nobody knows. */
export function leerCotizacion(lectura: Lectura<RespuestaComision | null>): {
  comision?: Comision;
  aviso?: Mensaje;
} {
  if (!lectura.ok) return { aviso: fallo(lectura.falla) };
  const comision = leerComision(lectura.valor);
  return comision ? { comision } : { aviso: rechazado(textoRechazo(lectura.valor ?? {})) };
}

/** The quote in an answer; absent when it was refused, or nothing was quoted. */
export const leerComision = (respuesta: RespuestaComision | null): Comision | undefined =>
  respuesta && !esRechazo(respuesta) ? (respuesta.sedpeComisionesDTO ?? undefined) : undefined;
