/*
 * Works out which buttons a message window has and answers the dialog with the exit that belongs
 * to the one tapped. It does not navigate itself: `MensajeService` waits for the answer and then
 * opens the page.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogo } from '../dialogos/dialogo';
import type { Mensaje } from './mensaje';
import { salidaExtra, salidaPrincipal, type Salida } from './salida';

/** The inside of a message window. It answers with what is to follow. */
@Component({
  selector: 'app-mensajemodal',
  imports: [IonButton],
  templateUrl: './mensajemodal.page.html',
  styleUrl: './mensajemodal.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MensajemodalPage {
  private readonly dialogo = inject<Dialogo<Salida>>(Dialogo);

  readonly ventanaMensaje = input.required<Mensaje>();

  /**
   * Only null and undefined mean no second button, so `false` or an empty text still adds one.
   */
  protected readonly btnPersonalizado = computed(() => {
    const { Boton_extra } = this.ventanaMensaje();
    return Boton_extra !== undefined && Boton_extra !== null;
  });
  /**
   * A loading window has no main button, unless a second button is given: then both show.
   */
  protected readonly ocultarBoton = computed(
    () => this.ventanaMensaje().Tipo === 'Carga' && !this.btnPersonalizado(),
  );

  protected accionBoton(): void {
    this.dialogo.responder(salidaPrincipal(this.ventanaMensaje()));
  }

  protected accionBotonExtra(): void {
    this.dialogo.responder(salidaExtra(this.ventanaMensaje()));
  }
}
