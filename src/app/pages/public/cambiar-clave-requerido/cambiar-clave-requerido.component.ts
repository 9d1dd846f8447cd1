import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { leerRegistro } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { leer, type Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { TecladoClave } from '@app/components/teclado-clave/teclado-clave';
import { Acento } from '@app/directives/acento';
import type { Usuario } from '@app/models/usuario';
import { claveSinGuardar, sinUsuario } from './mensajes';
import { PublicosService } from '@app/services/public/publicos.service';
import { CambioClave } from '@app/components/cambio-clave/cambio-clave';

/**
 * Where a member whom the sign-in has stopped changes the password. Nobody is signed in here: the calls
 * go out with the record that the sign-in has handed over.
 */
@Component({
  selector: 'app-cambiar-clave-requerido',
  imports: [IonContent, TecladoClave],
  templateUrl: './cambiar-clave-requerido.component.html',
  // It looks like the pad that confirms an operation.
  styleUrl: '../../../commons/validar-clave/validar-clave.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CambiarClaveRequeridoComponent extends CambioClave {
  private readonly publicos = inject(PublicosService);

  protected readonly usuario = leerRegistro<Usuario>(parametro('usuario'), {
    username: 'valor',
    token: 'texto',
  });
  protected readonly salida = '/login';

  constructor() {
    super();
    const { usuario } = this;
    if (!usuario) this.terminar(sinUsuario);
    // The record's token opens the member's accounts, and the sign-in page knows nothing of it.
    else this.pagina.onDestroy(() => void leer(this.publicos.cerrarSesion({ usuario })));
  }

  protected contarCambio(lectura: Lectura<Respuesta | null>): void {
    if (this.pagina.destroyed) return;
    if (!lectura.ok) return this.reintentar(claveSinGuardar(lectura.falla));
    return this.contarRespuesta(lectura.valor);
  }
}
