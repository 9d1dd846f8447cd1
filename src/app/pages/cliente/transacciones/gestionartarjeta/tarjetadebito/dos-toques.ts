import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';

/** A button whose first press arms it, and whose second gives the order. */
@Component({
  selector: 'app-dos-toques',
  imports: [IonButton],
  template: `
    <ion-button expand="block" [disabled]="disabled()" (click)="tocar($event)">
      {{ armado() ? textoArmado() : texto() }}
    </ion-button>
    @if (armado()) {
      <ion-button expand="block" fill="clear" (click)="armado.set(false)">Cancelar</ion-button>
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DosToques {
  readonly texto = input.required<string>();
  readonly textoArmado = input.required<string>();
  readonly disabled = input(false);
  readonly armado = model.required<boolean>();
  readonly confirmado = output();

  protected tocar({ detail: toques }: MouseEvent): void {
    // A double tap is one wish, and confirms nothing.
    if (toques > 1) return;
    if (this.armado()) this.confirmado.emit();
    this.armado.set(!this.armado());
  }
}
