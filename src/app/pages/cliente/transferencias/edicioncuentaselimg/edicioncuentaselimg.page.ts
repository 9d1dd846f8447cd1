/*
 * Saves a changed account once a picture is tapped. The account comes from cuentaFavorita with the
 * changes already in it, and the tap adds the picture's name. The update runs inside
 * ordenes.ordenar, its reading is judged by juzgarOrden, and contarFin turns the verdict into a
 * message and a page to go to.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { cargandoInformacion } from '@app/commons/mensajemodal/mensajes-comunes';
import { leer } from '@app/commons/respuestas/lectura';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { hechaSiDiceOK, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaFavorita } from '../comun/cuenta-favorita';
import { ElegirAvatar } from '@app/components/avatar/elegir-avatar';

/** The last step of changing an enrolled account: a tap on a picture saves the whole change. */
@Component({
  selector: 'app-edicioncuentaselimg',
  imports: [ElegirAvatar],
  template: '<app-elegir-avatar [disabled]="!cuenta" (elegida)="imagenSeleccionada($event)" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EdicioncuentaselimgPage {
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  protected readonly cuenta = cuentaFavorita<CuentaInscrita>('edicioncuentaselimg');

  protected async imagenSeleccionada(imagen: string): Promise<void> {
    const { cuenta } = this;
    // The picker is disabled without an account, but the check is also what lets the compiler
    // treat it as present below.
    if (!cuenta) return;
    await this.ordenes.ordenar(cargandoInformacion, async () => {
      // The judging needs a finished reading, so the call is awaited before juzgarOrden sees it.
      const lectura = await leer(this.inscritas.actualizarCuenta(this.usuario, cuenta, imagen));
      return contarFin(juzgarOrden(lectura, hechaSiDiceOK), {
        pagina: 'gestionarcuenta',
        hecha: () => ({
          Titulo: ' ',
          Datos: 'La información de la cuenta se editó correctamente.',
        }),
        desconocida:
          'No recibimos respuesta y no sabemos si la cuenta se editó. Míralo en tu lista de favoritos.',
        // An answer that refuses the change leads back to gestionarcuenta, while a failed call
        // leads to home with its failure.
        rechazada: () =>
          errorHacia('gestionarcuenta', { Datos: 'Su registro no se pudo procesar en el CORE.' }),
        fallida: (falla) => errorHacia('home', { Error: falla }),
      });
    });
  }
}
