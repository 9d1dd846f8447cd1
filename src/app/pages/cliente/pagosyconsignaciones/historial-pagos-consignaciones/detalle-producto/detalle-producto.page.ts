/*
 * Lists the products of one slip without calling any service: the lines come from the navigation
 * parameter listDetallePagos, which the history page fills with JSON text. They are read and
 * turned into rows once, when the component is created, and the template draws one card for each.
 * Closing returns to the history by a root navigation.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { leerRegistros } from '@app/commons/navegacion/forma';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { LineaPago } from '@app/services/pagos-consignaciones/confeccion-pago';
import { filas } from '../../comun/filas';

/** The products of one payment slip, with what has been paid on each. */
@Component({
  selector: 'app-detalle-pago-producto',
  imports: [Ficha, HeaderComponent, IonButton, IonContent],
  template: `
    <app-header
      titulo="PRODUCTOS"
      [showBack]="true"
      ruta="historial-pagos-consignaciones"
      [imagen]="false"
    />
    <ion-content>
      <div class="filas">
        @for (linea of lineas; track $index) {
          <app-ficha [datos]="linea" />
        }
        <ion-button expand="block" (click)="cerrar()">CERRAR</ion-button>
      </div>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DetalleProductoPage {
  private readonly nav = inject(NavController);

  /**
   * A missing result from leerRegistros becomes an empty list, and the page then shows its button
   * without any card. The rows are never changed after this initializer, so they need no signal
   * under OnPush. The parameter's name must stay the same as the one used by
   * irPantallaDetalleProducto.
   */
  protected readonly lineas = (
    leerRegistros<LineaPago>(parametro('listDetallePagos'), {
      tipoEntidad: 'valor?',
      descripcion: 'valor?',
      montoAPagar: 'valor?',
      montoPagado: 'valor?',
      saldoPendiente: 'valor?',
    }) ?? []
  ).map((linea) =>
    filas({
      'Tipo de producto:': linea.tipoEntidad,
      'Producto:': linea.descripcion,
      'Monto a pagar:': linea.montoAPagar,
      'Monto pagado:': enFormatoUS(linea.montoPagado),
      'Saldo pendiente por pagar:': enFormatoUS(linea.saldoPendiente),
    }),
  );

  protected cerrar(): void {
    // Not `Navegacion.raiz`, which would build the history anew and lose the member's search.
    void this.nav.navigateRoot('/historial-pagos-consignaciones');
  }
}
