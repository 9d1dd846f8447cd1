import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import type { Parametros } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Mosaico } from './mosaico';

export interface Puerta {
  texto: string;
  imagen: string;
  /** The page that opens over the present one. A door without one is told through `abrir`. */
  pagina?: string;
  parametros?: Parametros;
}

/** A wide tile for each door of an area. */
@Component({
  selector: 'app-puertas',
  imports: [Mosaico],
  template: `
    <div class="mosaicos">
      @for (puerta of puertas(); track puerta.texto) {
        <app-mosaico [texto]="puerta.texto" [imagen]="puerta.imagen" (abrir)="pasar(puerta)" />
      }
    </div>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Puertas<UnaPuerta extends Puerta> {
  private readonly navegacion = inject(Navegacion);

  readonly puertas = input.required<UnaPuerta[]>();
  readonly abrir = output<UnaPuerta>();

  protected pasar(puerta: UnaPuerta): void {
    if (puerta.pagina) void this.navegacion.adelante(puerta.pagina, puerta.parametros);
    else this.abrir.emit(puerta);
  }
}
