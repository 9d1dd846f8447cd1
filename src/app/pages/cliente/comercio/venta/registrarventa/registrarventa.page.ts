/*
 * Takes a sale through three stages: continuar quotes the fee and identifies the buyer, cobrar
 * quotes again and registers, verificar asks about the payment. Two signals mark the progress:
 * venta is set once the sale can be confirmed, idBusqueda once the charge exists. The rows on show
 * derive from them and from the latest quote. The steps with requests run inside one busy state,
 * and a step that fails tells the merchant and leaves the later signals unset.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import type { Datos } from '@app/commons/datos';
import { enPesos } from '@app/commons/dinero/mostrar-monto';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { fallo, rechazado, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Comision } from '@app/commons/ordenes/comision';
import { leerComision } from '@app/commons/ordenes/cotizador';
import { Consultas } from '@app/commons/respuestas/consultas';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { filasTarifa } from '@app/components/cobros/tarifa';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import { VentaService, type Venta } from '@app/services/transacciones/venta.service';
import { Caja } from '../comun/caja';
import { Comprador } from './comprador';
import { contarVerificacion } from './verificacion';

type Busqueda = 'Celular' | 'CodigoQR';

/** Charges a buyer whom the merchant names, and finds out whether they have paid. */
@Component({
  selector: 'page-registrarventa',
  imports: [CampoMonto, CampoNumero, Ficha, HeaderComponent, IonButton, IonContent, IonProgressBar],
  templateUrl: './registrarventa.page.html',
  styleUrl: './registrarventa.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrarventaPage {
  private readonly giros = inject(GirosService);
  private readonly ventas = inject(VentaService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  /**
   * A failed request leads to home here instead of the till's default portal.
   */
  protected readonly caja = new Caja({ siFalla: 'home' });
  protected readonly comprador = new Comprador();
  protected readonly busquedas: { valor: Busqueda; texto: string }[] = [
    { valor: 'Celular', texto: 'Número Producto' },
    { valor: 'CodigoQR', texto: 'Código QR' },
  ];
  /**
   * Undefined until the merchant picks a way to name the buyer.
   */
  protected readonly busqueda = signal<Busqueda | undefined>(undefined);
  protected readonly monto = signal('');
  /**
   * Holds the complaint itself, so an empty string means the number is fine: '0123456789' gives
   * '', while '12345' gives the text.
   */
  protected readonly faltaNumero = computed(() =>
    /^\d{10}$/.test(this.comprador.numero()) ? '' : 'El número de producto tiene 10 dígitos.',
  );
  protected readonly completo = computed(() => !this.faltaNumero() && !!montoAEnviar(this.monto()));
  /** What is shown to be confirmed, and is registered exactly so. */
  protected readonly venta = signal<Venta | undefined>(undefined);
  /**
   * Replaced by each successful quote; a failed one leaves the earlier costs in place.
   */
  private readonly costoCompra = signal<Comision | undefined>(undefined);
  /** The charge, once it is registered. */
  protected readonly idBusqueda = signal<Cobro | undefined>(undefined);
  /**
   * Ending the slice at -1 drops the last tariff row, and ending it at undefined keeps them all.
   * With three tariff rows, two are shown before the charge is registered and three afterwards.
   */
  protected readonly filas = computed<Datos>(() => [
    ['Número Producto:', this.venta()?.numero ?? ''],
    ['Valor venta:', enPesos(this.venta()?.monto)],
    // The total comes last, and only once there is a charge.
    ...filasTarifa(this.costoCompra()).slice(0, this.idBusqueda() ? undefined : -1),
  ]);

  protected elegirBusqueda(busqueda: Busqueda): void {
    this.busqueda.set(busqueda);
    // A number typed under the previous choice isn't carried over to the new one.
    this.comprador.numero.set('');
  }

  protected escanear(): Promise<void> {
    return this.ocupado.correr(() => this.comprador.escanear());
  }

  protected continuar(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Both values are taken before the first wait, so the sale is made of what was in the fields
      // when the merchant went on, even if they change during the requests.
      const numero = this.comprador.numero();
      const monto = montoAEnviar(this.monto());
      // The quote comes before the search for the buyer, so an amount that is refused costs no
      // lookup. In either case the merchant has already been told why.
      if (!monto || !(await this.cotizar(monto))) return;
      const identificacion = await this.comprador.identificar(numero);
      // Setting venta is what moves the sale on to be confirmed; with no identification it stays
      // unset and the fields can be corrected.
      if (identificacion) this.venta.set({ monto, numero, identificacion });
    });
  }

  /** The quote is also the back end's check of the limits, so it is asked for once more. */
  protected cobrar(venta: Venta): Promise<void> {
    return this.ocupado.correr(async () => {
      // A refusal stops here, before anything is registered. A success also refreshes the costs on
      // show.
      if (!(await this.cotizar(venta.monto))) return;
      // Receives the sale as it was confirmed, not the fields again. The charge is stored through
      // the callback, so it stays unset if registration fails or its outcome is unknown.
      await this.caja.cobrar(venta, (cobro) => this.idBusqueda.set(cobro));
    });
  }

  protected verificar(cobro: Cobro): Promise<void> {
    return this.ocupado.correr(async () => {
      // Reads this one charge again by passing it to the service; the reading, good or failed,
      // goes whole to contarVerificacion, which words the result.
      const lectura = await this.consultas.leer(validando, this.ventas.listar(this.usuario, cobro));
      this.mensajes.mostrarMensaje(contarVerificacion(lectura));
    });
  }

  /**
   * Resolves to true only after the costs are stored. On false the merchant has been shown a
   * message, so callers just stop.
   */
  private async cotizar(montoGiro: string): Promise<boolean> {
    const lectura = await this.consultas.leerEnSilencio(
      this.giros.consultar_ComisionCorresponsalGenerarCompra({ montoGiro }, this.usuario, 'Y'),
    );
    if (!lectura.ok) {
      this.mensajes.mostrarMensaje(fallo(lectura.falla));
      return false;
    }
    // The costs are read only from an answer marked 'OK'. Any other result, an empty body or costs
    // that can't be read make this falsy and count as a refusal.
    const comision = lectura.valor?.resultado === 'OK' && leerComision(lectura.valor);
    if (!comision) {
      const aviso = rechazado(textoRechazo(lectura.valor ?? {}), 'Alerta');
      // The later Titulo replaces the one in the notice, and the rest of it is kept.
      this.mensajes.mostrarMensaje({ ...aviso, Titulo: 'Información' });
      return false;
    }
    this.costoCompra.set(comision);
    return true;
  }
}
