/*
 * Shows the avatar picker and saves the pending account with the picture that is tapped. The tap
 * goes through guardadoDe, which names the service method and the messages, then through Ordenes,
 * which runs the call under the loading message. The reading is judged, and contarFin turns the
 * verdict into the closing message.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { leer } from '@app/commons/respuestas/lectura';
import {
  IbktrninscuentasService,
  type CuentaNueva,
} from '@app/services/transferencias/ibktrninscuentas.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { hechaSiDiceOK, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentaFavorita } from '../comun/cuenta-favorita';
import { ElegirAvatar } from '@app/components/avatar/elegir-avatar';
import { guardadoDe } from './guardados';

/** The last step of enrolling an account: a tap on a picture saves it. */
@Component({
  selector: 'app-registrocuentaselimg',
  imports: [ElegirAvatar],
  template: '<app-elegir-avatar [disabled]="!cuenta" (elegida)="imagenSeleccionada($event)" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrocuentaselimgPage {
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly usuario = socioActual();
  private readonly ordenes = inject(Ordenes);

  protected readonly cuenta = cuentaFavorita<CuentaNueva>('registrocuentaselimg');

  protected async imagenSeleccionada(imagen: string): Promise<void> {
    const { cuenta } = this;
    // The picker is disabled without an account; this check also narrows the type for the calls
    // below.
    if (!cuenta) return;
    // What is left in errores is rechazada and fallida, handed to contarFin as they are.
    const { guardar, carga, hecha, ...errores } = guardadoDe(cuenta);
    await this.ordenes.ordenar(carga, async () => {
      // Called through the service object, so the method keeps its own this.
      const lectura = await leer(this.inscritas[guardar](this.usuario, cuenta, imagen));
      return contarFin(juzgarOrden(lectura, hechaSiDiceOK), {
        pagina: 'gestionarcuenta',
        hecha: () => hecha,
        desconocida:
          'No recibimos respuesta y no sabemos si la cuenta quedó registrada. Antes de repetirlo, búscala en tu lista de favoritos.',
        ...errores,
      });
    });
  }
}
