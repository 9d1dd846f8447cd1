import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/** The place for rating a purchase. Nothing can be rated, so no page leads here and nothing reads its inputs. */
@Component({
  selector: 'page-calificacion',
  imports: [IonContent],
  template: `
    <header><div class="titulo">calificacion</div></header>
    <ion-content />
  `,
  styleUrl: '../../../../../components/header/encabezado.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CalificacionPage {
  readonly numEstrellas = input(0);
  readonly valorI = input(0);
  readonly soloLectura = input(false);
  readonly CalClick = output();
}
