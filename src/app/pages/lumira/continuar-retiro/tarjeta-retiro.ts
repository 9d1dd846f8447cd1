import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  input,
  output,
  signal,
} from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { Ficha } from '@app/components/ficha/ficha';
import { tiempoRestante, type Retiro } from './retiro';

/** The code with which the cash is collected, what it costs, and how long it is still good. */
@Component({
  selector: 'app-tarjeta-retiro',
  imports: [Ficha],
  template: `
    <h1>RETIRO EN PROCESO</h1>
    <app-ficha [datos]="montos()" />
    <p>
      El código para el retiro es: <strong class="codigo">{{ retiro().codigo }}</strong>
    </p>
    <p>
      El tiempo restante para realizar la transacción es de:
      <strong role="timer">{{ tiempo() }}</strong>
    </p>
  `,
  styleUrl: './tarjeta-retiro.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TarjetaRetiro {
  readonly retiro = input.required<Retiro>();
  readonly vencido = output();

  protected readonly tiempo = signal('');
  protected readonly montos = computed((): Datos => {
    const { monto, costoTransaccion, costoIva, cobroGMF } = this.retiro();
    return [
      ['El monto a retirar es:', enFormatoUS(monto)],
      ['El costo transacción es:', enFormatoUS(costoTransaccion)],
      ['El IVA es:', enFormatoUS(costoIva)],
      ['El GMF es:', enFormatoUS(cobroGMF)],
    ];
  });

  constructor() {
    effect((alTerminar) => {
      const { vence } = this.retiro();
      if (!vence) return this.tiempo.set('');
      // Over before it began: the phone's clock is ahead, and must not take a good code away.
      if (this.calcularTiempo(vence) === 0) return;
      const reloj = setInterval(() => {
        if (this.calcularTiempo(vence) > 0) return;
        clearInterval(reloj);
        this.vencido.emit();
      }, 1000);
      alTerminar(() => clearInterval(reloj));
    });
  }

  /** By the clock: timers sleep when the phone does. */
  private calcularTiempo(vence: Date): number {
    const segundos = Math.max(0, Math.round((vence.getTime() - Date.now()) / 1000));
    this.tiempo.set(tiempoRestante(segundos));
    return segundos;
  }
}
