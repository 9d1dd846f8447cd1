/*
 * Takes a typed password, has the back end check it, and answers the dialog that opened the pad
 * with the outcome. A refusal keeps the pad open and raises a counter, which picks the prompt and,
 * at the limit, ends the dialog. Any other outcome of the check goes to the dialog as it came.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { socioActual } from '../sesion/socio-actual';
import { TecladoClave } from '@app/components/teclado-clave/teclado-clave';
import { Acento } from '@app/directives/acento';
import { SeguridadService } from '@app/services/security/seguridad.service';
import { comprobar } from '../confirmacion/comprobar';
import type { Confirmacion } from '../confirmacion/confirmacion';
import { Dialogo } from '../dialogos/dialogo';
import { Ocupado } from '../sesion/ocupado';

/** Wrong passwords after which the pad closes. */
const intentos = 5;

/** The pad on which a member types the password to confirm an operation. */
@Component({
  selector: 'app-validar-clave',
  imports: [IonContent, TecladoClave],
  templateUrl: './validar-clave.page.html',
  styleUrl: '../../../estilos/clave.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ValidarClavePage {
  private readonly dialogo = inject<Dialogo<Confirmacion>>(Dialogo);
  private readonly seguridad = inject(SeguridadService);
  private readonly usuario = socioActual();
  private readonly teclado = viewChild.required(TecladoClave);

  protected readonly contrasena = signal('');
  /**
   * Ocupado and socioActual both call inject(), so they must stay in field initialisers or the
   * constructor.
   */
  protected readonly ocupado = new Ocupado();
  private readonly contadorClaveErronea = signal(0);

  /**
   * With a limit of 5, no refusal gives the plain prompt, 1 to 3 ask for another try, and 4 warns
   * that the next one is the last.
   */
  protected readonly estadoTexto = computed(() => {
    const erroneas = this.contadorClaveErronea();
    if (erroneas === 0) return 'Ingresa tu contraseña';
    if (erroneas < intentos - 1) return 'Contraseña erronea intentalo nuevamente';
    return 'Contraseña erronea, si la clave se ingresa nuevamente de forma incorrecta se cerrará la sesión';
  });

  ionViewDidEnter(): void {
    this.teclado().enfocar();
  }

  protected contadorValidarClave(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Fewer than four characters send nothing; they stay on the pad and do not count as a wrong
      // password.
      if (this.contrasena().length < 4) return;
      const comprobacion = await comprobar(
        this.seguridad.verificarClave(this.usuario, this.contrasena()),
      );
      // Whatever the answer: a tap while the pad goes must not send it once more.
      this.contrasena.set('');
      // Only a refusal counts as a try. A failed call closes the pad too, and the opener has to
      // deal with it.
      if (comprobacion.tipo === 'rechazada') this.validarClavesErroneas();
      else this.dialogo.responder(comprobacion);
    });
  }

  protected cancelar(): void {
    this.dialogo.responder({ tipo: 'cancelada' });
  }

  private validarClavesErroneas(): void {
    this.contadorClaveErronea.update((erroneas) => erroneas + 1);
    // The count grows by one per refusal and runs never overlap, so it meets the limit exactly
    // once.
    if (this.contadorClaveErronea() === intentos) {
      this.dialogo.responder({ tipo: 'demasiados intentos' });
    }
  }
}
