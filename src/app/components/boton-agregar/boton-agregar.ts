/*
 * Shows a floating add button and tells the parent of each tap through agregar. The host puts
 * itself in the fixed slot, so it stays in place while the content scrolls.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { add } from 'ionicons/icons';

/** The round button that floats over a list in an `ion-content`, and adds to it. */
@Component({
  selector: 'app-boton-agregar',
  imports: [IonFabButton, IonIcon],
  template: `
    <ion-fab-button [attr.aria-label]="nombre()" (click)="agregar.emit()">
      <ion-icon [icon]="add" aria-hidden="true" />
    </ion-fab-button>
  `,
  styles: `
    :host {
      right: calc(10px + var(--ion-safe-area-right, 0px));
      bottom: calc(10px + var(--ion-safe-area-bottom, 0px));
      z-index: 10;
    }
    ion-fab-button {
      --background: var(--my-var);
      --color: var(--sobre-boton);
    }
  `,
  host: { slot: 'fixed' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class BotonAgregar {
  /**
   * A template sees only members of its class, so the imported icon needs this field.
   */
  protected readonly add = add;

  /**
   * Required because the icon is hidden from screen readers, and this is the button's only name.
   */
  readonly nombre = input.required<string>();
  readonly agregar = output();
}
