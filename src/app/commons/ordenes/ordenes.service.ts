import { inject, Injectable } from '@angular/core';
import type { PedidoConfirmacion } from '../confirmacion/confirmacion';
import { ConfirmacionService } from '../confirmacion/confirmacion.service';
import { fallo, validando } from '../mensajemodal/mensajes-comunes';
import type { Mensaje } from '../mensajemodal/mensaje';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { Ocupado } from '../sesion/ocupado';
import { errorHacia } from './mensajes';

export interface OrdenPorConfirmar {
  confirmacion: PedidoConfirmacion;
  /** The route to which the fifth wrong password leads. */
  sinIntentos: string;
  /** What the loading window says meanwhile; the usual texts when left out. */
  carga?: Omit<Mensaje, 'Tipo'>;
  /**
   * Gives the order, and gives the message that tells how it ended; none when the page itself
   * tells it.
   */
  ordenar: () => Promise<Mensaje | undefined>;
}

/**
 * Confirms and gives orders, of money or of records, one at a time in the whole app. It outlives the page:
 * whoever leaves while an order is on its way is still told how it ended, and can't order it again.
 */
@Injectable({ providedIn: 'root' })
export class Ordenes {
  private readonly mensajes = inject(MensajeService);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly ocupado = new Ocupado();

  readonly activo = this.ocupado.activo;

  confirmarYOrdenar({
    confirmacion,
    sinIntentos,
    carga = validando,
    ordenar,
  }: OrdenPorConfirmar): Promise<void> {
    return this.ocupado.correr(async () => {
      const respuesta = await this.confirmacion.confirmar(confirmacion);
      switch (respuesta.tipo) {
        case 'confirmada':
          return this.contar(carga, ordenar());
        case 'demasiados intentos':
          return this.mensajes.mostrarMensaje(
            errorHacia(sinIntentos, { Mensaje: 'Excedió el número de intentos.' }),
          ).concluido;
        case 'fallida':
          return this.mensajes.mostrarMensaje(fallo(respuesta.falla)).concluido;
        default:
          return undefined;
      }
    });
  }

  /** Orders what needs no confirmation. */
  ordenar(carga: Omit<Mensaje, 'Tipo'>, orden: OrdenPorConfirmar['ordenar']): Promise<void> {
    return this.ocupado.correr(() => this.contar(carga, orden()));
  }

  /** For what can't wait for another order, as the block of a card. The page keeps its own taps apart. */
  ordenarSinTurno(
    carga: Omit<Mensaje, 'Tipo'>,
    orden: OrdenPorConfirmar['ordenar'],
  ): Promise<void> {
    return this.contar(carga, orden());
  }

  /** For an order of several steps, which opens its windows itself. */
  enExclusiva(pasos: () => Promise<unknown>): Promise<void> {
    return this.ocupado.correr(pasos);
  }

  private async contar(
    carga: Omit<Mensaje, 'Tipo'>,
    orden: Promise<Mensaje | undefined>,
  ): Promise<void> {
    const mensaje = await this.mensajes.mientras(carga, orden);
    // Whatever page the member has gone to may have windows of its own.
    if (mensaje) await this.mensajes.mostrarMensaje(mensaje, { hastaLeer: true }).concluido;
  }
}
