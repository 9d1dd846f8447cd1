/*
 * Searches the member's slips between two dates, optionally by state, and opens either the
 * products of a slip on another page or its payer in a window. The states are read once, on
 * creation, and the search does not depend on them. Searching and opening share one ocupado. The
 * answers are interpreted by leerFilas, and sinPagos words the message for a search that brings no
 * slips.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { fechaHoraIso, leerMomento, type RangoConsulta } from '@app/commons/fecha';
import { cargando, danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { Acento } from '@app/directives/acento';
import {
  PagosService,
  type EstadoPago,
  type PagoRegistrado,
} from '@app/services/pagos-consignaciones/pagos.service';
import { AlertDatosPagadorPage } from './alert-datos-pagador/alert-datos-pagador.page';
import { datosDelPago, leerFilas, sinPagos, sinProductos } from './historial';

/**
 * It has no value, so choosing it sends estado as undefined, just as when nothing has been chosen.
 */
const cualquierEstado: EstadoPago = { name: 'Sin selección' };

/** The slips of the member's payments and deposits between two dates. */
@Component({
  selector: 'app-historial-pagos-consignaciones',
  imports: [ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent, PorTandas, RangoFechas],
  templateUrl: './historial-pagos-consignaciones.page.html',
  styles: `
    app-elegir-opcion {
      grid-column: 1 / -1;
    }
    .acciones {
      display: flex;
      gap: 8px;
    }
    .acciones ion-button {
      flex: 1;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HistorialPagosConsignacionesPage {
  private readonly pagos = inject(PagosService);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  /**
   * Holds the neutral entry from the start, so the list is not empty before the states arrive or
   * when they can't be read.
   */
  protected readonly listEstados = signal([cualquierEstado]);
  protected readonly tipoEstado = signal<EstadoPago | undefined>(undefined);
  protected readonly listHistorial = signal<PagoRegistrado[]>([]);
  protected readonly nombreEstado = ({ name }: EstadoPago) => name;
  protected readonly datosDelPago = datosDelPago;

  constructor() {
    void this.listarEstados();
  }

  protected historialPagosConsignaciones({
    fechaInicial,
    fechaFinal,
  }: RangoConsulta): Promise<void> {
    // Both dates must be readable by leerMomento: the non-null assertions are for the compiler and
    // check nothing at run time.
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        cargando,
        this.pagos.listarHistorialPagosConsignaciones(this.usuario, {
          fechaDesde: fechaHoraIso(leerMomento(fechaInicial)!),
          fechaHasta: fechaHoraIso(leerMomento(fechaFinal)!),
          estado: this.tipoEstado()?.value,
        }),
      );
      const listado = leerFilas(lectura, (respuesta) => respuesta.ConfeccionPagoRtaList);
      // A failed read returns before listHistorial is touched, so the slips found earlier stay on
      // screen. A refusal passes on and empties the list like an answer without slips.
      if (!listado.ok && listado.falla) {
        this.mensajes.mostrarMensaje(listado.aviso);
        return;
      }
      const pagos = listado.ok ? listado.lista : [];
      this.listHistorial.set(pagos);
      // The answer itself goes along because sinPagos prefers its error text and code. A failed or
      // null reading is replaced with an empty record, so that it can be destructured.
      if (!pagos.length)
        this.mensajes.mostrarMensaje(sinPagos(listado, (lectura.ok && lectura.valor) || {}));
    });
  }

  protected irPantallaDetalleProducto(pago: PagoRegistrado): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leerEnSilencio(
        this.pagos.consultarConfeccionPagoDetalle(this.usuario, pago),
      );
      const lineas = leerFilas(lectura, ({ objetoVO }) => objetoVO?.detalle);
      // A failure, a refusal and an empty list all end here with a message, so the next page is
      // opened with at least one line.
      if (!lineas.ok) return this.mensajes.mostrarMensaje(lineas.aviso);
      if (!lineas.lista.length) return this.mensajes.mostrarMensaje(sinProductos);
      // The lines travel as text under the name that the products page reads back; both sides have
      // to change together.
      return this.navegacion.adelante('detalle-pago-producto', {
        listDetallePagos: JSON.stringify(lineas.lista),
      });
    });
  }

  protected presentAlert(dataPagador: PagoRegistrado): Promise<void> {
    // What ocupado receives is the window's fin, so its task lasts until that promise settles and
    // not just until the window has been requested. The key dataPagador has to match the name of
    // the window component's input.
    return this.ocupado.correr(
      () =>
        this.dialogos.abrir(() => Promise.resolve(AlertDatosPagadorPage), {
          propiedades: { dataPagador },
          nombre: 'Datos del Pagador',
          clase: 'ventana-mensaje',
          flotante: true,
          cierre: 'con atras',
        }).fin,
    );
  }

  private async listarEstados(): Promise<void> {
    const lectura = await this.consultas.leer(
      danosUnMomento('Cargando información de las transacciones.'),
      this.pagos.listarEstados(this.usuario),
    );
    const estados = leerListado(lectura, { soloConOK: true });
    // Setting the signal replaces the whole array, so the neutral entry is put in front again;
    // without it a chosen state could not be taken back from the list.
    if (estados.ok) this.listEstados.set([cualquierEstado, ...estados.lista]);
    // A refusal is kept silent: the search works without a state.
    else if (estados.falla) this.mensajes.mostrarMensaje(estados.aviso);
  }
}
