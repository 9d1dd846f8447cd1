/*
 * Draws a QR code from the member's data and the configuration, and prints the mobile number
 * beneath it. A member without a mobile number gets a message in place of the code, while the
 * button to the pending purchases stays.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { qrDeComprador } from '@app/components/cobros/codigos';
import { sinCelular } from '@app/components/cobros/textos';
import { CodigoQr } from '@app/components/codigo-qr/codigo-qr';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';

/** The QR code that a client shows to a merchant in order to be charged. */
@Component({
  selector: 'page-lumira-qr',
  imports: [CodigoQr, DatosConfirmar, HeaderComponent, IonButton, IonContent],
  template: `
    <app-header titulo="Registro de compra" [showBack]="true" ruta="compra" />
    <ion-content>
      <div class="formulario">
        @if (usuario.mobile) {
          <app-datos-confirmar [titulo]="usuario.nombre ?? ''" [datos]="[]">
            <app-codigo-qr nombre="datosLumira" [texto]="datosQR" />
            <p>{{ config.CodigoPais }}{{ usuario.mobile }}{{ config.CodigoCoop }}</p>
          </app-datos-confirmar>
        }
        <ion-button expand="block" (click)="navegacion.adelante('pendiente-compra')">
          Compras por pagar
        </ion-button>
      </div>
    </ion-content>
  `,
  styles: `
    .formulario p {
      margin-top: 12px;
      font-weight: 600;
      text-align: center;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LumiraQrPage {
  protected readonly navegacion = inject(Navegacion);
  protected readonly config = inject(AppConfig).configuracion;
  protected readonly usuario = socioActual();
  /**
   * Worked out once, after the two fields it reads: initialisers run from top to bottom, so moving
   * it above them would pass undefined. It also runs for a member without a mobile number, whose
   * code the template then leaves out.
   */
  protected readonly datosQR = qrDeComprador(this.usuario, this.config);

  constructor() {
    // Calling inject here works because a constructor runs in an injection context; moved into a
    // click handler or behind an await, it would throw.
    if (!this.usuario.mobile) inject(MensajeService).mostrarMensaje(sinCelular('producto'));
  }
}
