/*
 * Takes a user name, asks the back end to start a recovery and tells how it ended. The request
 * runs inside `ocupado` and under a loading message; its reading then goes to contarRecuperacion,
 * which chooses the words. The outcome is dropped if the page is gone by then, and otherwise the
 * member can dismiss it and stay for another try.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderofflineComponent } from '@app/components/header/headeroffline.component';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Valor } from '@app/directives/valor';
import { ImagenLoginService } from '@app/services/commons/imagen-login.service';
import { PublicosService } from '@app/services/public/publicos.service';
import { contarRecuperacion } from './fin-recuperacion';

const recuperando = unMomento('Cargando datos para realizar el registro.');

/** Has the back end write to a member who has forgotten the password. */
@Component({
  selector: 'app-recuperarclave',
  imports: [
    EnterOculta,
    HeaderofflineComponent,
    IonButton,
    IonContent,
    IonInput,
    IonSpinner,
    Valor,
  ],
  templateUrl: './recuperarclave.page.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecuperarclavePage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly publicos = inject(PublicosService);
  /**
   * Kept for its `destroyed` flag, which recuperarClave reads after the request, when the member
   * may have left.
   */
  private readonly pagina = inject(DestroyRef);

  protected readonly conLogo = inject(AppConfig).configuracion.metodoImagenTitulo;
  protected readonly imagen = inject(ImagenLoginService).getImgRecuperarClave();
  protected readonly usuario = signal('');
  /**
   * The anchors make the rule hold for the whole text: 4 to 12 digits and nothing else. '1234'
   * passes, while '123' and '12a45' do not.
   */
  protected readonly formValido = computed(() => /^[0-9]{4,12}$/.test(this.usuario()));
  protected readonly ocupado = new Ocupado();

  protected recuperarClave(): Promise<void> {
    return this.ocupado.correr(async () => {
      // `leer` hands a failure back as a value, so a request that fails also reaches the message
      // below and does not break off the task.
      const lectura = await this.mensajes.mientras(
        recuperando,
        leer(this.publicos.recuperarClave(this.usuario())),
      );
      // A message that comes late would get in the way of a sign-in.
      if (this.pagina.destroyed) return;
      this.mensajes.mostrarMensaje(contarRecuperacion(lectura), {
        cierre: 'tras leer',
        // The member may correct the user name and try again.
        alDescartar: () => undefined,
      });
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('login');
  }
}
