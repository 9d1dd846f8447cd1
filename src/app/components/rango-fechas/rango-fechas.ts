import { Component, inject, input, output, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogos } from '../../commons/dialogos/dialogos.service';
import { Ocupado } from '../../commons/sesion/ocupado';
import { diasElegibles, enConsulta, ultimos91Dias, type Rango, type RangoConsulta } from './rango';
import { mostrarDia } from './ruedas';

interface Campo {
  nombre: string;
  fecha: keyof Rango;
}

/** A search between two dates. */
@Component({
  selector: 'app-rango-fechas',
  imports: [IonButton],
  template: `
    @for (campo of campos; track campo.fecha) {
      <button type="button" aria-haspopup="dialog" (click)="elegir(campo)">
        <span>{{ campo.nombre }}:</span>
        {{ mostrarDia(rango()[campo.fecha]) }}
      </button>
    }
    <ion-button expand="block" [disabled]="ocupado()" (click)="buscar.emit(enConsulta(rango()))">
      BUSCAR
    </ion-button>
  `,
  styleUrl: './rango-fechas.css',
})
export class RangoFechas {
  private readonly dialogos = inject(Dialogos);
  private readonly dias = diasElegibles();
  private readonly eleccion = new Ocupado();

  /** The search is going on. */
  readonly ocupado = input(false);
  readonly buscar = output<RangoConsulta>();

  protected readonly rango = signal(ultimos91Dias());

  protected readonly campos: Campo[] = [
    { nombre: 'Fecha inicial', fecha: 'inicial' },
    { nombre: 'Fecha final', fecha: 'final' },
  ];
  protected readonly mostrarDia = mostrarDia;
  protected readonly enConsulta = enConsulta;

  protected elegir({ nombre, fecha }: Campo): Promise<void> {
    return this.eleccion.correr(async () => {
      const { fin } = this.dialogos.abrir<string | undefined>(
        async () => (await import('./rueda-fecha')).RuedaFecha,
        {
          propiedades: { titulo: nombre, dia: this.rango()[fecha], dias: this.dias },
          clase: 'ventana-mensaje',
        },
      );
      const final = await fin;
      const dia = final.modo === 'respondido' && final.respuesta;
      if (dia) this.rango.update((rango) => ({ ...rango, [fecha]: dia }));
    });
  }
}
