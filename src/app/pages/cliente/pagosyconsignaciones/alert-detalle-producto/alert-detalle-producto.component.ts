/*
 * Asks in a window for the amount that goes to one product. The typed text lives in vlrCancelar,
 * and monto derives from it the text to send, which both enables the accept button and is the
 * answer on closing. Cancelling answers undefined, so the opener can tell it from an amount. The
 * product's data stands above the field as a reminder.
 */
import { ChangeDetectionStrategy, Component, computed, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { Ficha } from '@app/components/ficha/ficha';
import { Acento } from '@app/directives/acento';
import type { Producto } from '@app/services/cliente/producto.service';
import { cerrarVentana } from '../comun/cerrar-ventana';
import { filas } from '../comun/filas';

/** Asks how much goes to one product. It answers plain decimal text, or nothing. */
@Component({
  selector: 'app-alert-detalle-producto',
  imports: [CampoMonto, Ficha, IonButton],
  template: `
    <div class="formulario">
      <h2>Detalle Producto</h2>
      <app-ficha [datos]="datos()" />
      <app-campo-monto [label]="tipoDetalle()" [(monto)]="vlrCancelar" />
      @if (vlrCancelar().startsWith('0')) {
        <p class="falta" role="status">El valor no puede empezar por 0.</p>
      }
      <div class="par">
        <ion-button fill="outline" (click)="cerrar(undefined)">Cancelar</ion-button>
        <ion-button [disabled]="!monto()" (click)="cerrar(monto())">Aceptar</ion-button>
      </div>
    </div>
  `,
  styleUrl: '../comun/ventana.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AlertDetalleProductoComponent {
  /**
   * The empty default lets the window be drawn without a product; its fields are then undefined.
   */
  readonly dataPrd = input<Producto>({});
  /** Says what the amount is for. */
  readonly tipoDetalle = input('Ingresa el valor a pagar');

  protected readonly cerrar = cerrarVentana<string | undefined>();
  /**
   * Held as text and not as a number, so that a leading zero can be noticed: '050' brings up the
   * notice in the template, where the number 50 would not.
   */
  protected readonly vlrCancelar = signal('');
  /**
   * While this is empty the accept button stays disabled, so no empty amount is answered by
   * accepting.
   */
  protected readonly monto = computed(() => montoAEnviar(this.vlrCancelar()));
  /**
   * Worked out again when dataPrd changes. The two amounts are formatted first, while the line's
   * name and the product's number go in as they came.
   */
  protected readonly datos = computed(() => {
    const { nombreLinea, numeroProducto, saldo, valorPendiente } = this.dataPrd();
    return filas({
      'Nombre línea:': nombreLinea,
      'Número de producto:': numeroProducto,
      'Saldo:': enFormatoUS(saldo),
      'Valor Pendiente:': enFormatoUS(valorPendiente),
    });
  });
}
