import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { fechaHoraIso, leerMomento, type RangoConsulta } from '@app/commons/fecha';
import { cargando, danosUnMomento, fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sinDatos } from '@app/commons/respuestas/falla';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { Acento } from '@app/directives/acento';
import {
  PagosService,
  type EstadoPago,
  type PagoRegistrado,
} from '@app/services/pagos-consignaciones/pagos.service';
import { AlertDatosPagadorPage } from './alert-datos-pagador/alert-datos-pagador.page';
import { datosDelPago, sinPagos, sinProductos } from './historial';

const cualquierEstado: EstadoPago = { name: 'Sin selección' };

/** The slips of the member's payments and deposits between two dates. */
@Component({
  selector: 'app-historial-pagos-consignaciones',
  imports: [ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent, RangoFechas],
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
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        cargando,
        this.pagos.listarHistorialPagosConsignaciones(this.usuario, {
          fechaDesde: fechaHoraIso(leerMomento(fechaInicial)!),
          fechaHasta: fechaHoraIso(leerMomento(fechaFinal)!),
          estado: this.tipoEstado()?.value,
        }),
      );
      if (!lectura.ok && !sinDatos(lectura.falla)) {
        this.mensajes.mostrarMensaje(fallo(lectura.falla));
        return;
      }
      const respuesta = (lectura.ok && lectura.valor) || {};
      const pagos =
        (respuesta.resultado === 'OK' && leerLista(respuesta.ConfeccionPagoRtaList)) || [];
      this.listHistorial.set(pagos);
      if (!pagos.length) this.mensajes.mostrarMensaje(sinPagos(respuesta));
    });
  }

  protected irPantallaDetalleProducto(pago: PagoRegistrado): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leerEnSilencio(
        this.pagos.consultarConfeccionPagoDetalle(this.usuario, pago),
      );
      if (!lectura.ok) return this.mensajes.mostrarMensaje(fallo(lectura.falla));
      const lineas =
        lectura.valor?.resultado === 'OK' ? lectura.valor.objetoVO?.detalle : undefined;
      if (!lineas?.length) return this.mensajes.mostrarMensaje(sinProductos);
      return this.navegacion.adelante('detalle-pago-producto', {
        listDetallePagos: JSON.stringify(lineas),
      });
    });
  }

  protected presentAlert(dataPagador: PagoRegistrado): Promise<void> {
    return this.ocupado.correr(
      () =>
        this.dialogos.abrir(() => Promise.resolve(AlertDatosPagadorPage), {
          propiedades: { dataPagador },
          nombre: 'Datos del Pagador',
          clase: 'ventana-mensaje',
          flotante: true,
          firme: true,
        }).fin,
    );
  }

  private async listarEstados(): Promise<void> {
    const lectura = await this.consultas.leer(
      danosUnMomento('Cargando información de las transacciones.'),
      this.pagos.listarEstados(this.usuario),
    );
    if (!lectura.ok) this.mensajes.mostrarMensaje(fallo(lectura.falla));
    else if (lectura.valor?.resultado === 'OK') {
      this.listEstados.set([cualquierEstado, ...(leerLista(lectura.valor) ?? [])]);
    }
  }
}
