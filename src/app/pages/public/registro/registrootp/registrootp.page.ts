/*
 * Checks a newcomer's mobile number and confirms it with a code. enviarCodigo asks whether the
 * number is already registered and, if it is not, has a code generated; verificarCodigo then has
 * the typed code checked and hands the number on to registrodatoscliente. Both run through the
 * same Ocupado and read the signals that the form fills in. What goes wrong on the way ends in a
 * message.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { comprobar } from '@app/commons/confirmacion/comprobar';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import {
  danosUnMomento,
  fallo,
  falloFinal,
  rechazado,
  validando,
} from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { faltaDeCelular } from '@app/commons/persona';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { esRegistro, noExiste } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { PublicosService } from '@app/services/public/publicos.service';
import { EncabezadoPublico } from '../../comun/encabezado-publico';
import { Lamina } from '../../comun/lamina';

const validandoCodigo = danosUnMomento('Estamos validando el código ingresado.');

/** Where a newcomer proves that a mobile number is theirs. */
@Component({
  selector: 'app-registrootp',
  imports: [CampoNumero, EncabezadoPublico, Enviar, IonButton, IonContent, IonInput, Lamina, Valor],
  templateUrl: './registrootp.page.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RegistrootpPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly publicos = inject(PublicosService);
  private readonly consultas = new Consultas();

  protected readonly celular = signal('');
  protected readonly faltaCelular = computed(() => faltaDeCelular(this.celular()));
  protected readonly codigo = signal('');
  /**
   * Exactly six digits: "012345" passes, "12345" and "12 456" do not. The code stays a string, so
   * a leading zero is kept.
   */
  protected readonly codigoValido = computed(() => /^\d{6}$/.test(this.codigo()));
  protected readonly codigoDejado = signal(false);
  protected readonly codigoEnviado = signal(false);
  protected readonly ocupado = new Ocupado();

  protected enviarCodigo(): Promise<void> {
    return this.ocupado.correr(async () => {
      // pedirCodigo returns its message instead of showing it, so nothing is shown until esperar
      // has settled. Undefined means that there is nothing to tell.
      const aviso = await this.consultas.esperar(validando, this.pedirCodigo(this.celular()));
      if (aviso) this.mensajes.mostrarMensaje(aviso);
    });
  }

  protected verificarCodigo(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Read once, so that the number handed to the next page is the one the code was checked
      // against, even if the field changes during the wait.
      const celular = this.celular();
      const codigo = await this.consultas.esperar(
        validandoCodigo,
        comprobar(this.publicos.validarOTP(celular, this.codigo())),
      );
      if (codigo.tipo === 'confirmada') {
        return this.navegacion.raiz('registrodatoscliente', { celular });
      }
      // A refusal carries its own text under the title "Alerta"; an outcome that is neither
      // confirmed nor refused is told by its falla.
      return this.mensajes.mostrarMensaje(
        codigo.tipo === 'rechazada' ? rechazado(codigo.texto, 'Alerta') : falloFinal(codigo.falla),
      );
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('login');
  }

  /** Gives the message that tells why no code is on its way. */
  private async pedirCodigo(celular: string): Promise<Mensaje | undefined> {
    const usuario = await leer(this.publicos.validarUsername(celular));
    if (!usuario.ok) return falloFinal(usuario.falla);
    // The shape is tested before noExiste. Otherwise an answer that is no record could pass for a
    // number that is already registered.
    if (!esRegistro(usuario.valor)) return falloFinal();
    if (!noExiste(usuario.valor)) {
      return errorHacia('login', {
        Mensaje: `El número de celular ${celular} ya se encuentra registrado con un cupo.`,
      });
    }

    // Set as soon as the number proves to be free, before the code is asked for, so it stays true
    // even when that request fails.
    this.codigoEnviado.set(true);
    const envio = await leer(this.publicos.registroGenerarOTP(celular));
    // Titulo comes after the spread, so it replaces the title from fallo and leaves the rest of
    // that message as it is.
    if (!envio.ok) return { ...fallo(envio.falla), Titulo: 'AL parecer ha ocurrido un error' };
    // An answer without a body, or with an empty mensajeError, gives undefined, and enviarCodigo
    // then shows nothing.
    return envio.valor?.mensajeError ? rechazado(envio.valor.mensajeError, 'Alerta') : undefined;
  }
}
