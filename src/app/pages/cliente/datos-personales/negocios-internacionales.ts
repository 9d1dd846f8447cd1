/*
 * Draws two checkboxes, each of which uncovers its own group of fields about operations or
 * accounts in foreign currency. The checkboxes write to two independent signals, and the template
 * hides a group while its signal is false. The options of the three pickers come from the injected
 * Formulario, while nothing that is typed or picked here is bound back to the class.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Casilla } from '@app/components/casilla/casilla';
import type { Opcion } from './catalogos';
import { Formulario } from './formulario';

/** Asks about business in foreign currency. The record has no place for the answers, so none is sent. */
@Component({
  selector: 'app-negocios-internacionales',
  imports: [Casilla, ElegirOpcion, IonInput],
  template: `
    <app-casilla [(marcada)]="conOperacion">Operación en moneda extranjera</app-casilla>
    <div [hidden]="!conOperacion()">
      <app-elegir-opcion label="Tipo de operación*" [opciones]="operaciones()" [texto]="nombre" />
    </div>
    <app-casilla [(marcada)]="conCuenta">Cuenta en moneda extranjera</app-casilla>
    <div [hidden]="!conCuenta()">
      <ion-input label="Nombre del banco*" labelPlacement="floating" fill="outline" />
      <ion-input
        label="Número de cuenta*"
        labelPlacement="floating"
        fill="outline"
        inputmode="numeric"
      />
      <app-elegir-opcion label="País*" [opciones]="paises()" [texto]="nombre" />
      <ion-input label="Ciudad*" labelPlacement="floating" fill="outline" />
      <app-elegir-opcion label="Moneda extranjera*" [opciones]="monedas()" [texto]="nombre" />
    </div>
  `,
  styles: `
    :host,
    div:not([hidden]) {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: 16px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class NegociosInternacionales {
  private readonly formulario = inject(Formulario);

  protected readonly conOperacion = signal(false);
  protected readonly conCuenta = signal(false);
  /**
   * Read within a computed, so a picker gets a new list only when a signal that opciones reads has
   * changed.
   */
  protected readonly operaciones = computed(() => this.formulario.opciones('operaciones'));
  protected readonly paises = computed(() => this.formulario.opciones('cCountryId'));
  protected readonly monedas = computed(() => this.formulario.opciones('monedas'));
  /**
   * Handed to the pickers as a bare function, so it must not depend on this. The default turns an
   * undefined description into ''; it does not cover null.
   */
  protected readonly nombre = ({ description = '' }: Opcion) => description;
}
