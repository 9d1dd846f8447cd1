import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';

/** The total and the page's buttons, which stay in sight under a long list. */
@Component({
  selector: 'app-pie-total',
  imports: [IonFooter],
  template: `
    <ion-footer class="ion-no-border">
      @if (total() !== undefined) {
        <p aria-live="polite">
          Total a Pagar <strong>{{ enFormatoUS(total()) }}</strong>
        </p>
      }
      @if (falta()) {
        <p class="aviso" role="status">{{ falta() }}</p>
      }
      <div><ng-content /></div>
    </ion-footer>
  `,
  styles: `
    ion-footer {
      padding: 12px max(16px, 50% - 224px);
      border-top: 1px solid var(--velora-linea);
      background: var(--ion-background-color);
    }
    p {
      display: flex;
      flex-wrap: wrap;
      gap: 0 8px;
      justify-content: space-between;
      margin: 0 2px 8px;
      font-size: 1.1rem;
    }
    .aviso {
      color: var(--velora-tenue);
      font-size: 0.9rem;
    }
    div {
      display: grid;
      grid-auto-columns: 1fr;
      grid-auto-flow: column;
      gap: 12px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PieTotal {
  /** Left out where there is nothing to add up. */
  readonly total = input<number>();
  /** What the main button waits for. */
  readonly falta = input<string>();
  protected readonly enFormatoUS = enFormatoUS;
}
