/*
 * Removes an enrolled account and settles what the member sees afterwards. The request runs inside
 * ordenes.ordenar; its answer is judged by juzgarOrden, and contarFin turns the verdict into the
 * message to return. A completed removal can skip that message and lead straight to the list,
 * provided the caller asked for it and the page is still on screen.
 */
import { inject } from '@angular/core';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { esperaUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { esRechazoSinOK } from '@app/commons/respuestas/respuesta';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** In what the pages that remove an account differ. */
export interface Eliminacion {
  carga: Omit<Mensaje, 'Tipo'>;
  /**
   * Left to the caller because each page chooses where a failed request leads and what it says.
   */
  fallida: (falla: Falla) => Mensaje;
  /** A removal leads on without a window. Only those who have left the page meanwhile get one. */
  sinConfirmacion?: boolean;
}

export const eliminando = esperaUnMomento('Eliminando cuenta.');

/** Removes an enrolled account, for a page that makes one of these as a field. */
export class EliminarInscrita {
  /**
   * These fields call inject(), so the class must be created in an injection context.
   */
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly ordenes = inject(Ordenes);
  private readonly navegacion = inject(Navegacion);
  private readonly enPantalla = enPantalla();
  private readonly usuario = socioActual();

  eliminar(
    cuenta: CuentaInscrita,
    { carga, fallida, sinConfirmacion }: Eliminacion,
  ): Promise<void> {
    return this.ordenes.ordenar(carga, async () => {
      const lectura = await leer(this.inscritas.eliminarCuentaInterna(this.usuario, cuenta));
      const veredicto = juzgarOrden(lectura, {
        prueba: bastaLaRespuesta,
        rechaza: esRechazoSinOK,
      });
      // enPantalla is called after the answer has arrived, so it reflects where the member is now
      // and not where the removal began. Without this check, someone who had moved on would be
      // pulled away to the list.
      if (veredicto.tipo === 'hecha' && sinConfirmacion && this.enPantalla()) {
        // Awaited so that the order doesn't end before the navigation does; the undefined that
        // follows means there is no message to show.
        await this.navegacion.raiz('gestionarcuenta');
        return undefined;
      }
      // Reached by every other outcome, including a completed removal whose member has already
      // left the page.
      return contarFin(veredicto, {
        pagina: 'gestionarcuenta',
        hecha: () => ({
          Titulo: 'Eliminando cuenta',
          Datos: 'Se eliminó la cuenta correctamente.',
        }),
        desconocida:
          'No recibimos respuesta y no sabemos si la cuenta se eliminó. Míralo en tu lista de favoritos.',
        // Uses || so that an empty text, and not just a missing one, gets the default sentence.
        rechazada: (texto) =>
          errorHacia('gestionarcuenta', {
            Mensaje: texto || 'No fue posible eliminar la cuenta, inténtalo nuevamente.',
          }),
        fallida,
      });
    });
  }
}
