/*
 * Shows who paid a slip, and the provider's answer, from a single input record. Two computed lists
 * of rows derive from that record and follow it when it changes. The second heading needs the
 * state OK, whereas the provider's rows appear as soon as there are any, so a pending payment
 * shows its state without that heading.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import type { PagoRegistrado } from '@app/services/pagos-consignaciones/pagos.service';
import { cerrarVentana } from '../../comun/cerrar-ventana';
import { datosDelPagador, datosDelProveedor } from './datos-pse';

/** Who has paid a slip through PSE, and what PSE has told of it. */
@Component({
  selector: 'app-alert-datos-pagador',
  imports: [Ficha, IonButton],
  template: `
    <div class="formulario">
      <h2>Datos del Pagador</h2>
      <app-ficha [datos]="pagador()" />
      @if (dataPagador().estadoProveedor === 'OK') {
        <h2>Datos del Pago</h2>
      }
      @if (proveedor().length) {
        <app-ficha [datos]="proveedor()" />
      }
      <div class="botones">
        <ion-button expand="block" (click)="cerrarPopOver()">VOLVER</ion-button>
      </div>
    </div>
  `,
  styleUrl: '../../comun/ventana.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AlertDatosPagadorPage {
  /**
   * Starts as an empty record, so both computed lists can be evaluated without a payment.
   */
  readonly dataPagador = input<Partial<PagoRegistrado>>({});

  protected readonly pagador = computed(() => datosDelPagador(this.dataPagador()));
  protected readonly proveedor = computed(() => datosDelProveedor(this.dataPagador()));
  protected readonly cerrarPopOver = cerrarVentana();
}
