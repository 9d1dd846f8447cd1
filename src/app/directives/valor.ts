import { Directive, effect, inject, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';

/**
 * Binds a text field to a signal: `<ion-input [(valor)]="nombre">`. The forms library does no more for
 * this app's fields, and would add to its first download.
 */
@Directive({
  selector: 'ion-input[valor]',
  host: { '(ionInput)': 'valor.set($event.detail.value ?? "")' },
})
export class Valor {
  readonly valor = model.required<string>();

  constructor() {
    const campo = inject(IonInput);
    effect(() => (campo.value = this.valor()));
  }
}
