/*
 * Gathers a term deposit from the form's signals, has the back end simulate it and keeps the
 * result in `simulacion`, which also tells whether form or result is on show. Choosing a product
 * starts two background queries, for its terms and for its configuration. The form can change
 * while a call is out, so late answers are checked first: by the chosen product in `selCuenO`, by
 * the deposit object in `simularCDAT`. `limpiarCampos` goes back to an empty form.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  SolicitudCDATService,
  type Deposito,
  type Simulacion,
} from '@app/services/solicitudes/solicitud-cdat.service';
import type { Periodicidad, ProductoOfrecido } from '@app/services/solicitudes/solicitudes.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import { CampoPlazo } from '../comun/campo-plazo';
import { falloHaciaSolicitudes } from '../comun/mensajes';
import { textoPeriodicidad, textoProducto } from '../comun/piezas';
import { AperturaCDAT } from './apertura-cdat';
import { ConAyuda } from './ayuda';
import { ListasCDAT, simulando } from './listas';

/** Simulates a term deposit, and shows in the form's place what it would yield. */
@Component({
  selector: 'app-solicitudcdat',
  imports: [
    AperturaCDAT,
    CampoMonto,
    CampoPlazo,
    ConAyuda,
    ElegirOpcion,
    HeaderComponent,
    IonButton,
    IonContent,
  ],
  templateUrl: './solicitudcdat.page.html',
  styleUrl: '../comun/formulario.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SolicitudcdatPage {
  private readonly cdat = inject(SolicitudCDATService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  private readonly consultas = new Consultas();
  private readonly averiguar = new Averiguaciones();
  /**
   * Reading this before the view exists throws, so it is left to methods that run later and not
   * used during construction.
   */
  private readonly contenido = viewChild.required(IonContent);

  protected readonly listas = new ListasCDAT();
  protected readonly ocupado = new Ocupado();
  protected readonly textoProducto = textoProducto;
  protected readonly textoPeriodicidad = textoPeriodicidad;

  protected readonly selectProducto = signal<ProductoOfrecido | undefined>(undefined);
  protected readonly monto = signal('');
  protected readonly plazo = signal('');
  protected readonly periodicidad = signal<Periodicidad | undefined>(undefined);
  protected readonly mostrarRenovacionAutomatica = signal(false);
  /** Absent until everything is filled in. */
  protected readonly datosFormulario = computed<Deposito | undefined>(() => {
    // All four signals are read before the check, so a change in one of them always makes this
    // value out of date.
    const producto = this.selectProducto();
    const monto = Number(montoAEnviar(this.monto()));
    // An empty text gives 0 and a text that is no number gives NaN; both are falsy and leave the
    // form incomplete. "90" gives 90.
    const plazo = Number(this.plazo());
    const periodicidad = this.periodicidad();
    if (!producto || !monto || !plazo || !periodicidad) return undefined;
    // The object stays the same until one of the signals changes, and `simularCDAT` relies on that
    // when it compares with `!==`. Even a field changed and then set back to its old value gives a
    // new object.
    return { producto, monto, plazo, periodicidad };
  });
  protected readonly simulacion = signal<Simulacion | undefined>(undefined);
  /** Who compares one deposit with another has seen their own data already. */
  protected readonly primeraSimulacion = signal(true);

  protected async selCuenO(producto?: ProductoOfrecido): Promise<void> {
    // Set before the check, so that clearing the choice also empties the signal.
    this.selectProducto.set(producto);
    if (!producto) return;
    // Tells whether the product these calls were made for is still the chosen one. If the member
    // picks A and then B, answers for A no longer count.
    const vigente = () => this.selectProducto() === producto;
    // The term is typed freely, so only a failed call for the catalogue of terms is of consequence.
    const plazos = this.cdat.listarPlazosDisponibles(this.usuario, producto.prdProductoId);
    // Not awaited, so the request for the configuration starts without waiting for the terms.
    void this.averiguar.listar(plazos, { vigente, salida: 'solicitudes', negada: enSilencio });
    const configuracion = await this.averiguar.configuracion(producto, { vigente });
    // Only the exact value 'Y' offers the renewal; another value in the configuration hides it.
    if (configuracion) this.mostrarRenovacionAutomatica.set(configuracion.snRenovacionAuto === 'Y');
  }

  protected simularCDAT(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Kept for the whole call: it is what gets sent, what the form is compared with afterwards,
      // and what the result is built from.
      const deposito = this.datosFormulario();
      if (!deposito) return;
      const llamada = this.cdat.simularCDAT(this.usuario, deposito);
      const lectura = await this.consultas.leer(simulando, llamada);
      // The back button uncovers the form, which may have been changed since.
      if (this.datosFormulario() !== deposito) return;
      // Placed after the comparison with the form, so an abandoned simulation does not show its
      // failure either.
      if (!lectura.ok) return this.mensajes.mostrarMensaje(falloHaciaSolicitudes()(lectura.falla));
      const respuesta = lectura.valor ?? {};
      // Both parts are needed: an 'OK' without `objetoVO` has no figures to show and is treated as
      // a rejection.
      if (respuesta.resultado !== 'OK' || !respuesta.objetoVO) {
        return this.mensajes.mostrarMensaje(rechazado(textoRechazo(respuesta)));
      }
      // Joins the yield to the deposit that was sent, so the result does not follow later edits of
      // the form.
      this.simulacion.set({ ...deposito, rendimiento: respuesta.objetoVO });
      return this.contenido().scrollToTop();
    });
  }

  /**
   * Empties the four fields and the result but leaves `listas` alone, so another simulation starts
   * without loading the lists again.
   */
  protected limpiarCampos(): void {
    this.selectProducto.set(undefined);
    this.monto.set('');
    this.plazo.set('');
    this.periodicidad.set(undefined);
    this.simulacion.set(undefined);
    // No method of this class sets it back to true, so it holds for as long as the page instance
    // lives.
    this.primeraSimulacion.set(false);
    void this.contenido().scrollToTop();
  }

  protected cancelar(): void {
    void this.navegacion.raiz('solicitudes');
  }
}
