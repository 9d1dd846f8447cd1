/*
 * Shows the back end's contact texts as cards below the picture. The request starts as the page is
 * created, and the cards component shows a spinner until the signal has a list.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { EncabezadoPublico } from '../comun/encabezado-publico';
import { Lamina } from '../comun/lamina';
import { TarjetasHtml } from '../comun/tarjetas-html';
import { textosDePantalla } from '../comun/textos-de-pantalla';

/** The ways to reach the cooperative. */
@Component({
  selector: 'app-contactanos',
  imports: [EncabezadoPublico, IonContent, Lamina, TarjetasHtml],
  template: `
    <app-encabezado-publico titulo="CONTÁCTANOS" />
    <ion-content>
      <div class="formulario">
        <app-lamina />
        <app-tarjetas-html [textos]="listContactanos()" />
      </div>
    </ion-content>
  `,
  styles: `
    app-tarjetas-html {
      text-align: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ContactanosPage {
  /**
   * It has to be a field initializer, because the function calls inject. The template reads the
   * signal, so the answer refreshes the view under OnPush too.
   */
  protected readonly listContactanos = textosDePantalla('/contactanos', 'CONTACTANOS');
}
