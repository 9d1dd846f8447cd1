import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import {
  PreguntasIdentidad,
  type ClaseDePreguntas,
} from '@app/components/credito/preguntas-identidad';
import { recibirCredito } from '@app/components/credito/relevo';

/** Proves the identity of a member who takes a pre-approved credit. */
@Component({
  selector: 'app-simular-preguntas-preaprobados',
  imports: [PreguntasIdentidad],
  template: '<app-preguntas-identidad [clase]="clase" [credito]="credito" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SimularPreguntasPreaprobadosComponent {
  private readonly navegacion = inject(Navegacion);
  private readonly preguntas = viewChild.required(PreguntasIdentidad);
  private cubierta = false;

  protected readonly clase: ClaseDePreguntas = {
    nombre: 'Cargando validación',
    anterior: 'marco-legal-preaprobado',
    siguiente: 'desembolso-preaprobado',
    salida: 'home',
  };
  protected readonly credito = recibirCredito<object>(this.clase.salida);

  ionViewDidLeave(): void {
    this.cubierta = true;
  }

  /** Who comes back has nothing to see here if nothing was asked, and goes on back to the offer. */
  ionViewDidEnter(): void {
    if (this.cubierta && this.preguntas().superadaSinPreguntas()) void this.navegacion.retroceder();
  }
}
