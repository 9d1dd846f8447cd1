/*
 * Lists the payments of the chosen line and shows the breakdown of one in place of the list. The
 * list loads on creation; a tap asks the back end for that payment's detail, which desgloseDe
 * turns into rows for infoPago. While infoPago is undefined no payment is open, and a failed
 * reading leaves it untouched and shows a message instead.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Consola } from '@app/commons/consola/consola';
import type { Datos } from '@app/commons/datos';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { cargando, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import { UsuarioModel } from '@app/models/usuario.model';
import type { MovimientoDax } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { FilaMovimiento } from '../comun/fila-movimiento';
import { avisoDeLinea, movimientosDeLinea, reglasDeLinea } from '../comun/movimientos-de-linea';
import { Saludo } from '../comun/saludo';
import { desgloseDe } from './desglose';

/**
 * For a reading that succeeded but brought no record.
 */
const sinDesglose = rechazado('No encontramos la información de este pago.', 'Alerta');

/** The payments made to a branded credit line, and what each of them went to. */
@Component({
  selector: 'app-pagos-tarjeta-dax',
  imports: [EstadoLista, Ficha, FilaMovimiento, IonButton, IonContent, Saludo],
  templateUrl: './pagos-tarjeta-dax.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagosTarjetaDaxPage {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly consola = inject(Consola);
  private readonly consultas = new Consultas();
  private readonly ocupado = new Ocupado();
  private readonly usuario = socioActual();

  /**
   * Must be in UsuarioModel before the page is created, since the list below is built from it.
   */
  protected readonly linea = inject(UsuarioModel).getTrjCreditoDax()!;
  /**
   * Takes the same movements as the movements page and keeps those whose type is a plus sign.
   */
  protected readonly pagos = movimientosDeLinea(
    this.linea,
    ({ tipoMovimiento }) => tipoMovimiento === '+',
  );
  /** Of the payment that is open, in the place of the list. */
  protected readonly infoPago = signal<Datos | undefined>(undefined);

  constructor() {
    void this.pagos.cargar();
  }

  /**
   * A page that Ionic kept alive would otherwise come back with the last payment still open.
   */
  ionViewWillEnter(): void {
    this.volverLista();
  }

  protected mostrarDetallesPago(pago: MovimientoDax): Promise<void> {
    // The whole reading, up to its message, runs inside ocupado, so it spans the call as well as
    // the display.
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        cargando,
        this.servicio.listarinfoPagosTrjCreditoDax(this.usuario, pago),
      );
      // Judged by the same rules as the list of movements.
      const listado = leerListado(lectura, reglasDeLinea);
      // Only the first record is used. Both a failed reading and an empty list leave detalle
      // undefined.
      const [detalle] = listado.ok ? listado.lista : [];
      if (detalle) {
        this.consola.Debug('Información del pago', detalle);
        this.infoPago.set(desgloseDe(detalle));
      } else {
        // Tells those two apart: an empty list gets this page's own notice, a failed reading the
        // one that came with it.
        this.mensajes.mostrarMensaje(listado.ok ? sinDesglose : avisoDeLinea(listado));
      }
    });
  }

  /**
   * Dropping the rows is enough to close the payment; the list stays loaded and is not asked for
   * again.
   */
  protected volverLista(): void {
    this.infoPago.set(undefined);
  }
}
