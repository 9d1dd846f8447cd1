/*
 * Adds the names and the alias to the identity from the first step and passes the result to the
 * contact step. The five inputs are drawn from one list, each with its own signal, and datos reads
 * them back by position. First name, first surname and alias are required; the second ones may be
 * left out.
 */
import { ChangeDetectionStrategy, Component, computed, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { unirNombres } from '@app/commons/persona';
import { Valor } from '@app/directives/valor';
import type { ConIdentidad, ConNombres } from '@app/services/grupo-amparados.service';
import { recibido } from '../comun/grupo';
import { PasoInscripcion } from '../comun/paso-inscripcion';

/** The back end gets null for a name that nobody has touched. */
const campo = (label: string, ayuda?: string) => ({
  label,
  ayuda,
  valor: signal<string | null>(null),
});

/** The second step of registering a covered person: their names. */
@Component({
  selector: 'app-nombre-amparados',
  imports: [IonInput, PasoInscripcion, Valor],
  template: `
    <app-paso-inscripcion
      encabezado="Nombre del amparado"
      [datos]="datos()"
      siguiente="correo-amparados"
    >
      @for (campo of campos; track campo.label) {
        <ion-input
          [label]="campo.label"
          labelPlacement="floating"
          fill="outline"
          autocomplete="off"
          autocapitalize="words"
          [enterkeyhint]="$last ? 'done' : 'next'"
          [helperText]="campo.ayuda"
          [valor]="campo.valor() ?? ''"
          (valorChange)="campo.valor.set($event)"
        />
      }
    </app-paso-inscripcion>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class NombreAmparadosPage {
  /**
   * The record comes under datosConfiguracion, whereas PasoInscripcion sends dataConfiguracion by
   * default, so the step before must name this one in its parametro.
   */
  private readonly identidad = recibido<ConIdentidad>('datosConfiguracion', {
    fecha_expedicion: 'texto',
  });

  /**
   * The order is fixed by datos, which unpacks the values by position: moving an entry here would
   * put a surname into a name without a type error. Labels must differ, since the loop tracks by
   * them.
   */
  protected readonly campos = [
    campo('Primer nombre:'),
    campo('Segundo nombre:', 'Opcional'),
    campo('Primer apellido:'),
    campo('Segundo apellido:', 'Opcional'),
    campo('Apodo:'),
  ];
  protected readonly datos = computed((): ConNombres | undefined => {
    const [PNombre, SNombre = null, PApellido, SApellido = null, Alias] = this.campos.map(
      ({ valor }) => valor(),
    );
    // Both null and an empty text count as missing. An optional name is null if untouched and ''
    // if typed and then cleared, and neither holds the step back.
    if (!this.identidad || !PNombre || !PApellido || !Alias) return undefined;
    const razonSocial = unirNombres(PNombre, SNombre, PApellido, SApellido);
    return { ...this.identidad, PNombre, SNombre, PApellido, SApellido, razonSocial, Alias };
  });
}
