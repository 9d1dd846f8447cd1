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
import type { Observable } from 'rxjs';
import type { Datos } from '@app/commons/datos';
import type { OpcionesEspera } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import type { Comision, RespuestaComision } from '@app/commons/ordenes/comision';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { Enviar } from '@app/directives/enviar';
import { Cotizador } from '@app/commons/ordenes/cotizador';
import { Ordenes, type OrdenPorConfirmar } from '@app/commons/ordenes/ordenes.service';

/** What was quoted, is shown to be confirmed, and is ordered exactly so. */
export type Cotizada<Orden> = Orden & { comision: Comision };

/** In what the screens differ that show what a movement costs before they order it. */
export interface Pasos<Orden> extends OpcionesEspera {
  /** Of the page, and of the dialog that asks for the password or the code. */
  titulo: string;
  /** Asks for the password, whatever the settings say. */
  metodo?: 'clave';
  /** The page to which the fifth wrong password leads. */
  salida: string;
  botones: Record<'continuar' | 'confirmar' | 'editar' | 'cancelar', string>;
  cotizar: (orden: Orden) => Observable<RespuestaComision>;
  datosConfirmar: (orden: Cotizada<Orden>) => Datos;
  /** `sigueEnPie` is false once the member has cancelled, and while they are on another page. */
  ordenar: (
    orden: Cotizada<Orden>,
    sigueEnPie: () => boolean,
  ) => ReturnType<OrdenPorConfirmar['ordenar']>;
}

/**
 * Orders a movement of money in two presses: the first asks what it costs, the second has the member
 * confirm. The page puts in the fields and makes the order from them.
 */
@Component({
  selector: 'app-cotizar-y-ordenar',
  imports: [DatosConfirmar, Enviar, IonButton],
  template: `
    @if (cotizada(); as orden) {
      <div class="formulario">
        <app-datos-confirmar [datos]="pasos().datosConfirmar(orden)" />
        <ion-button expand="block" [disabled]="ordenes.activo()" (click)="ordenar(orden)">
          {{ pasos().botones.confirmar }}
        </ion-button>
        <ion-button expand="block" fill="outline" [disabled]="ordenes.activo()" (click)="editar()">
          {{ pasos().botones.editar }}
        </ion-button>
        <ion-button expand="block" fill="outline" (click)="desistir()">
          {{ pasos().botones.cancelar }}
        </ion-button>
      </div>
    } @else {
      <form class="formulario" (enviar)="cotizar()">
        <ng-content />
        <ion-button
          expand="block"
          type="submit"
          [disabled]="!orden() || ocupado.activo() || ordenes.activo()"
        >
          {{ btnContinuar() }}
        </ion-button>
        <ion-button expand="block" fill="outline" (click)="desistir()">
          {{ pasos().botones.cancelar }}
        </ion-button>
      </form>
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CotizarYOrdenar<Orden> {
  private readonly cotizador = new Cotizador();
  private readonly enPantalla = enPantalla();
  protected readonly ordenes = inject(Ordenes);

  readonly pasos = input.required<Pasos<Orden>>();
  /** Absent until everything is filled in. */
  readonly orden = input.required<Orden | undefined>();
  readonly cancelar = output();

  protected readonly ocupado = new Ocupado();
  protected readonly cotizada = signal<Cotizada<Orden> | undefined>(undefined);
  /** The order that the member has confirmed and not called off. */
  private confirmada?: Cotizada<Orden>;
  private readonly pedida = signal(false);
  /** Once a quote was asked for, the button reads as if it had come. */
  protected readonly btnContinuar = computed(() => {
    const { continuar, confirmar } = this.pasos().botones;
    return this.pedida() ? confirmar : continuar;
  });

  protected cotizar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const orden = this.orden();
      if (!orden) return;
      this.pedida.set(true);
      const comision = await this.cotizador.cotizar(this.pasos().cotizar(orden));
      if (comision) this.cotizada.set({ ...orden, comision });
    });
  }

  protected ordenar(orden: Cotizada<Orden>): Promise<void> {
    const { titulo, metodo, salida, cierre, ordenar } = this.pasos();
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo, metodo, salida },
      cierre,
      ordenar: () => {
        this.confirmada = orden;
        return ordenar(orden, () => this.confirmada === orden && this.enPantalla());
      },
    });
  }

  /** The page may live on beneath the next one, and be shown again. */
  protected desistir(): void {
    this.confirmada = undefined;
    this.cancelar.emit();
  }

  protected editar(): void {
    this.pedida.set(false);
    this.cotizada.set(undefined);
  }
}
