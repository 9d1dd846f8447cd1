import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  model,
  output,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonInput } from '@ionic/angular/ion-input';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { FooterComponent } from '@app/components/footer/footer.component';
import { NumberInputComponent } from '@app/components/number-input/number-input.component';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { OrigenLumira } from '../../comun/origen-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';

export interface DatosEnvio {
  monto: string;
  motivo: string;
  favorito: boolean;
  nombreReceptor: string;
}

/** What every transfer asks for, under the fields in which its page has the recipient named. */
@Component({
  selector: 'app-form-envio',
  imports: [
    Enviar,
    FooterComponent,
    IonButton,
    IonCheckbox,
    IonInput,
    NumberInputComponent,
    OrigenLumira,
    Valor,
  ],
  templateUrl: './form-envio.html',
  styleUrl: './form-envio.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FormEnvio {
  protected readonly pasos = inject(PasosLumira);
  protected readonly navegacion = inject(Navegacion);

  /** A wallet wants a reason, and a name to be kept under. A bank account has its holder's already. */
  readonly hacia = input<'billetera' | 'banco'>('billetera');
  readonly destinoCompleto = input(true);
  /** Travels with the transfer also while its field is hidden. */
  readonly nombreReceptor = model('');
  readonly confirmar = output<DatosEnvio>();

  protected readonly monto = signal('');
  protected readonly motivo = signal('');
  protected readonly favorito = signal(false);

  protected readonly verNombreReceptor = computed(
    () => this.favorito() && this.hacia() === 'billetera',
  );
  /** The first thing without which the transfer can't be sent. */
  protected readonly pendiente = computed(() => {
    if (!this.destinoCompleto()) return 'los datos del receptor';
    if (!this.monto()) return 'el monto';
    if (this.hacia() === 'billetera' && !this.motivo()) return 'el motivo';
    if (this.verNombreReceptor() && !this.nombreReceptor().trim()) return 'el nombre del receptor';
    return undefined;
  });

  protected confirmarEnvio(): void {
    if (this.pendiente()) return;
    this.confirmar.emit({
      monto: this.monto(),
      motivo: this.motivo(),
      favorito: this.favorito(),
      nombreReceptor: this.nombreReceptor(),
    });
  }
}
