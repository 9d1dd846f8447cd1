/*
 * Asks for a code as soon as it is created, lets the member type it, and has it checked. Each way
 * out goes through responder(), which stops the countdown, closes the message and answers the
 * dialog, or goes to the home page when there is no dialog. The flag cerrado is read after each
 * wait, so that a late answer neither shows a message nor answers twice. Sending and checking are
 * each limited to one run at a time.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  signal,
  viewChild,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { danosUnMomento, fallo } from '../mensajemodal/mensajes-comunes';
import { socioActual } from '../sesion/socio-actual';
import { BarraDialogo } from '@app/components/header/barra-dialogo';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { CodigoOTPService } from '@app/services/commons/codigo-otp.service';
import { ImagenLoginService } from '@app/services/commons/imagen-login.service';
import { PublicosService } from '@app/services/public/publicos.service';
import { comprobar } from '../confirmacion/comprobar';
import type { Confirmacion } from '../confirmacion/confirmacion';
import { Dialogo } from '../dialogos/dialogo';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { Navegacion } from '../navegacion/navegacion.service';
import { bastaLaRespuesta, juzgarOrden } from '../ordenes/veredicto';
import type { Falla } from '../respuestas/falla';
import { leer } from '../respuestas/lectura';
import { Ocupado } from '../sesion/ocupado';

/** Sends the member a code and has it typed to confirm an operation. */
@Component({
  selector: 'app-validar-otp',
  imports: [BarraDialogo, Enviar, IonButton, IonContent, IonInput, IonSpinner, Valor],
  templateUrl: './validar-otp.page.html',
  styleUrl: './validar-otp.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ValidarOtpPage implements OnInit {
  /** Absent when an address has opened this as a page. */
  private readonly dialogo = inject<Dialogo<Confirmacion>>(Dialogo, { optional: true });
  private readonly navegacion = inject(Navegacion);
  private readonly mensajes = inject(MensajeService);
  private readonly codigos = inject(CodigoOTPService);
  private readonly publicos = inject(PublicosService);
  private readonly usuario = socioActual();
  private readonly campo = viewChild.required(IonInput);

  readonly codMotivo = input<string>();
  /** Shows a countdown of `count` seconds, after which the dialog closes. */
  readonly tipoSolicitud = input(false);
  readonly count = input<number | string>();

  protected readonly ruta = inject(ImagenLoginService).getImgOTP();
  protected readonly codigo = signal('');
  /**
   * Exactly five digits: "01234" passes, while "1234" and "12 45" do not.
   */
  protected readonly completo = computed(() => /^\d{5}$/.test(this.codigo()));
  /** Seconds left of the countdown. */
  protected readonly tiempo = signal(0);
  /**
   * Two guards, because a new code may be asked for while an earlier one is being checked; a
   * shared one would drop the second tap.
   */
  protected readonly pidiendo = new Ocupado();
  protected readonly verificando = new Ocupado();
  private interval?: ReturnType<typeof setInterval>;
  /**
   * Set on leaving and never reset: once closed, this instance gives no more answers.
   */
  private cerrado = false;

  ngOnInit(): void {
    void this.generarOTP();
  }

  ionViewDidEnter(): void {
    void this.campo().setFocus();
  }

  /** Whatever answer is still to come changes nothing. */
  ionViewWillLeave(): void {
    this.cerrado = true;
    clearInterval(this.interval);
  }

  protected generarOTP(): Promise<void> {
    return this.pidiendo.correr(async () => {
      const envio = juzgarOrden(
        await leer(this.codigos.generarOTP(this.usuario, this.codMotivo())),
        {
          prueba: bastaLaRespuesta,
          contestaEnTexto: true,
        },
      );
      // The member may have left while the request was out; without this, a countdown would start
      // that nothing stops.
      if (this.cerrado) return;
      // Neither case starts a countdown, but one that runs from an earlier code goes on.
      if (envio.tipo === 'fallida' || envio.tipo === 'desconocida')
        return this.mostrarFalla(envio.falla);
      this.startCountdown();
      if (envio.tipo === 'rechazada') this.alertar(envio.texto || 'No se pudo enviar el código.');
    });
  }

  protected verificarCodigo(): Promise<void> {
    return this.verificando.correr(async () => {
      // A tap while the dialog is going away must not send the code.
      if (this.cerrado) return;
      // Read once, so that the code handed over on success is the one that was checked, even if
      // the field changes meanwhile.
      const otp = this.codigo();
      const comprobacion = await this.mensajes.mientras(
        danosUnMomento('Estamos validando el código ingresado.'),
        comprobar(this.publicos.validarOTPLembo(this.usuario, otp)),
      );
      // The countdown may have run out during the check; the dialog has then been answered already
      // with "vencida".
      if (this.cerrado) return;
      // Only a refusal reaches the last branch; a failed call says nothing about the code and
      // shows its own message. In both cases the dialog stays open for another try.
      if (comprobacion.tipo === 'confirmada') this.responder({ tipo: 'confirmada', otp });
      else if (comprobacion.tipo === 'fallida') this.mostrarFalla(comprobacion.falla);
      else this.alertar('El código ingresado es inválido');
    });
  }

  protected cerrarModal(): void {
    this.responder({ tipo: 'cancelada' });
  }

  /** Runs anew with each code that is sent. */
  private startCountdown(): void {
    // The input may be a number or text: "90" gives 90. Without a value, String() gives
    // "undefined", which parses to NaN, and no countdown starts.
    const segundos = Number.parseInt(String(this.count()), 10);
    if (!this.tipoSolicitud() || Number.isNaN(segundos)) return;
    // The old timer has to go first, or two would write to tiempo and the earlier one could close
    // the dialog too soon.
    clearInterval(this.interval);
    // By the clock: timers sleep while the member reads the code in another app.
    const fin = Date.now() + segundos * 1000;
    this.tiempo.set(segundos);
    this.interval = setInterval(() => {
      // With 47.6 seconds left it shows 48. If the app slept past the end, the difference is
      // negative and is held at 0, so the next tick closes the dialog.
      this.tiempo.set(Math.max(0, Math.round((fin - Date.now()) / 1000)));
      if (this.tiempo() === 0) {
        // Whatever has been typed so far goes along, even an incomplete code; an empty field
        // becomes undefined. Answering also clears this interval, so it fires once.
        this.responder({ tipo: 'vencida', otp: this.codigo() || undefined });
      }
    }, 1000);
  }

  private responder(confirmacion: Confirmacion): void {
    // Called by hand so that cerrado is set and the timer stopped before the answer goes out, not
    // only when the view leaves.
    this.ionViewWillLeave();
    // A message about the code has no sense without the dialog.
    this.mensajes.cerrarMensaje();
    // Opened as a page, there is nobody to take the confirmation: it is dropped and the member
    // goes home.
    if (this.dialogo) this.dialogo.responder(confirmacion);
    else void this.navegacion.raiz('home');
  }

  private alertar(Mensaje: string): void {
    this.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Lo sentimos', Mensaje });
  }

  private mostrarFalla(falla?: Falla): void {
    this.mensajes.mostrarMensaje({ ...fallo(falla), Titulo: 'Al parecer ha ocurrido un error' });
  }
}
