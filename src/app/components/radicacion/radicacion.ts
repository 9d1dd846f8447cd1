import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { PedidoConfirmacion } from '@app/commons/confirmacion/confirmacion';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { contarSolicitud, type FinSolicitud } from './fin-radicacion';
import type { RespuestaRadicacion } from '@app/services/solicitudes/wflproceso.service';

/** Has the member confirm an application of any kind, and files those for savings. */
@Injectable({ providedIn: 'root' })
export class Radicacion {
  private readonly mensajes = inject(MensajeService);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly ordenes = inject(Ordenes);

  /** An order is on its way, maybe from a page that has been left. No other starts meanwhile. */
  readonly activa = this.ordenes.activo;

  /**
   * Gives the code that the application carries, which the password leaves out. Gives nothing when the
   * member has not confirmed; the fifth wrong password is told with `sinIntentos` and leads to `pagina`.
   */
  async confirmar(
    pedido: PedidoConfirmacion,
    sinIntentos: string,
    pagina = 'solicitudes',
  ): Promise<{ otp?: string } | undefined> {
    const respuesta = await this.confirmacion.confirmar(pedido);
    if (respuesta.tipo === 'confirmada') return { otp: respuesta.otp };
    if (respuesta.tipo === 'demasiados intentos') {
      await this.mensajes.mostrarMensaje(errorHacia(pagina, { Mensaje: sinIntentos })).concluido;
    }
    if (respuesta.tipo === 'fallida') {
      await this.mensajes.mostrarMensaje(fallo(respuesta.falla)).concluido;
    }
    return undefined;
  }

  /** Files once, and tells how it ended over whatever page is shown by then. */
  radicar(
    carga: Omit<Mensaje, 'Tipo'>,
    llamada: Observable<RespuestaRadicacion>,
    fin?: FinSolicitud,
  ): Promise<void> {
    return this.ordenes.ordenar(carga, async () => contarSolicitud(await leer(llamada), fin));
  }
}
