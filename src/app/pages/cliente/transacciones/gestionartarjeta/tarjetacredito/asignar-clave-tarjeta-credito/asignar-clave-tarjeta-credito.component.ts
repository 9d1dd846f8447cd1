/*
 * Lets a member set the PIN of a credit card in one of three ways, chosen by the tipoSolicitud
 * that arrives with the card. That name selects a mode, which decides the fields shown, the
 * service method called and the words used. Once the fields are full and the new PIN matches its
 * confirmation, the order is sent and its answer judged. The resulting message takes the card
 * along, except when the outcome is unknown.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import type { TarjetaCredito } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { contarOperacion, juzgarOperacion } from '../comun/fin-operacion';
import { conTarjeta, paginaLista, tarjetaRecibida } from '../comun/tarjeta-recibida';
import { modoDe, type Modo } from './modos';

/** Gives a credit card its first PIN, changes it, or replaces one that was forgotten. */
@Component({
  selector: 'app-asignar-clave-tarjeta-credito',
  imports: [Enviar, HeaderComponent, IonButton, IonContent, IonInput, Valor],
  templateUrl: './asignar-clave-tarjeta-credito.component.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AsignarClaveTarjetaCreditoComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  protected readonly ordenes = inject(Ordenes);

  protected readonly tarjeta = tarjetaRecibida<TarjetaCredito & { tipoSolicitud?: string }>(
    'dataTrjCredito',
  );
  /**
   * Undefined when no card was received or its tipoSolicitud names none of the three ways. Code
   * that uses the mode has to allow for that.
   */
  protected readonly modo = modoDe(this.tarjeta?.tipoSolicitud);
  protected readonly largoClave = 4;
  protected readonly claves = { actual: signal(''), nueva: signal(''), confirmacion: signal('') };
  /**
   * Looks just at the fields of the current mode. For a forgotten PIN those are nueva and
   * confirmacion, so an empty actual doesn't hold the member back. Without a mode the result is
   * undefined, which counts as not complete.
   */
  protected readonly completas = computed(() =>
    this.modo?.campos.every(({ campo }) => this.claves[campo]().length === this.largoClave),
  );

  protected async aceptar(tarjeta: TarjetaCredito, modo: Modo): Promise<void> {
    if (!this.completas()) return;
    // An actual left empty, as in the two modes that don't ask for it, is passed as undefined and
    // not as an empty PIN.
    const claves = { nueva: this.claves.nueva(), actual: this.claves.actual() || undefined };
    // Compared before anything is ordered, so a mistyped PIN never reaches the service. The fields
    // keep their contents for the member to correct.
    if (claves.nueva !== this.claves.confirmacion()) {
      this.mensajes.mostrarMensaje({
        Tipo: 'Alerta',
        Titulo: 'Verificar clave',
        Mensaje: 'Las claves no coinciden, por favor verifique las',
      });
      return;
    }
    await this.ordenes.ordenar(danosUnMomento(modo.proceso), async () => {
      // The mode holds the name of the method, so one call serves all three ways. Calling it
      // through this.servicio keeps the service as its this.
      const lectura = await leer(this.servicio[modo.operacion](this.usuario, tarjeta, claves));
      const veredicto = juzgarOperacion(lectura);
      // The message is built first and adjusted below: an unknown end swaps its page for the list,
      // and the others get the card attached.
      const fin = contarOperacion(veredicto, modo);
      // Nobody knows whether the card has a PIN now, until the list has been read again.
      if (veredicto.tipo === 'desconocida') return { ...fin, NavegarPagina: paginaLista };
      // The detail must not offer a first PIN for a card that has just got one.
      return conTarjeta(fin, veredicto.tipo === 'hecha' ? { ...tarjeta, snClave: true } : tarjeta);
    });
  }

  protected cancelar(): void {
    void this.navegacion.atras(paginaLista);
  }
}
