import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import type { ConIdentidad } from '@app/services/grupo-amparados.service';

/** One step of registering a covered person: the page's fields, and the way on to the next step. */
@Component({
  selector: 'app-paso-inscripcion',
  imports: [Enviar, HeaderComponent, IonButton, IonContent],
  template: `
    <app-header titulo="Inscripción grupo" [showBack]="true" ruta="listaCuentas" />
    <ion-content>
      <form class="formulario" (enviar)="continuarConfirmar()">
        <h1>{{ encabezado() }}</h1>
        <ng-content />
        <ion-button expand="block" type="submit" [disabled]="!datos()">{{ boton() }}</ion-button>
      </form>
    </ion-content>
  `,
  // The page's own column goes through to the bar and the content.
  styles: ':host { display: contents; }',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PasoInscripcion {
  private readonly navegacion = inject(Navegacion);

  readonly encabezado = input.required<string>();
  readonly boton = input('CONTINUAR');
  /** All that is known with this step; absent while one of its fields is missing. */
  readonly datos = input.required<ConIdentidad | undefined>();
  readonly siguiente = input.required<string>();
  /** The one in which the next step gets the data. */
  readonly parametro = input('dataConfiguracion');

  protected continuarConfirmar(): void {
    const datos = this.datos();
    if (!datos) return;
    void this.navegacion.adelante(this.siguiente(), { [this.parametro()]: JSON.stringify(datos) });
  }
}
