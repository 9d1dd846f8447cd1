/*
 * Searches the member's transfers between two dates and keeps the last list that was read. A
 * search runs inside Ocupado, goes through Consultas with a waiting message, and ends in
 * leerListado, which gives either a list or a notice. The list goes into a signal on which the
 * check for an empty result depends.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { RangoConsulta } from '@app/commons/fecha';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderComponent } from '@app/components/header/header.component';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { Acento } from '@app/directives/acento';
import {
  TransferenciaService,
  type TransferenciaPasada,
} from '@app/services/transferencias/transferencia.service';
import { leerListado } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { describir, mostrarFecha } from './fila';

/** The transfers that the member has made between two dates. */
@Component({
  selector: 'app-historial-transacciones',
  imports: [HeaderComponent, IonContent, PorTandas, RangoFechas],
  templateUrl: './historial-transacciones.page.html',
  styleUrl: './historial-transacciones.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HistorialTransaccionesPage {
  private readonly transferencias = inject(TransferenciaService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  /** Absent until a search has found out. */
  protected readonly listHistorial = signal<TransferenciaPasada[] | undefined>(undefined);
  /**
   * True only when a search has found nothing. Before the first one, undefined?.length gives
   * undefined, which is not 0, so the member is not told that there are no transfers too early.
   */
  protected readonly sinTransferencias = computed(() => this.listHistorial()?.length === 0);

  /**
   * A template reaches only members of its class, hence these fields for imported functions.
   */
  protected readonly mostrarFecha = mostrarFecha;
  protected readonly describir = describir;
  protected readonly monto = enFormatoUS;

  protected historialTransacciones(fechas: RangoConsulta): Promise<void> {
    // The notice is awaited until it has concluded, so the run handed to ocupado covers it as well
    // as the request.
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        danosUnMomento('Cargando información de las transacciones.'),
        this.transferencias.listarHistorialTransaccion(this.usuario, fechas),
      );
      const listado = leerListado(lectura, { soloConOK: true });
      // Only a good reading replaces the list; after a failed search the earlier one stays as it
      // was.
      if (listado.ok) this.listHistorial.set(listado.lista);
      else await this.mensajes.mostrarMensaje(listado.aviso).concluido;
    });
  }
}
