import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import type { Datos } from '@app/commons/datos';
import { CodigoQr } from '../codigo-qr/codigo-qr';
import { DatosConfirmar } from '../datos-confirmar/datos-confirmar';
import { HeaderComponent } from '../header/header.component';

/** In what the buyer's receipt and the merchant's differ. */
export interface ClaseDeComprobante {
  titulo: string;
  encabezado: string;
  /** The hub that the receipt belongs to. */
  portal: string;
  /** What it calls the transaction's number. */
  nombreCodigo: string;
  /** Of the QR code, in pixels. */
  lado: number;
}

/** A page with the receipt of one charge. */
@Component({
  selector: 'app-comprobante-cobro',
  imports: [CodigoQr, DatosConfirmar, HeaderComponent, IonContent],
  template: `
    <app-header [titulo]="clase().titulo" [showBack]="true" [ruta]="clase().portal" />
    <ion-content>
      <div class="formulario">
        <app-datos-confirmar [titulo]="clase().encabezado" [datos]="datos()">
          @if (codigo(); as codigo) {
            <strong>{{ clase().nombreCodigo }} {{ codigo }}</strong>
            <app-codigo-qr nombre="ComprobanteCompraQR" [texto]="codigo" [lado]="clase().lado" />
          }
          <ng-content />
        </app-datos-confirmar>
      </div>
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
    strong {
      display: block;
      text-align: center;
    }
    app-codigo-qr {
      margin: 8px 0 16px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ComprobanteCobro {
  readonly clase = input.required<ClaseDeComprobante>();
  /** The transaction's number; only a charge that was paid has one. */
  readonly codigo = input<number | string>();
  readonly datos = input.required<Datos>();
}
