import { ChangeDetectionStrategy, Component, computed, model } from '@angular/core';
import { CampoNumero } from '../campo-numero/campo-numero';

/** Absent for what is no count of instalments. */
export const leerCuotas = (tecleado: string): number | undefined =>
  /^\d{1,4}$/.test(tecleado.trim()) ? Number(tecleado) : undefined;

/** The field in which the count of instalments is typed. */
@Component({
  selector: 'app-campo-cuotas',
  imports: [CampoNumero],
  template: '<app-campo-numero label="Número de cuotas*" [falta]="falta()" [(numero)]="cuotas" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CampoCuotas {
  readonly cuotas = model.required<string>();

  protected readonly falta = computed(() =>
    leerCuotas(this.cuotas()) ? '' : 'Escribe cuántas cuotas quieres, por ejemplo 12.',
  );
}
