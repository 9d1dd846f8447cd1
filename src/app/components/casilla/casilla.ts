/*
 * Wraps Ionic's checkbox so that a parent can bind the tick both ways, with the content between
 * the tags as its label. The model sets the box, and a change of the box is written back to the
 * model.
 */
import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';

/** A box to tick, with a label of any length. */
@Component({
  selector: 'app-casilla',
  imports: [IonCheckbox],
  template: `
    <ion-checkbox
      labelPlacement="end"
      justify="start"
      [disabled]="disabled()"
      [checked]="marcada()"
      (ionChange)="marcada.set($event.detail.checked)"
    >
      <ng-content />
    </ion-checkbox>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      min-height: 48px;
    }
    ion-checkbox {
      --size: 22px;
    }
    ion-checkbox::part(label) {
      white-space: normal;
    }
    /* Locked, it is there to be looked over. */
    .checkbox-disabled::part(label) {
      opacity: 0.75;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Casilla {
  readonly marcada = model(false);
  /**
   * Stops the member's tap only; a parent can still change the tick.
   */
  readonly disabled = input(false);
}
