/*
 * Offers fixed amounts as buttons and hands the chosen one to CampoMonto through a shared two-way
 * model. The field is drawn once there is an amount or a button has been pressed, and from then on
 * it stays. Each press sets the amount, opens the field and, after the next drawing, scrolls the
 * component into view.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  model,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import { CampoMonto, type Decimales } from './campo-monto';

/** Usual amounts to choose from, and the field for another one once a button has been pressed. */
@Component({
  selector: 'app-elegir-monto',
  imports: [CampoMonto, IonButton],
  template: `
    <div class="botones">
      @for (usual of usuales; track usual) {
        <ion-button fill="outline" (click)="elegir(usual)">{{ '$' + usual }}</ion-button>
      }
      <ion-button fill="outline" (click)="elegir('')">Otro</ion-button>
    </div>
    @if (conCampo()) {
      <app-campo-monto [label]="label()" [decimales]="decimales()" [(monto)]="monto" />
    }
  `,
  styles: `
    :host {
      display: block;
      /* Room for the field, which the framework draws only after the scroll. */
      scroll-margin-bottom: 80px;
    }
    .botones {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 0 8px;
      margin-bottom: 12px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ElegirMonto {
  private readonly elemento = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /**
   * The scroll is scheduled from a click, outside any injection context, so afterNextRender has to
   * be given an injector.
   */
  private readonly injector = inject(Injector);

  readonly label = input.required<string>();
  readonly decimales = input<Decimales>(2);
  readonly monto = model('');

  /**
   * Texts such as "50.000", used both for the label and for the amount.
   */
  protected readonly usuales = [10000, 20000, 50000, 100000, 200000].map(conPuntos);
  /** Once there, the field stays, also while it is empty. */
  protected readonly conCampo = linkedSignal<string, boolean>({
    source: this.monto,
    // The previous value counts as well: when "200.000,00" is emptied, the field was already open
    // and remains so.
    computation: (monto, antes) => monto !== '' || antes?.value === true,
  });

  protected elegir(usual: string): void {
    // With 2 decimals "50.000" becomes "50.000,00", with 0 it stays as it is. The empty text of
    // "Otro" is kept from becoming ",00".
    this.monto.set(usual && this.decimales() ? `${usual},00` : usual);
    // Needed for "Otro" on an amount that is already empty: the model does not change then, and
    // nothing else would open the field.
    this.conCampo.set(true);
    // On a small phone the field opens below the screen's edge.
    afterNextRender(() => this.elemento.scrollIntoView({ block: 'nearest' }), {
      injector: this.injector,
    });
  }
}
