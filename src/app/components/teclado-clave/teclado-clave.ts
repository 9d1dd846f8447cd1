import {
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  linkedSignal,
  model,
  output,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { addIcons } from 'ionicons';
import { arrowBack, backspace, radioButtonOff, radioButtonOn } from 'ionicons/icons';
import { tamanioRadio } from './tamanio-radio';

addIcons({ 'arrow-back': arrowBack, backspace, 'radio-button-on': radioButtonOn });

/** The keys on which a password is typed. They take a real keyboard's digits, too. */
@Component({
  selector: 'app-teclado-clave',
  imports: [IonButton, IonIcon, IonSpinner],
  templateUrl: './teclado-clave.html',
  styleUrl: './teclado-clave.css',
  host: {
    role: 'group',
    'aria-label': 'Teclado numérico',
    tabindex: '-1',
    '(keydown)': 'teclear($event)',
    // A tapped key must not take the focus: the next Enter would press it again.
    '(mousedown)': '$event.preventDefault()',
  },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TecladoClave {
  private readonly elemento = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** The digits typed so far. */
  readonly clave = model('');
  /** How many digits are taken. */
  readonly maximo = input(Infinity);
  /** For a password that ends with its last digit: each has its dot from the start, and no key says OK. */
  readonly largo = input(0);
  readonly conRegreso = input(true);
  /** Something goes on with what was typed: the keys rest. */
  readonly ocupado = input(false);
  /** The key that leads back. */
  readonly regreso = output();
  readonly ok = output();

  protected readonly tamanioRadio = linkedSignal<string, string>({
    source: this.clave,
    computation: (clave, antes) =>
      tamanioRadio(clave.length, antes && { digitos: antes.source.length, tamanio: antes.value }),
  });

  protected readonly puntoVacio = radioButtonOff;
  protected readonly porTeclear = computed(() => ''.padEnd(this.largo() - this.clave().length));

  /** Has a real keyboard type here. */
  enfocar(): void {
    this.elemento.focus();
  }

  protected escribir(digito: string): void {
    if (this.clave().length < this.maximo()) this.clave.update((clave) => clave + digito);
  }

  protected borrar(): void {
    this.clave.update((clave) => clave.slice(0, -1));
  }

  protected teclear(evento: KeyboardEvent): void {
    if (this.ocupado()) return;
    if (/^\d$/.test(evento.key)) this.escribir(evento.key);
    else if (evento.key === 'Backspace') this.borrar();
    // On a key of the screen it presses that key.
    else if (evento.key === 'Enter' && evento.target === this.elemento) this.ok.emit();
  }
}
