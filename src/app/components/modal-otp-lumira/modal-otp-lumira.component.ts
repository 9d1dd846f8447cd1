/*
 * Asks for a code as soon as it opens, then waits for six characters and answers its dialog with
 * them. Requests run through `pidiendo`, and the loading, success and refusal windows through
 * MensajeLumiraService. The answer is the typed code, or undefined when the member goes back, so
 * the caller must handle both. `salir` is set by a final refusal and from then on blocks the way
 * forward.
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
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { AspectoLumira } from '@app/directives/aspecto-lumira';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { BilleteraService, type TipoDeCodigo } from '@app/services/lumira/billetera.service';
import { esExitosa, tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { BotonIcono } from '../boton-icono/boton-icono';
import { errorLumira } from '../mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '../mensaje-lumira-modal/mensaje-lumira.service';

/** Has the partner send a code, and answers with what is typed. The operation itself checks it. */
@Component({
  selector: 'app-modal-otp-lumira',
  imports: [BotonIcono, Enviar, IonButton, IonContent, IonInput, Valor],
  templateUrl: './modal-otp-lumira.component.html',
  styleUrls: ['../header/encabezado.css', './modal-otp-lumira.component.css'],
  hostDirectives: [AspectoLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ModalOtpLumiraComponent implements OnInit {
  protected readonly dialogo = inject<Dialogo<string | undefined>>(Dialogo);
  private readonly billetera = inject(BilleteraService);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly navegacion = inject(Navegacion);
  private readonly campo = viewChild.required(IonInput);

  readonly tipo = input.required<TipoDeCodigo>();
  readonly celular = input.required<string>();
  /** Where the back arrow leads. */
  readonly ruta = input.required<string>();

  protected readonly codigo = signal('');
  /**
   * Only the length counts: "12345" is not enough, "123456" is.
   */
  protected readonly completo = computed(() => this.codigo().length === 6);
  /** The partner has refused for good. */
  protected readonly salir = signal(false);
  private readonly pidiendo = new Ocupado();

  /**
   * The request needs `tipo` and `celular`, required inputs that cannot be read yet in the
   * constructor.
   */
  ngOnInit(): void {
    void this.solicitarCodigo();
  }

  protected async solicitarCodigo(): Promise<void> {
    await this.pidiendo.correr(async () => {
      const envio = this.billetera.enviarCodigo(this.tipo(), this.celular());
      const respuesta = await this.mensajes.consultar('Un momento por favor.', envio);
      // Either the request failed, which `consultar` has already told, or the member closed the
      // loading window. Nothing is marked as refused.
      if (!respuesta) return;
      // Not awaited, so this run ends without waiting for the member to close the confirmation.
      if (esExitosa(respuesta)) return void this.avisarEnvio();
      // State 544 leaves `salir` at false, so a code can still be handed in; every other refusal
      // sets it. The message is shown in both cases.
      if (!tieneEstado(respuesta, '544')) this.salir.set(true);
      this.mensajes.mostrar(errorLumira(respuesta.mensaje, '/lumira'));
    });
  }

  protected continuar(): void {
    // Checked here as well, so that no caller of this method can answer with a partial code or
    // after a final refusal.
    if (this.completo() && !this.salir()) this.dialogo.responder(this.codigo());
  }

  protected volver(): void {
    // The dialog is answered before the page changes, so whoever opened it is not left waiting.
    // There is no navigation when the current page is already `ruta`.
    this.dialogo.responder(undefined);
    if (this.navegacion.pagina() !== this.ruta()) void this.navegacion.raiz(this.ruta());
  }

  private async avisarEnvio(): Promise<void> {
    const Mensaje = `Se ha enviado un mensaje al número ${this.celular()}.`;
    // The focus waits until this window is done with, as the field lies behind it until then.
    await this.mensajes.mostrar({ Tipo: 'ConfirmacionSms', Mensaje }).concluido;
    await this.campo().setFocus();
  }
}
