/*
 * Opens the nearby map once the page has rendered and marks the visitor's position on it.
 * MapaCercano does the opening; the text it emits through fallido becomes an error message that
 * leads back to sitiosinteres.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  inject,
  viewChild,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { MapaCercano } from '@app/components/mapa/mapa-cercano';
import { alfiler } from '@app/plataforma/mapas';
import { EncabezadoPublico } from '../../comun/encabezado-publico';

const zoomInicial = 15;

/** Shows a visitor where they are. */
@Component({
  selector: 'app-localizacion',
  imports: [EncabezadoPublico, IonContent, MapaCercano],
  template: `
    <app-encabezado-publico titulo="Localizacion" ruta="sitiosinteres" />
    <ion-content [scrollY]="false"><app-mapa-cercano (fallido)="avisar($event)" /></ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LocalizacionPage {
  private readonly mensajes = inject(MensajeService);
  private readonly vista = viewChild.required(MapaCercano);

  constructor() {
    // A required viewChild throws when it is read before the view exists, so opening the map waits
    // for the first render.
    afterNextRender(() => void this.initMap());
  }

  protected avisar(Mensaje: string): void {
    this.mensajes.mostrarMensaje(errorHacia('sitiosinteres', { Mensaje }));
  }

  private async initMap(): Promise<void> {
    const abierto = await this.vista().abrir(zoomInicial);
    const icon = alfiler('assets/icon/user.png');
    // When abrir gives nothing there is no map to mark, and the optional chaining skips the
    // marker.
    abierto?.mapa.marcar({ position: abierto.posicion, icon, title: 'Aqui estoy' });
  }
}
