import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';

/** Lets a member choose one record of a list: an account, an operator. */
@Component({
  selector: 'app-elegir-opcion',
  imports: [IonSelect, IonSelectOption],
  template: `
    <ion-select
      [label]="label()"
      labelPlacement="floating"
      fill="outline"
      [placeholder]="placeholder()"
      okText="Aceptar"
      cancelText="Cancelar"
      [interfaceOptions]="{ header: label(), cssClass: 'opciones' }"
      [disabled]="disabled()"
      [value]="elegida()"
      (ionChange)="elegida.set($event.detail.value)"
    >
      @for (opcion of opciones(); track $index) {
        <ion-select-option [value]="opcion">{{ texto()(opcion) }}</ion-select-option>
      }
    </ion-select>
  `,
  styles: `
    :host {
      display: block;
    }
    /* A locked choice is often the one that the member is asked to look over. */
    .select-disabled.has-value {
      opacity: 0.75;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ElegirOpcion<Opcion> {
  readonly label = input.required<string>();
  readonly placeholder = input<string>();
  readonly opciones = input.required<Opcion[]>();
  /** What an option reads. */
  readonly texto = input<(opcion: Opcion) => string>(String);
  readonly elegida = model<Opcion>();
  readonly disabled = input(false);
}
