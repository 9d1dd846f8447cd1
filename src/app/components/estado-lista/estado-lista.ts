import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { SinDatos } from '../sin-datos/sin-datos';
import type { ListaConsultada } from './lista-consultada';

/** Stands where a list has no rows: the page's words for an empty one, or a way to ask again. */
@Component({
  selector: 'app-estado-lista',
  imports: [IonButton, SinDatos],
  template: `
    @if (lista().vacia()) {
      <app-sin-datos><ng-content /></app-sin-datos>
    } @else if (lista().fallida()) {
      <ion-button class="ion-margin" expand="block" (click)="lista().cargar()"
        >Reintentar</ion-button
      >
    }
  `,
  styles: ':host { display: contents; }',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EstadoLista {
  readonly lista = input.required<Pick<ListaConsultada<unknown>, 'vacia' | 'fallida' | 'cargar'>>();
}
