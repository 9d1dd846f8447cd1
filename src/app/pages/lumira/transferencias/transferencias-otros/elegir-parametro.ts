import { ChangeDetectionStrategy, Component, computed, input, model } from '@angular/core';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import type { Parametro } from '@app/services/lumira/transferencias-lumira.service';

/** Lets a member choose from one of the partner's lists, and holds the value that is sent. */
@Component({
  selector: 'app-elegir-parametro',
  imports: [ElegirOpcion],
  template: `
    <app-elegir-opcion
      [label]="label()"
      [opciones]="valores()"
      [texto]="nombreDe()"
      [elegida]="valor()"
      (elegidaChange)="valor.set($event ?? '')"
    />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ElegirParametro {
  readonly label = input.required<string>();
  readonly lista = input.required<Parametro[]>();
  readonly valor = model.required<string>();

  /** A favourite may bring a value that the list lacks. What will be sent is shown all the same. */
  protected readonly valores = computed(() =>
    [...new Set([...this.lista().map(({ valor1 }) => valor1), this.valor()])].filter(Boolean),
  );
  protected readonly nombreDe = computed(() => {
    const nombres = new Map(this.lista().map(({ valor1, nombre }) => [valor1, nombre]));
    return (valor: string) => nombres.get(valor) ?? valor;
  });
}
