import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { EncabezadoPublico } from '../comun/encabezado-publico';
import { TarjetasHtml } from '../comun/tarjetas-html';
import { textosDePantalla } from '../comun/textos-de-pantalla';
import { partirPreguntas } from './partir-preguntas';

/** What people often ask, with the answers. */
@Component({
  selector: 'app-preguntasfrecuentes',
  imports: [EncabezadoPublico, IonContent, TarjetasHtml],
  template: `
    <app-encabezado-publico titulo="DUDAS FRECUENTES" />
    <ion-content>
      <div class="formulario" tabindex="0" role="region" aria-label="Dudas frecuentes">
        <h1>{{ nombre }} APP</h1>
        <app-tarjetas-html [textos]="mensajeCard()" />
      </div>
    </ion-content>
  `,
  styles: `
    h1 {
      text-align: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PreguntasfrecuentesPage {
  private readonly textos = textosDePantalla('/preguntasfrecuentes', 'PREGUNTAS_FRECUENTES');

  protected readonly nombre = inject(AppConfig).configuracion.Nombre;
  protected readonly mensajeCard = computed(() => {
    const textos = this.textos();
    return textos && partirPreguntas(textos[0] ?? '');
  });
}
