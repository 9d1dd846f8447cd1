/*
 * Lists facts about the app and, when Consola is set in the configuration, about the phone as
 * well. Both lists are worked out once from the configuration and the phone's data, so the fields
 * that hold these two must be initialized first.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { EncabezadoPublico } from '../comun/encabezado-publico';
import { equipoEnUso } from '../comun/equipo-en-uso';
import { Lamina } from '../comun/lamina';
import { datosDeLaApp, datosDelEquipo } from './acerca';

/** Which version of the app this is and, outside a release build, on what phone it runs. */
@Component({
  selector: 'app-acercade',
  imports: [DatosConfirmar, EncabezadoPublico, IonContent, Lamina],
  template: `
    <app-encabezado-publico titulo="ACERCA DE" />
    <ion-content>
      <div class="formulario" tabindex="0" role="region" aria-label="Acerca de">
        <app-lamina />
        <app-datos-confirmar titulo="Acerca de esta App" [datos]="app" />
        @if (dispositivo) {
          <app-datos-confirmar titulo="Acerca de este dispositivo" [datos]="dispositivo" />
        }
      </div>
    </ion-content>
    <footer>© {{ anio }} Cooperativa Velora. Todos los derechos reservados.</footer>
  `,
  styles: `
    footer {
      padding: 12px 16px;
      border-top: 1px solid var(--velora-linea);
      color: var(--velora-tenue);
      font-size: 0.85rem;
      text-align: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AcercadePage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly equipo = equipoEnUso();

  /**
   * With Version 4.2 and Estado PB the first row reads "4.2 PB - b1"; with another Estado it is
   * plain 4.2.
   */
  protected readonly app = datosDeLaApp(this.config, this.equipo);
  protected readonly dispositivo = this.config.Consola && datosDelEquipo(this.equipo);
  protected readonly anio = new Date().getFullYear();
}
