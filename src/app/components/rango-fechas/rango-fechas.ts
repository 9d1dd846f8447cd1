import { Component, inject, model } from '@angular/core';
import { Dialogos } from '../../commons/dialogos/dialogos.service';
import { Ocupado } from '../../commons/sesion/ocupado';
import { diasElegibles, type Rango } from './rango';
import { mostrarDia } from './ruedas';

interface Campo {
  nombre: string;
  fecha: keyof Rango;
}

/** The two dates between which a search looks. */
@Component({
  selector: 'app-rango-fechas',
  template: `
    @for (campo of campos; track campo.fecha) {
      <button type="button" aria-haspopup="dialog" (click)="elegir(campo)">
        <span>{{ campo.nombre }}:</span>
        {{ mostrarDia(rango()[campo.fecha]) }}
      </button>
    }
  `,
  styleUrl: './rango-fechas.css',
})
export class RangoFechas {
  private readonly dialogos = inject(Dialogos);
  private readonly dias = diasElegibles();
  private readonly ocupado = new Ocupado();

  readonly rango = model.required<Rango>();

  protected readonly campos: Campo[] = [
    { nombre: 'Fecha inicial', fecha: 'inicial' },
    { nombre: 'Fecha final', fecha: 'final' },
  ];
  protected readonly mostrarDia = mostrarDia;

  protected elegir({ nombre, fecha }: Campo): Promise<void> {
    return this.ocupado.correr(async () => {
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
