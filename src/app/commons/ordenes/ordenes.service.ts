import { inject, Injectable } from '@angular/core';
import type { PedidoDePrueba } from '../confirmacion/confirmacion';
import { ConfirmacionService } from '../confirmacion/confirmacion.service';
import { validando } from '../mensajemodal/mensajes-comunes';
import type { Mensaje } from '../mensajemodal/mensaje';
import { MensajeService, type OpcionesEspera } from '../mensajemodal/mensaje.service';
import { Ocupado } from '../sesion/ocupado';
import { SesionEnCurso } from '../sesion/sesion-en-curso';
import { sinContinuar } from '../sin-continuar';

export interface OrdenPorConfirmar extends OpcionesEspera {
  confirmacion: PedidoDePrueba;
  /** What the loading window says meanwhile; the usual texts when left out. */
  carga?: Carga;
  ordenar: Orden;
}

type Carga = Omit<Mensaje, 'Tipo'>;

/**
 * Gives the order, and gives the message that tells how it ended; none when the page itself tells it.
 */
type Orden = () => Promise<Mensaje | undefined>;

/**
 * Confirms and gives orders, of money or of records, one at a time in the whole app. It outlives the page:
 * whoever leaves while an order is on its way is still told how it ended, and can't order it again.
 *
 * A sign-out drops what was still to follow. So nobody may close the loading window (`cierre: 'nadie'`) of an
 * order whose answer can't be had again, as a code, or after which the app has a step left to do.
 */
@Injectable({ providedIn: 'root' })
export class Ordenes {
  private readonly mensajes = inject(MensajeService);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly sesion = inject(SesionEnCurso);
  private readonly ocupado = new Ocupado();

  readonly activo = this.ocupado.activo;

  confirmarYOrdenar(orden: OrdenPorConfirmar): Promise<void> {
    const { confirmacion, carga = validando, ordenar, cierre } = orden;
    return this.ocupado.correr(async () => {
      const confirmada = await this.confirmacion.pedirPrueba(confirmacion);
      if (confirmada) await this.contar(carga, ordenar(), { cierre });
    });
  }

  /** Orders what needs no confirmation. */
  ordenar(carga: Carga, orden: Orden, espera?: OpcionesEspera): Promise<void> {
    return this.ocupado.correr(() => this.contar(carga, orden(), espera));
  }

  /** For what can't wait for another order, as the block of a card. The page keeps its own taps apart. */
  ordenarSinTurno(carga: Carga, orden: Orden): Promise<void> {
    return this.contar(carga, orden());
  }

  /** For an order of several steps, which opens its windows itself. */
  enExclusiva(pasos: () => Promise<unknown>): Promise<void> {
    return this.ocupado.correr(pasos);
  }

  private async contar(
    carga: Carga,
    orden: ReturnType<Orden>,
    espera?: OpcionesEspera,
  ): Promise<void> {
    // A newcomer has no session that the sign-in page could end.
    const vigente = this.sesion.vigenciaDelSocio();
    const mensaje = await this.mensajes.mientras(carga, orden, espera);
    // A wait with a time limit ends even after a sign-out, when nothing may be told any more.
    if (!vigente()) return sinContinuar();
    // Whatever page the member has gone to may have windows of its own.
    if (mensaje) await this.mensajes.mostrarMensaje(mensaje, { cierre: 'tras leer' }).concluido;
  }
}
