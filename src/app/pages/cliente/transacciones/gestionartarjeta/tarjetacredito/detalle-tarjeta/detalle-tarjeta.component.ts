/*
 * Shows the credit card handed over in the navigation parameters and carries out the action chosen
 * for it. A link opens its page with the card as JSON, while a change of state asks first, then
 * calls the service as an order and turns the answer into a closing message. The buttons are
 * worked out once, when the page is built, so a new state shows only on a page built with a fresh
 * card.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { TarjetaCredito } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { contarOperacion, juzgarOperacion } from '../comun/fin-operacion';
import { tarjetaRecibida } from '../comun/tarjeta-recibida';
import { validarEstado, type Accion, type CambioDeEstado } from './acciones';

/** One credit card, and the way to everything that can be done with it. */
@Component({
  selector: 'app-detalle-tarjeta',
  imports: [Ficha, HeaderComponent, IonButton, IonContent],
  templateUrl: './detalle-tarjeta.component.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DetalleTarjetaComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  protected readonly ocupado = new Ocupado();
  protected readonly tarjeta = tarjetaRecibida('detalleTarjeta');
  /**
   * Reads the field above, so it must stay below it. Without a card there are no actions.
   */
  protected readonly acciones = this.tarjeta ? validarEstado(this.tarjeta) : [];

  protected elegir(tarjeta: TarjetaCredito, accion: Accion): Promise<void> {
    // Both branches return their promise, so the run given to ocupado lasts until the navigation
    // or the order has settled.
    return this.ocupado.correr(() => {
      // This check also narrows the type: what remains after it is a link.
      if ('operacion' in accion) return this.cambiarEstado(tarjeta, accion);
      const { abre, tipoSolicitud } = accion;
      // For a link without tipoSolicitud, JSON.stringify drops the undefined field and the card
      // travels as it is.
      return this.navegacion.adelante(abre, {
        dataTrjCredito: JSON.stringify({ ...tarjeta, tipoSolicitud }),
      });
    });
  }

  private async cambiarEstado(tarjeta: TarjetaCredito, cambio: CambioDeEstado): Promise<void> {
    // Without a yes nothing is sent.
    if (!(await this.dialogos.preguntar(cambio.pregunta))) return;
    const carga = danosUnMomento(cambio.proceso);
    // Kept as a function so that the service is called when Ordenes runs it, not before. The
    // card's operation and its texts come from the same object, so the message fits what was sent.
    const orden = async () => {
      const lectura = await leer(this.servicio[cambio.operacion](this.usuario, tarjeta));
      return contarOperacion(juzgarOperacion(lectura), cambio);
    };
    if (cambio.urgente) await this.ordenes.ordenarSinTurno(carga, orden);
    else await this.ordenes.ordenar(carga, orden);
  }
}
