import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { textoDelCuerpo, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Falla } from '@app/commons/respuestas/falla';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { CodigootpService } from '@app/services/transacciones/codigootp.service';
import type { CodigoEntregado } from './codigos-entregados';
import { cuentaRegresiva } from './cuenta-regresiva';

/** The code with which the member collects the cash, and how long it is still good. */
@Component({
  selector: 'app-codigo-retiro',
  imports: [DatosConfirmar],
  template: `
    <app-datos-confirmar titulo="Tu código de retiro:" [datos]="entregado().datos">
      <p class="codigo">{{ entregado().codigo }}</p>
    </app-datos-confirmar>
    <p>
      Vence en: <strong role="timer">{{ timehtml() }}</strong>
    </p>
    <p>Para continuar con el Retiro, entrega este código en el punto.</p>
  `,
  styles: `
    :host {
      display: grid;
      gap: 16px;
    }
    p {
      text-align: center;
    }
    .codigo {
      margin: 0 0 20px;
      font-size: 2.25rem;
      font-weight: 700;
      letter-spacing: 0.1em;
    }
    @container (width < 32ch) {
      .codigo {
        font-size: 1.6rem;
      }
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CodigoRetiro implements OnInit {
  private readonly codigos = inject(CodigootpService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  private reloj?: ReturnType<typeof setInterval>;

  readonly entregado = input.required<CodigoEntregado>();

  /** Empty until the first second has passed. */
  protected readonly timehtml = signal('');

  constructor() {
    inject(DestroyRef).onDestroy(() => clearInterval(this.reloj));
  }

  ngOnInit(): void {
    const { vence } = this.entregado();
    if (vence) this.cronometro(vence);
    else void this.tiempoOTP();
  }

  private async tiempoOTP(): Promise<void> {
    const lectura = await this.consultas.leerEnSilencio(this.codigos.tiempoCodOTP(this.usuario));
    if (!lectura.ok) {
      this.mensajes.mostrarMensaje(sinValidez(lectura.falla));
      return;
    }
    const minutos = Number.parseInt(String(lectura.valor?.admSystemVariablesVO?.valor), 10);
    if (Number.isNaN(minutos)) return;
    const entregado = this.entregado();
    entregado.vence = entregado.llegada + minutos * 60_000;
    this.cronometro(entregado.vence);
  }

  /** By the clock: timers sleep when the phone does. */
  private cronometro(fin: number): void {
    this.reloj = setInterval(() => {
      const restante = fin - Date.now();
      this.timehtml.set(cuentaRegresiva(restante));
      if (restante < 0) clearInterval(this.reloj);
    }, 1000);
  }
}

/**
 * The window leads nowhere, not even when the session has ended: the member may be reading the code out. It
 * never says to close the app, as the general text does, which would lose the code.
 */
const sinValidez = (falla: Falla): Mensaje =>
  textoDelCuerpo(falla.error)
    ? { ...fallo(falla), MetodoNavegacion: 'pop' }
    : rechazado('No pudimos consultar hasta cuándo vale tu código. Anótalo antes de salir.');
