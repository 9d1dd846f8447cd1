/*
 * Asks for the offer as soon as the page is created and shows it once it is there; until then, and
 * when there is none, the content stays empty. The payment days of the simulator are loaded at the
 * same time, because the offer is shown together with them. Without an offer, the member gets a
 * message that leads away from the page.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { Consola } from '@app/commons/consola/consola';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { esRegistro } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import type { Oferta } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { SimuladorCredito } from '@app/components/credito/simulador-credito';
import { entidadRecibida } from './entidad-recibida';
import { OfertaCredito, type ClaseDeOferta } from '@app/components/credito/oferta-credito';

/** The credit that an entity has approved for the member in advance. */
@Component({
  selector: 'app-pre-aprobados',
  imports: [HeaderComponent, IonContent, OfertaCredito],
  template: `
    <app-header titulo="CREDITO PRE-APROBADO" [showBack]="true" ruta="home" />
    @if (oferta(); as oferta) {
      <app-oferta-credito [clase]="clase" [oferta]="oferta" />
    } @else {
      <ion-content />
    }
  `,
  providers: [SimuladorCredito],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PreAprobadosComponent {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly consola = inject(Consola);
  /**
   * Comes from the providers of this component, so a child that injects it shares this instance,
   * and each new page starts with a fresh one.
   */
  private readonly simulador = inject(SimuladorCredito);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly oferta = signal<Oferta | undefined>(undefined);
  /**
   * Also feeds the query, which takes entidadId from here. Fields are initialised before the
   * constructor body, so it is set by the time cargar runs.
   */
  protected readonly clase: ClaseDeOferta = {
    campoMonto: 'Monto Aprobado*',
    entidadId: entidadRecibida(),
    siguiente: 'simular-preguntas-preaprobado',
    salida: 'home',
  };

  constructor() {
    void this.cargar();
  }

  private async cargar(): Promise<void> {
    // Both calls start before either is awaited; awaiting this one at once would hold back the
    // days until the offer had come.
    const oferta = this.consultarCreditoPreaprobado();
    const dias = this.simulador.diaPago.cargar();
    this.oferta.set(await oferta);
    // The outcome of the days matters only beside an offer. Without one, the member already has a
    // message, and a second one about the days would only get in its way.
    if (this.oferta()) this.simulador.avisarSinDias(await dias);
  }

  /** Absent when there is none. The member is then told, and led away. */
  private async consultarCreditoPreaprobado(): Promise<Oferta | undefined> {
    const lectura = await this.consultas.leer(
      {
        Titulo: 'Simular Crédito',
        Mensaje: 'se esta consultando su crédito pre-aprobado. Un momento por favor.',
      },
      this.servicio.consultarCreditoPreaprobado(this.usuario, this.clase.entidadId),
    );
    // A failed call and an answer without objetoVO both come out as undefined, so one check below
    // covers them.
    const oferta = lectura.ok ? lectura.valor?.objetoVO : undefined;
    if (oferta && esRegistro(oferta)) return oferta;
    this.consola.Error('No hay oferta que mostrar', lectura);
    // The way out depends on what went wrong. An answer without a usable offer leads to home with
    // the text in mensajeError, while a call that failed leads to solicitudes with its falla.
    this.mensajes.mostrarMensaje(
      lectura.ok
        ? errorHacia('home', rechazado(lectura.valor?.mensajeError ?? ''))
        : errorHacia('solicitudes', { Error: lectura.falla }),
      { cierre: 'tras leer' },
    );
    return undefined;
  }
}
