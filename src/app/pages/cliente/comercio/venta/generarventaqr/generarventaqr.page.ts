/*
 * Turns an amount into a registered sale and shows the QR code for it. The typed text becomes a
 * sendable amount through a computed signal, which also enables the button; generarQR passes it to
 * the till, and the till's callback fills the code. Since the code is built from the registered
 * charge, a sale that wasn't confirmed has none.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { enPesos } from '@app/commons/dinero/mostrar-monto';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { qrDeVenta } from '@app/components/cobros/codigos';
import { sinCelular } from '@app/components/cobros/textos';
import { CodigoQr } from '@app/components/codigo-qr/codigo-qr';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Caja } from '../comun/caja';

/** Charges whoever scans the QR code that it shows. */
@Component({
  selector: 'page-generarventaqr',
  imports: [CampoMonto, CodigoQr, DatosConfirmar, HeaderComponent, IonButton, IonContent],
  template: `
    <app-header titulo="VENTAS" [showBack]="true" ruta="ventaPage" />
    <ion-content>
      <div class="formulario">
        <app-campo-monto label="Monto" [(monto)]="monto" />
        <ion-button
          expand="block"
          [disabled]="!montoenvio() || caja.activa()"
          (click)="generarQR()"
        >
          GENERAR QR
        </ion-button>
        @if (qr(); as qr) {
          <app-datos-confirmar [titulo]="qr.valor" [datos]="[]">
            <app-codigo-qr nombre="datosLumira" [texto]="qr.texto" />
          </app-datos-confirmar>
        }
      </div>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class GenerarventaqrPage {
  /** A sale's code is shown once: no list of sales has it. */
  protected readonly caja = new Caja({ cierre: 'nadie' });
  protected readonly monto = signal('');
  /**
   * Falsy while the field holds no amount that can be sent, which keeps the button disabled.
   */
  protected readonly montoenvio = computed(() => montoAEnviar(this.monto()));
  /** It names its own amount: the field may hold the next sale's by now. */
  protected readonly qr = signal<{ texto: string; valor: string } | undefined>(undefined);

  constructor() {
    // A member without a mobile number is told so on entry, with a message that leads to the
    // merchant's home. The service is injected here because the constructor is still an injection
    // context.
    if (!socioActual().mobile) {
      inject(MensajeService).mostrarMensaje(sinCelular('ProductolumiraPage'));
    }
  }

  protected async generarQR(): Promise<void> {
    const monto = this.montoenvio();
    // Repeats the button's condition, because a second tap may come before the button is drawn as
    // disabled.
    if (!monto || this.caja.activa()) return;
    // Clears the last sale's code first; if this one fails, no earlier code is left that could
    // pass for it.
    this.qr.set(undefined);
    // No buyer is named, so the number is '0' and the identification null. The callback uses the
    // amount captured above, so typing during the request doesn't alter the code.
    await this.caja.cobrar({ monto, numero: '0', identificacion: null }, (cobro, cuenta) =>
      this.qr.set({ texto: qrDeVenta(cuenta, monto, cobro), valor: enPesos(monto) }),
    );
  }
}
