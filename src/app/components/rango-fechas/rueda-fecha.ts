/*
 * Shows three wheels that together stand on one day, `elegido`. A turn moves that day, and the
 * wheels are worked out anew from it, so a change of month also changes the days on offer. The day
 * goes out only when it is accepted.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonPicker } from '@ionic/angular/ion-picker';
import { IonPickerColumn } from '@ionic/angular/ion-picker-column';
import { IonPickerColumnOption } from '@ionic/angular/ion-picker-column-option';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { girar, mostrarOpcion, ruedasEn } from './ruedas';

/** The dialog in which a date is picked. It answers with the day. */
@Component({
  selector: 'app-rueda-fecha',
  imports: [IonButton, IonPicker, IonPickerColumn, IonPickerColumnOption, NgTemplateOutlet],
  templateUrl: './rueda-fecha.html',
  styleUrl: './rueda-fecha.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RuedaFecha {
  private readonly dialogo = inject<Dialogo<string | undefined>>(Dialogo);

  readonly titulo = input.required<string>();
  readonly dia = input.required<string>();
  /** The days that can be picked, in their order. */
  readonly dias = input.required<string[]>();

  /** The day on which the wheels stand. */
  private readonly elegido = linkedSignal(() => girar(this.dia(), this.dias(), ''));
  protected readonly ruedas = computed(() => ruedasEn(this.elegido(), this.dias()));
  protected readonly mostrarOpcion = mostrarOpcion;

  /**
   * The value is the beginning of a day, such as "2025-11". A missing one becomes the text
   * "undefined", which no day starts with, so the day stays.
   */
  protected girar({ detail }: CustomEvent<{ value?: string | number }>): void {
    this.elegido.update((dia) => girar(dia, this.dias(), String(detail.value)));
  }

  protected cancelar(): void {
    this.dialogo.responder(undefined);
  }

  protected aceptar(): void {
    // May differ from `dia` without a turn: 2025-02-13 becomes 2025-02-15 if that is the first day
    // on offer.
    this.dialogo.responder(this.elegido());
  }
}
