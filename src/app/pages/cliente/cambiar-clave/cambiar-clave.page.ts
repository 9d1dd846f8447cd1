/*
 * Joins a title and a keypad to the steps inherited from `CambioClave`. The pad writes its digits
 * into `contrasena`, and the title, the stage and the busy state come back into the template from
 * the same base class. OK hands the member to `contadorConfirmarClave`; the back key, asked for in
 * stages other than `actual`, calls `reiniciarClave`. The pad ignores a sixteenth digit, and a
 * real keyboard's keys while `bloqueado` holds.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { TecladoClave } from '@app/components/teclado-clave/teclado-clave';
import { Acento } from '@app/directives/acento';
import { CambioClave } from '@app/components/cambio-clave/cambio-clave';

/** Where a signed-in member changes the password. */
@Component({
  selector: 'app-cambiar-clave',
  imports: [HeaderComponent, IonContent, TecladoClave],
  template: `
    <app-header titulo="CAMBIO CONTRASEÑA" [showBack]="true" ruta="home" />
    <ion-content class="ion-padding">
      <h1 aria-live="polite">{{ titulo() }}</h1>
      <app-teclado-clave
        [(clave)]="contrasena"
        [maximo]="15"
        [conRegreso]="etapa().nombre !== 'actual'"
        [ocupado]="bloqueado()"
        (regreso)="reiniciarClave()"
        (ok)="contadorConfirmarClave(usuario)"
      />
    </ion-content>
  `,
  // It looks like the pad that confirms an operation, whose texts need more room.
  styleUrl: '../../../../estilos/clave.css',
  styles: `
    ion-content h1 {
      min-height: 3.5rem;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CambiarClavePage extends CambioClave {
  protected readonly usuario = socioActual();
  /**
   * The same route that the header above is given as its `ruta`.
   */
  protected readonly salida = 'home';
  protected readonly trasUnaFalla = 'terminar';
}
