/*
 * Holds the two dates of a search and emits them in the form a query takes. A tap on a date opens
 * the wheel dialog with the days that `regla` allows, and the answer goes back through the same
 * rule into `rango`. The search button then sends whatever stands there, changed or not.
 */
import {
  ChangeDetectionStrategy,
  Component,
  inject,
  input,
  linkedSignal,
  output,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { mostrarDia, type RangoConsulta } from '@app/commons/fecha';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { enConsulta, ultimosTresMeses, type Rango } from './rango';

/**
 * The date that was tapped: its label becomes the dialog's title, and its key tells which end of
 * the range to change.
 */
interface Campo {
  nombre: string;
  fecha: keyof Rango;
}

/** A search between two dates, and by whatever further field the page puts in. */
@Component({
  selector: 'app-rango-fechas',
  imports: [IonButton],
  template: `
    @for (fecha of fechas; track fecha) {
      @let nombre = nombres()[fecha];
      <button type="button" aria-haspopup="dialog" (click)="elegir({ nombre, fecha })">
        <span>{{ nombre }}:</span>
        {{ mostrarDia(rango()[fecha]) }}
      </button>
    }
    <ng-content />
    <ion-button expand="block" [disabled]="ocupado()" (click)="buscar.emit(enConsulta(rango()))">
      BUSCAR
    </ion-button>
  `,
  styleUrl: './rango-fechas.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RangoFechas {
  private readonly dialogos = inject(Dialogos);
  private readonly eleccion = new Ocupado();

  /** The search is going on. */
  readonly ocupado = input(false);
  /**
   * Today is taken once, when the component is created, so the starting range and the days on
   * offer agree.
   */
  readonly regla = input(ultimosTresMeses());
  readonly buscar = output<RangoConsulta>();

  /**
   * Picks are written over the rule's starting range. A new `regla` discards them and starts again
   * from its own.
   */
  protected readonly rango = linkedSignal(() => this.regla().primero);

  /** What the two fields are called. */
  readonly nombres = input({ inicial: 'Fecha inicial', final: 'Fecha final' });

  protected readonly fechas = ['inicial', 'final'] as const;
  protected readonly mostrarDia = mostrarDia;
  protected readonly enConsulta = enConsulta;

  protected elegir({ nombre, fecha }: Campo): Promise<void> {
    return this.eleccion.correr(async () => {
      const dias = this.regla().dias(this.rango(), fecha);
      const { fin } = this.dialogos.abrir<string | undefined>(
        async () => (await import('./rueda-fecha')).RuedaFecha,
        {
          propiedades: { titulo: nombre, dia: this.rango()[fecha], dias },
          clase: 'ventana-mensaje',
        },
      );
      const final = await fin;
      // A dialog that was closed without an answer and one that was cancelled both give a falsy
      // value here, and the range stays as it was.
      const dia = final.modo === 'respondido' && final.respuesta;
      if (dia) this.rango.update((rango) => this.regla().elegir(rango, fecha, dia));
    });
  }
}
