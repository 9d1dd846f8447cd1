/*
 * Shows one simulated deposit and applies for it, with `paso` telling how far the member has come.
 * Asking to apply runs a validation on the back end, and success moves on to `respuestas`. Saving
 * needs a destination account and a confirmation, after which the application goes out through
 * `Radicacion`. The payment method is fetched in the background during the first step and read
 * only when saving.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import {
  SolicitudCDATService,
  type DestinoIntereses,
  type Simulacion,
} from '@app/services/solicitudes/solicitud-cdat.service';
import { SolicitudesService } from '@app/services/solicitudes/solicitudes.service';
import { AceptarTerminos } from '../comun/aceptar-terminos';
import { Averiguaciones } from '../comun/averiguaciones';
import { Casilla } from '@app/components/casilla/casilla';
import { unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { solicitudRechazada } from '@app/components/radicacion/fin-radicacion';
import { errorHaciaSolicitudes, falloHaciaSolicitudes } from '../comun/mensajes';
import { Radicacion } from '@app/components/radicacion/radicacion';
import { Solicitante } from '../comun/solicitante';
import { ConAyuda } from './ayuda';
import type { ListasCDAT } from './listas';
import { resultado } from './resultado';

/** One simulated deposit, and the three steps that apply for it. A new simulation starts afresh. */
@Component({
  selector: 'app-apertura-cdat',
  imports: [
    AceptarTerminos,
    Casilla,
    ConAyuda,
    ElegirOpcion,
    Ficha,
    IonButton,
    IonSpinner,
    Solicitante,
  ],
  templateUrl: './apertura-cdat.html',
  styleUrl: '../comun/formulario.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AperturaCDAT {
  private readonly solicitudes = inject(SolicitudesService);
  private readonly cdat = inject(SolicitudCDATService);
  private readonly radicacion = inject(Radicacion);
  private readonly confirmacion = inject(ConfirmacionService);
  private readonly mensajes = inject(MensajeService);
  private readonly usuario = socioActual();
  private readonly consultas = new Consultas();
  private readonly averiguar = new Averiguaciones();
  /**
   * Filled in by `consultarFomaXdefecto`, which nobody waits for, so it can still be undefined
   * when the application is saved.
   */
  private formaPago?: string;

  readonly simulacion = input.required<Simulacion>();
  readonly listas = input.required<ListasCDAT>();
  readonly renovable = input.required<boolean>();
  /** Shows who applies before they have asked to. */
  readonly conSolicitante = input.required<boolean>();
  readonly nuevaSimulacion = output();

  protected readonly ocupado = new Ocupado();
  /**
   * Computed and not read at once, because a required input has no value yet while the fields are
   * initialised.
   */
  protected readonly resultado = computed(() => resultado(this.simulacion()));
  /**
   * Number 123 of a line "Ahorros" reads "123 -Ahorros-".
   */
  protected readonly textoDestino = ({ numeroProducto, nombreLinea }: DestinoIntereses) =>
    `${numeroProducto} -${nombreLinea}-`;

  protected readonly paso = signal<'resultado' | 'respuestas' | 'confirmacion'>('resultado');
  protected readonly cuentaDestinoInteres = signal<DestinoIntereses | undefined>(undefined);
  protected readonly cuentRenovacion = signal(false);
  protected readonly aceptaTYC = signal(false);
  /**
   * Even with an account chosen and the terms accepted, this stays false while a step of this
   * component runs or a filing is active.
   */
  protected readonly puedeSeguir = computed(
    () =>
      !!this.cuentaDestinoInteres() &&
      this.aceptaTYC() &&
      !this.ocupado.activo() &&
      !this.radicacion.activa(),
  );

  protected solicitarAperturaProducto(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Runs alongside the validation, and a failure is reported by its own handler, so it does
      // not hold back the step.
      void this.consultarFomaXdefecto();
      const lectura = await this.consultas.leerEnSilencio(
        this.solicitudes.validacionSolCredito(this.usuario),
      );
      if (!lectura.ok) return this.mensajes.mostrarMensaje(falloHaciaSolicitudes()(lectura.falla));
      const { resultadoValidacion, mensajeNoVal } = lectura.valor?.objetoVO ?? {};
      // Only a strict `true` passes. An answer without `objetoVO` becomes an empty object, its
      // result is undefined, and it ends as a rejection below.
      if (resultadoValidacion === true) return this.paso.set('respuestas');
      // `||` and not `??`, so that an empty text from the back end also gives way to the default
      // one.
      const Mensaje = mensajeNoVal || solicitudRechazada.Mensaje;
      return this.mensajes.mostrarMensaje(
        errorHaciaSolicitudes({ Titulo: 'Advertencia!', Mensaje }),
      );
    });
  }

  protected guardarSolicitud(): Promise<void> {
    return this.ocupado.correr(async () => {
      const destino = this.cuentaDestinoInteres();
      if (!destino) return;
      // The tick counts only for a renewable deposit: ticked but not renewable is sent as false.
      const renovacionAutomatica = this.renovable() && this.cuentRenovacion();
      // Put together before the confirmation is awaited, so what is sent is the deposit, account
      // and tick as they stood when the member asked to save.
      const solicitud = { ...this.simulacion(), destino, renovacionAutomatica };
      const confirmada = await this.confirmacion.pedirPrueba({
        titulo: 'CDAT',
        codMotivo: 'AM',
        salida: 'solicitudes',
      });
      // Without a confirmation nothing is filed, and the component stays as it was.
      if (!confirmada) return;
      // Read after the wait, so a payment method that arrived during the confirmation is still
      // included.
      const { usuario, formaPago } = this;
      // In the spread below, fields of the confirmation replace those of the same name in the
      // application, and `formaPago` comes last.
      await this.radicacion.radicar(
        unMomento('Estamos guardando la solicitud.'),
        this.cdat.guardarSolicitud(usuario, { ...solicitud, ...confirmada, formaPago }),
        { fallida: falloHaciaSolicitudes() },
      );
    });
  }

  private async consultarFomaXdefecto(): Promise<void> {
    const pago = await this.averiguar.pedir(this.solicitudes.getFormaPago(this.usuario), {
      fallida: falloHaciaSolicitudes(),
    });
    // A gap anywhere in this chain gives undefined and not an error, and the application is then
    // saved without a payment method.
    this.formaPago = pago?.admSystemVariablesVO?.valor;
  }
}
