/*
 * Edits the withdrawal amount as a text of digits shared with the parent through a two-way model.
 * A signal switches between the usual amounts and single digits, and the key handlers rewrite the
 * text from its end.
 */
import { ChangeDetectionStrategy, Component, model, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { arrowBack, backspace } from 'ionicons/icons';
import { digitosDe } from '@app/components/number-input/mascara-pesos';
import { NumberInputComponent } from '@app/components/number-input/number-input.component';
import { enFormatoUSSinDecimales } from '../comun/montos';

addIcons({ arrowBack, backspace });

/** The amount to withdraw, as a cash machine asks for it: the usual ones, or keys for another. */
@Component({
  selector: 'app-monto-retiro',
  imports: [IonButton, IonIcon, NumberInputComponent],
  templateUrl: './monto-retiro.html',
  styleUrl: './monto-retiro.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MontoRetiro {
  readonly monto = model.required<string>();

  protected readonly usuales = ['10000', '20000', '50000', '100000', '200000'];
  /**
   * Spreading the text gives nine one-character strings; zero is not among them.
   */
  protected readonly cifras = [...'123456789'];
  protected readonly enFormatoUSSinDecimales = enFormatoUSSinDecimales;
  protected readonly teclas = signal<'usuales' | 'cifras'>('usuales');

  /**
   * Clears the amount first, so that nothing chosen with one set of keys is carried into the
   * other.
   */
  protected cambiarTeclas(teclas: 'usuales' | 'cifras'): void {
    this.monto.set('');
    this.teclas.set(teclas);
  }

  protected ingresarValor(cifra: string): void {
    // The whole text goes through digitosDe, not just the new key.
    this.monto.update((monto) => digitosDe(monto + cifra));
  }

  /**
   * "500" becomes "50", and an empty amount stays empty.
   */
  protected borrar(): void {
    this.monto.update((monto) => monto.slice(0, -1));
  }
}
