/*
 * Runs the credit simulation screen: it loads the lists, renews the destinations when the product
 * changes, checks the choice against its limits, simulates it and keeps the result in `simulada`.
 * Construction starts two independent jobs, the loading of the lists and the request for an
 * application number. A simulated credit goes through an initial validation, after which its data
 * and the number are handed on to the questions page. `ocupado` wraps the loading, the simulation
 * and the validation.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { Consola } from '@app/commons/consola/consola';
import { fechaDax } from '@app/commons/fecha';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import type { NumeroSolicitud } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { Casilla } from '@app/components/casilla/casilla';
import { CampoCuotas } from '@app/components/credito/campo-cuotas';
import { CampoOpciones } from '@app/components/credito/campo-opciones';
import { leerNumero } from '@app/components/credito/numero-solicitud';
import { relevo } from '@app/components/credito/relevo';
import { ResultadoSimulacion } from '@app/components/credito/resultado-simulacion';
import { SimuladorCredito } from '@app/components/credito/simulador-credito';
import { fueraDeLimites, pedidoDe, simuladaCon, type Simulada } from './eleccion';
import { FormSimulacion } from './form-simulacion';

const cargandoListas = { Titulo: 'Solicitud Crédito', Mensaje: 'Un momento por favor.' };

/** The member chooses a credit, and sees what it would cost before applying for it. */
@Component({
  selector: 'app-simular-credito',
  imports: [
    CampoCuotas,
    CampoMonto,
    CampoOpciones,
    Casilla,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonFooter,
    ResultadoSimulacion,
  ],
  templateUrl: './simular-credito.page.html',
  providers: [SimuladorCredito],
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SimularCreditoPage {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly relevar = relevo();
  private readonly consola = inject(Consola);
  private readonly consultas = new Consultas();
  private readonly simulador = inject(SimuladorCredito);
  private readonly usuario = socioActual();
  /** One for all simulations of this page. Without it the documents' page asks for one. */
  private numero?: NumeroSolicitud;
  /**
   * Undefined until a simulation succeeds, then the term of the latest one. If that was 24, the
   * next request is built with 24 as its previous term.
   */
  private plazoAnterior?: number;

  protected readonly ocupado = new Ocupado();
  /**
   * The payment days belong to the simulator, so form and simulator share one list and one chosen
   * day. `simulador` has to be declared above, as fields are initialised in order.
   */
  protected readonly form = new FormSimulacion(this.simulador.diaPago);
  /** Absent while the form is shown. */
  protected readonly simulada = signal<Simulada | undefined>(undefined);

  constructor() {
    void this.ocupado.correr(async () => {
      const motivo = await this.consultas.esperar(cargandoListas, this.form.cargar());
      if (motivo) this.abandonar(motivo);
    });
    // Neither awaited nor run through `ocupado`, so a slow number does not hold up the form.
    void this.generarID();
  }

  /**
   * Ionic keeps a page in its stack while another covers it, so coming back does not run the
   * constructor again. Clearing the result here brings the form back instead.
   */
  ionViewWillEnter(): void {
    this.simulada.set(undefined);
  }

  protected async selCodigoProducto(): Promise<void> {
    const { diaPago, destino } = this.form;
    // A day picked for the previous product does not carry over to the new one.
    diaPago.elegida.set(undefined);
    // The days are asked for only while their list is empty. The call starts before the
    // destinations are awaited, so both run side by side, and `dias` is then a promise or
    // undefined; `await` takes either.
    const dias = diaPago.lista()?.length ? undefined : diaPago.cargar();
    const sinDestinos = await this.consultas.esperar(cargandoListas, destino.cargar());
    // Failed destinations end the matter with one message, and the outcome of the days is then not
    // reported.
    if (sinDestinos?.falla) this.abandonar(sinDestinos.falla);
    else this.simulador.avisarSinDias(await dias);
  }

  protected simulacionCredito(): Promise<void> {
    return this.ocupado.correr(async () => {
      const eleccion = this.form.eleccion();
      if (!eleccion) return;
      // A text here means that the choice breaks a limit, and it stops the simulation before any
      // request is made.
      const Mensaje = fueraDeLimites(eleccion);
      if (Mensaje) {
        this.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: '¡Atención!', Mensaje });
        return;
      }
      // Request and result share this one date, so they agree even if midnight passes during the
      // call.
      const hoy = fechaDax(new Date());
      const pedido = pedidoDe(eleccion, hoy, this.plazoAnterior);
      const simulacion = await this.simulador.simular(pedido, { exigeOK: true });
      // Without a result the form stays as it is, and so does the previous term.
      if (!simulacion) return;
      const simulada = simuladaCon(eleccion, hoy, simulacion);
      this.plazoAnterior = simulada.datos.plazo;
      this.simulada.set(simulada);
    });
  }

  /**
   * Only the plan's tick and the result are reset; the other fields keep their values, so the
   * member can vary one of them.
   */
  protected nuevaSimulacion(): void {
    this.form.conPlan.set(false);
    this.simulada.set(undefined);
  }

  protected validacionInicial({ datos }: Simulada): Promise<void> {
    return this.ocupado.correr(async () => {
      const validado = await this.simulador.validacionInicial(
        'Un momento por favor, estamos validando su información.',
        { siRechaza: 'solicitudes', siFalla: 'solicitudes' },
      );
      // Spreading an undefined number adds nothing, so the hand-over also works before the number
      // has arrived. Once there, its fields win over those of the same name in `datos`.
      if (validado) await this.relevar('simular-preguntas', { ...datos, ...this.numero });
    });
  }

  /** Without its lists there is no form. */
  private abandonar(motivo: unknown): void {
    // The real reason goes to the console alone; the member sees a fixed text.
    this.consola.Error('No se pudieron cargar las listas del crédito', motivo);
    const aviso = errorHacia('solicitudes', {
      Tipo: 'Alerta',
      Titulo: 'Simular Crédito',
      Mensaje: 'Se presento un problema',
    });
    this.mensajes.mostrarMensaje(aviso);
  }

  private async generarID(): Promise<void> {
    this.numero = leerNumero(await leer(this.servicio.generarID(this.usuario)));
    if (!this.numero) this.consola.Warn('La solicitud sigue sin número', {});
  }
}
