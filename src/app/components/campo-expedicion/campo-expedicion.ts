/*
 * Binds a date input both ways to the parent's ISO text. Under the input stands the alert when the
 * day is outside the limits, or else the day as mostrarDia writes it; an empty field shows
 * neither. Both follow from the model, so a day set by the parent is judged like a typed one.
 */
import { ChangeDetectionStrategy, Component, computed, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { diaIso, mostrarDia } from '@app/commons/fecha';
import { esDiaDeExpedicion, primerDiaDeExpedicion } from '@app/commons/persona';
import { Valor } from '@app/directives/valor';

/** The field of a `.formulario` for the day on which a document was issued. */
@Component({
  selector: 'app-campo-expedicion',
  imports: [IonInput, Valor],
  template: `
    <ion-input
      type="date"
      [label]="label()"
      labelPlacement="stacked"
      fill="outline"
      [min]="primerDia"
      [max]="hoy"
      [(valor)]="dia"
    />
    @if (imposible()) {
      <p class="falta" role="alert">La fecha debe estar entre 1910 y hoy.</p>
    } @else if (dia()) {
      <!-- The field itself orders day and month by the phone's language. -->
      <p class="pista" role="status">{{ mostrarDia(dia()) }}</p>
    }
  `,
  host: { class: 'grupo' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoExpedicion {
  readonly label = input.required<string>();
  /** "2026-12-31" */
  readonly dia = model.required<string>();

  /**
   * A template reaches only members of its class, so the imported function is held as one.
   */
  protected readonly mostrarDia = mostrarDia;
  protected readonly primerDia = primerDiaDeExpedicion;
  /**
   * Taken once per instance, so the picker's upper limit stays put while the field exists.
   */
  protected readonly hoy = diaIso(new Date());
  /** The limits hold the picker, not a keyboard. */
  protected readonly imposible = computed(() => !!this.dia() && !esDiaDeExpedicion(this.dia()));
}
