/*
 * Searches the movements of one credit card in a chosen month and keeps the last answer for
 * display. The card comes from the navigation parameters, and the year and month from two signals
 * that start empty. A search turns them into a period, asks the service and then either stores the
 * rows or shows a message. A failed or empty search leaves the earlier result in place.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Acento } from '@app/directives/acento';
import type {
  MovimientoTarjeta,
  TarjetaCredito,
} from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { avisoDeTarjeta } from '../comun/fallo-de-tarjeta';
import { meses, periodoDe } from '../comun/meses';
import { conTarjeta, paginaDetalle, tarjetaRecibida } from '../comun/tarjeta-recibida';
import { filasDe } from './filas';

/** What moved on one credit card in a month of this year or the last. */
@Component({
  selector: 'app-movimientos-tarjeta-credito',
  imports: [ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent, PorTandas, SinDatos],
  templateUrl: './movimientos-tarjeta-credito.component.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MovimientosTarjetaCreditoComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  protected readonly tarjeta = tarjetaRecibida('dataTrjCredito');
  /**
   * This year and the one before, newest first: in 2024 it gives 2024 and 2023. Worked out once,
   * when the page is built.
   */
  protected readonly anios = [0, 1].map((atras) => new Date().getFullYear() - atras);
  protected readonly meses = meses;
  /**
   * Held as a field because a template reaches only members of its component.
   */
  protected readonly filasDe = filasDe;
  protected readonly anio = signal<number | undefined>(undefined);
  protected readonly mes = signal<string | undefined>(undefined);
  /** The last search that was answered. It names its month: another may be chosen by now. */
  protected readonly consultado = signal<
    { mes: string; movimientos: MovimientoTarjeta[] } | undefined
  >(undefined);

  protected async buscar(tarjeta: TarjetaCredito): Promise<void> {
    // Both are read once, before the wait, so the period asked for and the title of the result
    // agree even if the member picks another month meanwhile.
    const [anio, mes] = [this.anio(), this.mes()];
    // Nothing is asked until both are chosen.
    if (!anio || !mes) return;
    await this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        danosUnMomento('Cargando movimientos'),
        this.servicio.movimientosTarjetaCredito(this.usuario, tarjeta, periodoDe(anio, mes)),
      );
      const listado = leerListado(lectura, { soloConOK: true });
      if (listado.ok) {
        // Rows and title are set in one step, so they can't disagree. Marzo and 2024 give "Marzo
        // de 2024".
        this.consultado.set({ mes: `${mes} de ${anio}`, movimientos: listado.lista });
      } else if (listado.falla) {
        // The call itself failed, so the message goes through falloDeTarjeta, which prefers the
        // back end's own words and leads to the login if the session has ended.
        this.mensajes.mostrarMensaje(avisoDeTarjeta(listado));
      } else {
        // An answer came, but without a list to show. The message leads back to the detail page,
        // which is built from its parameters, so the card has to go with it.
        this.mensajes.mostrarMensaje(conTarjeta(sinListaHacia(paginaDetalle, listado), tarjeta));
      }
    });
  }
}
