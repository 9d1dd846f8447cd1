/*
 * Collects the two accounts and the amount of a transfer and hands them to the page as one order;
 * it sends nothing itself. The fields feed three signals, from which a computed order is built
 * once all are usable. The page answers through its inputs: while it quotes, waits for
 * confirmation or has an order running, the fields are locked. So a second press emits the same
 * choices as the first.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Enviar } from '@app/directives/enviar';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { nombreYNumero } from '@app/components/elegir-cuenta/nombre-cuenta';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';

/** Where the money comes from, where it goes, and how much. */
@Component({
  selector: 'app-form-transferencia',
  imports: [CampoMonto, ElegirOpcion, Enviar, IonButton],
  template: `
    <form class="formulario" (enviar)="enviar()">
      <app-elegir-opcion
        label="Cuenta origen"
        [opciones]="origenes()"
        [texto]="textoOrigen"
        [disabled]="fijo()"
        [(elegida)]="origen"
      />
      <app-elegir-opcion
        label="Cuenta destino"
        [opciones]="destinos()"
        [texto]="textoDestino()"
        [disabled]="fijo()"
        [(elegida)]="destino"
      />
      <app-campo-monto label="Monto" [disabled]="fijo()" [(monto)]="monto" />
      <ion-button
        expand="block"
        type="submit"
        [disabled]="!orden() || cotizando() || ordenes.activo()"
      >
        {{ porConfirmar() ? 'Confirmar' : 'CONTINUAR' }}
      </ion-button>
      <ion-button expand="block" fill="outline" type="button" (click)="cancelar.emit()">
        CANCELAR
      </ion-button>
    </form>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FormTransferencia<Destino> {
  protected readonly ordenes = inject(Ordenes);

  readonly origenes = input.required<CuentaOrigen[]>();
  readonly destinos = input.required<Destino[]>();
  /**
   * Destinations differ from page to page, so the page that chooses the type also supplies the
   * function that names one.
   */
  readonly textoDestino = input.required<(destino: Destino) => string>();
  /** The order has been quoted and waits for its confirmation. */
  readonly porConfirmar = input(false);
  /**
   * While this is true both the fields and the submit button are disabled. With porConfirmar alone
   * just the fields are, because the same button must still take the confirming press.
   */
  readonly cotizando = input(false);
  readonly continuar = output<OrdenTransferencia<Destino>>();
  readonly cancelar = output();

  /** From the first press on, what the fields show is what is quoted and sent. */
  protected readonly fijo = computed(
    () => this.porConfirmar() || this.cotizando() || this.ordenes.activo(),
  );
  protected readonly textoOrigen = nombreYNumero;
  protected readonly origen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly destino = signal<Destino | undefined>(undefined);
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly orden = computed<OrdenTransferencia<Destino> | undefined>(() => {
    const origen = this.origen();
    const destino = this.destino();
    // The field holds text as typed. An amount that can't be sent comes back falsy, which keeps
    // the order absent and the button disabled.
    const monto = montoAEnviar(this.monto());
    return origen && destino && monto ? { origen, destino, monto } : undefined;
  });

  protected enviar(): void {
    // The order is checked here too and not just by the button, so that continuar never emits an
    // incomplete one.
    const orden = this.orden();
    if (orden) this.continuar.emit(orden);
  }
}
