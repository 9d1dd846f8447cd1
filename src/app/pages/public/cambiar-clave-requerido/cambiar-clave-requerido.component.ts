import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { leerRegistro } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { leer } from '@app/commons/respuestas/lectura';
import { TecladoClave } from '@app/components/teclado-clave/teclado-clave';
import { Acento } from '@app/directives/acento';
import type { Usuario } from '@app/models/usuario';
import { PublicosService } from '@app/services/public/publicos.service';
import { CambioClave } from '@app/components/cambio-clave/cambio-clave';

const sinUsuario = rechazado('Para cambiar tu contraseña debes ingresar de nuevo.');

/**
 * Where a member whom the sign-in has stopped changes the password. Nobody is signed in here: the calls
 * go out with the record that the sign-in has handed over.
 */
@Component({
  selector: 'app-cambiar-clave-requerido',
  imports: [IonContent, TecladoClave],
  templateUrl: './cambiar-clave-requerido.component.html',
  // It looks like the pad that confirms an operation.
  styleUrl: '../../../../estilos/clave.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CambiarClaveRequeridoComponent extends CambioClave {
  private readonly publicos = inject(PublicosService);

  protected readonly usuario = leerRegistro<Usuario>(parametro('usuario'), {
    username: 'valor',
    token: 'texto',
  });
  protected readonly trasUnaFalla = 'reintentar';

  constructor() {
    super();
    const { usuario } = this;
    if (usuario) this.pagina.onDestroy(() => void this.cerrarSesion(usuario));
    else this.terminar(sinUsuario);
  }

  /** Who has left the page may have signed in since, and the sign-in page would sign them out. */
  protected get salida(): string | undefined {
    return this.pagina.destroyed ? undefined : '/login';
  }

  /** The record's token opens the member's accounts, and the sign-in page knows nothing of it. */
  private async cerrarSesion(usuario: Usuario): Promise<void> {
    // A change that is on its way still needs it.
    await this.cambioContado;
    await leer(this.publicos.cerrarSesion({ usuario }));
  }
}
