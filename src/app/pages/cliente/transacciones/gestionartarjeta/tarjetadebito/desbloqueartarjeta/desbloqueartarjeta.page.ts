/*
 * Loads the temporary blocks that still stand and sends the order to lift the chosen one. The list
 * is requested as the page is built, the choice is held in a signal, and the order reads that
 * signal once at its start. Ordenes runs the order, and contarBloqueo makes the closing message
 * out of the answer and the texts given here.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { TarjetaService, type Bloqueo } from '@app/services/transacciones/tarjeta.service';
import { contarBloqueo, listaDeBloqueos, numeroDe } from '../bloqueos';
import { DosToques } from '../dos-toques';

/** Lifts a temporary block from one of the member's debit cards. */
@Component({
  selector: 'app-desbloqueartarjeta',
  imports: [DosToques, ElegirOpcion, EstadoLista, HeaderComponent, IonContent],
  templateUrl: './desbloqueartarjeta.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DesbloqueartarjetaPage {
  private readonly servicio = inject(TarjetaService);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  /** A temporary block is ordered as "B", and listed as "E" while it stands. */
  protected readonly temporales = listaDeBloqueos(({ estado }) => estado === 'E');
  /**
   * Undefined until a block is chosen, and for as long as it is, desbloquearTarjeta does nothing.
   */
  protected readonly bloqueo = signal<Bloqueo | undefined>(undefined);
  protected readonly confirmar = signal(false);
  protected readonly numeroDe = numeroDe;

  constructor() {
    // Nobody waits for this promise, as a constructor cannot await; the page can be drawn
    // meanwhile.
    void this.temporales.cargar();
  }

  protected async desbloquearTarjeta(): Promise<void> {
    // Read before the first await, so the order keeps to this block even if the choice changes
    // meanwhile.
    const bloqueo = this.bloqueo();
    if (!bloqueo) return;
    // The request is made inside the callback, so nothing is sent until Ordenes calls it.
    await this.ordenes.ordenar(validando, async () =>
      contarBloqueo(await leer(this.servicio.desbloquearTarjeta(this.usuario, bloqueo)), {
        hecha: {
          Titulo: 'Tarjeta desbloqueada',
          Mensaje: 'La tarjeta ha sido desbloqueada exitosamente.',
        },
        estado: 'desbloqueada',
        salida: 'transferenciaPage',
      }),
    );
  }
}
