/*
 * Checks a sign-in from a new phone by means of two security questions. The questions are fetched
 * on construction, under a loading window that outlasts the answer a little. Confirming sends both
 * answers; once they are approved, the phone is reported, the session is opened and a welcome
 * leads to the start page of the role. Wrong answers, a failed check and a lack of questions sign
 * the member out before the message, whereas a failed read of the questions only shows its error.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import {
  fallo,
  falloFinal,
  rechazado,
  validando,
} from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { sinDatos } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { diceOK, esAprobacion, noExiste, textoRechazo } from '@app/commons/respuestas/respuesta';
import { MenuLogin } from '@app/commons/sesion/menu-login';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { Ojo } from '@app/components/ojo/ojo';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { MenuModel } from '@app/models/menu.model';
import { UsuarioModel } from '@app/models/usuario.model';
import {
  AutenticarService,
  type PreguntasUsuario,
} from '@app/services/security/autenticar.service';
import { llavesIngreso } from '@app/services/security/llaves-ingreso';
import { bienvenida, cargandoPreguntas, respuestasInvalidas, sinPreguntas } from './mensajes';

/** Milliseconds for which the loading window stays once the questions are there. */
const pausaPreguntas = 2000;

/** Where somebody who signs in from a new phone proves, with two answers, that they are the member. */
@Component({
  selector: 'app-preguntasvalidacion',
  imports: [
    Enviar,
    HeaderComponent,
    IonButton,
    IonCheckbox,
    IonContent,
    IonInput,
    IonSpinner,
    Ojo,
    Valor,
  ],
  templateUrl: './preguntasvalidacion.page.html',
  styleUrl: './preguntasvalidacion.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PreguntasvalidacionPage {
  private readonly config = inject(AppConfig);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly sesion = inject(SesionEnCurso);
  private readonly menuLogin = inject(MenuLogin);
  private readonly autenticar = inject(AutenticarService);
  /**
   * Kept uncalled, so that `preguntas` asks for it at each computation and not just once on
   * construction.
   */
  private readonly ingreso = inject(UsuarioModel).getObjUsu;
  private readonly usuario = socioActual();
  /**
   * Settled on construction from the role; a role other than this one starts at 'home'.
   */
  private readonly paginaInicial =
    inject(MenuModel).getRolMenu() === this.config.roles.rolCorresponsal
      ? 'ProductolumiraPage'
      : 'home';
  private readonly listadoPreguntas = signal<PreguntasUsuario | undefined>(undefined);
  /**
   * Set when the questions arrive, and needed by ionViewWillLeave to call off the pending close.
   */
  private cierreCarga?: ReturnType<typeof setTimeout>;

  /** They go with the session: there is no second try on a filled form. */
  protected readonly preguntas = computed(() =>
    this.ingreso() ? this.listadoPreguntas() : undefined,
  );
  /**
   * The order counts: the first answer goes out as `selectRespuesta1` and the second as
   * `selectRespuesta2`. `as const` makes this a tuple, so that taking it apart yields two fields
   * that are surely there.
   */
  protected readonly campos = [
    { pregunta: 'question1', respuesta: signal(''), oculta: signal(true) },
    { pregunta: 'question2', respuesta: signal(''), oculta: signal(true) },
  ] as const;
  protected readonly registrarTelefono = signal(false);
  protected readonly formValido = computed(() =>
    this.campos.every(({ respuesta }) => respuesta() !== ''),
  );
  protected readonly ocupado = new Ocupado();

  constructor() {
    void this.listarPreguntasUsuario();
  }

  ionViewWillLeave(): void {
    // Leaving within the pause calls off the delayed close. Before the questions arrive there is
    // no timer, and clearTimeout accepts undefined.
    clearTimeout(this.cierreCarga);
  }

  protected confirmarContinuar(preguntas: PreguntasUsuario): Promise<void> {
    // The task runs until the last message is done with, so `ocupado` covers the check, the report
    // of the phone and the reading of the outcome.
    return this.ocupado.correr(async () => {
      const carga = this.mensajes.mostrarMensaje({ Tipo: 'Carga', ...validando });
      const [primera, segunda] = this.campos;
      const verificacion = await leer(
        this.autenticar.verificarPreguntasUsuario(this.usuario, preguntas, {
          selectRespuesta1: primera.respuesta(),
          selectRespuesta2: segunda.respuesta(),
        }),
      );
      // A check without a usable answer proves nothing, so it ends in a sign-out just as wrong
      // answers do.
      if (!verificacion.ok) return this.terminar(falloFinal(verificacion.falla));
      // Both tests have to pass. An answer that meets only one of them is told as wrong answers,
      // and the phone is not reported.
      if (!esAprobacion(verificacion.valor) || !diceOK(verificacion.valor)) {
        return this.terminar(respuestasInvalidas);
      }
      // Reached with approved answers only. The loading window stays open over this second request
      // and closes once there is something to tell.
      const fin = await this.registrarDispositivoNuevo();
      carga.cerrar();
      await this.mensajes.mostrarMensaje(fin, { cierre: 'tras leer' }).concluido;
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('login');
  }

  /**
   * Lets the member in once the back end has answered, even with a refusal to note the phone. It does no
   * harm to note it again after a lost answer.
   */
  private async registrarDispositivoNuevo(): Promise<Mensaje> {
    // The back end is told either way: an unticked box sends 'N' and does not skip the call. The
    // `!` relies on the configuration having its terminal by now.
    const registro = await leer(
      this.autenticar.registroDispositivo(
        this.usuario,
        this.config.terminal!,
        this.registrarTelefono() ? 'Y' : 'N',
      ),
    );
    // Leaves before the session is opened, so a failed call gives an error and no entry.
    if (!registro.ok) return fallo(registro.falla);
    // The one place on this page that opens the session. It comes before the welcome, whose page
    // belongs to a signed-in member.
    this.sesion.abrir();
    return bienvenida(this.paginaInicial);
  }

  private async listarPreguntasUsuario(): Promise<void> {
    const carga = this.mensajes.mostrarMensaje(cargandoPreguntas);
    const lectura = await leer(this.autenticar.consultarPreguntasUsuario(this.usuario));
    // A failure that amounts to "no data" is an answer of its own: it goes on as an empty record
    // and ends in the notice about missing questions, not in an error of the connection.
    const sinNinguna = !lectura.ok && sinDatos(lectura.falla);
    if (!lectura.ok && !sinNinguna) {
      carga.cerrar();
      this.mensajes.mostrarMensaje(fallo(lectura.falla));
      return;
    }
    // Both an empty success and the "no data" failure become `{}`, so the lines below can read
    // fields without further checks.
    const respuesta = (lectura.ok && lectura.valor) || {};
    const preguntas = respuesta[llavesIngreso.preguntas];
    // The form has two fields, so one question alone counts as none.
    if (!preguntas?.question1 || !preguntas.question2) {
      // Beside its "OK" an answer's `mensaje` tells of a success.
      const motivo = diceOK(respuesta) ? respuesta.mensajeError : textoRechazo(respuesta);
      // Decides what is said when the back end gives no reason. An "OK" without questions and with
      // an empty `mensajeError` gets the text with the phone line; an answer that does not point
      // to missing questions gets no explanation added.
      const diceQueNoHay = sinNinguna || diceOK(respuesta) || noExiste(respuesta);
      const aviso = diceQueNoHay ? sinPreguntas(this.config.configuracion.lineaAtencion) : '';
      return this.terminar(errorHacia('login', rechazado(motivo || aviso)));
    }
    // The questions are set at once, behind the loading window, which closes 2000 ms later.
    this.listadoPreguntas.set(preguntas);
    this.cierreCarga = setTimeout(() => carga.cerrar(), pausaPreguntas);
  }

  /** Whoever has not proved who they are is signed out before they can read why. */
  private async terminar(mensaje: Mensaje): Promise<void> {
    this.menuLogin.logout();
    await this.mensajes.mostrarMensaje(mensaje).concluido;
  }
}
