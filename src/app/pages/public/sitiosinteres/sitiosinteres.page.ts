/*
 * Lists three kinds of cash machine as buttons and navigates to localizacion when one is pressed.
 * The template draws its rows from redes, and the pressed row's sitio travels along as a
 * navigation parameter.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { business, card, locate } from 'ionicons/icons';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { EncabezadoPublico } from '../comun/encabezado-publico';

/** The networks of cash machines, each of which opens the map. */
@Component({
  selector: 'app-sitiosinteres',
  imports: [EncabezadoPublico, IonContent, IonIcon],
  template: `
    <app-encabezado-publico titulo="Sitios de Interes" />
    <ion-content>
      <ul class="filas">
        @for (red of redes; track red.sitio) {
          <li>
            <button class="tocable" type="button" (click)="sitioInteres(red.sitio)">
              <ion-icon [icon]="red.icono" aria-hidden="true" />
              {{ red.nombre }}
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
  styles: `
    button.tocable {
      display: flex;
      gap: 16px;
      align-items: center;
      padding: 16px;
      border: 1px solid var(--velora-linea);
      font-size: 1.1rem;
      font-weight: 600;
    }
    ion-icon {
      color: var(--my-var);
      font-size: 2.25rem;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class SitiosinteresPage {
  private readonly navegacion = inject(Navegacion);

  /**
   * nombre is what the visitor reads, sitio what is sent on. The two may differ, as in "Cajeros
   * otras redes" and "Cajeros", so a change of label need not touch the parameter. sitio is also
   * the track key of the loop and has to stay unique.
   */
  protected readonly redes = [
    { nombre: 'Cajeros ATH', sitio: 'Cajeros ATH', icono: business },
    { nombre: 'Cajeros Servibanca', sitio: 'Cajeros servibanca', icono: card },
    { nombre: 'Cajeros otras redes', sitio: 'Cajeros', icono: locate },
  ];

  protected sitioInteres(sitio: string): void {
    // The value is sent as JSON, so a string keeps its quotes: Cajeros goes out as "Cajeros",
    // quotes included, and a reader has to parse it.
    void this.navegacion.adelante('localizacion', { sitiosInteres: JSON.stringify(sitio) });
  }
}
