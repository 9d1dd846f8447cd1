/*
 * Shows a congratulation with the configured name of the entity, an amount and two buttons. Both
 * buttons go through one method, which answers the injected dialogue with true or false; the
 * component itself neither navigates nor requests anything.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { AppConfig } from '@app/commons/config/app-config';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';

/**
 * A pop-over that tells the member of a pre-approved credit, and asks whether they want it. Nothing
 * opens it.
 */
@Component({
  selector: 'app-mensaje-preaprobado',
  imports: [IonButton],
  template: `
    <h1>¡FELICIDADES!</h1>
    <p>{{ nombre }} le informa que tiene un crédito pre-aprobado con nuestra entidad</p>
    <p>
      Disponible<br /><strong>{{ disponible }}</strong>
    </p>
    <div class="par">
      <ion-button fill="outline" (click)="cerrarRespuesta(false)">CANCELAR</ion-button>
      <ion-button (click)="cerrarRespuesta(true)">CONFIRMAR</ion-button>
    </div>
  `,
  host: { class: 'formulario', style: 'text-align: center' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MensajePreaprobadoComponent {
  /**
   * The type argument fixes the shape of the answer for the compiler; at run time the plain class
   * Dialogo is the token, which is also what a test has to provide.
   */
  private readonly dialogo = inject<Dialogo<{ respuesta: boolean }>>(Dialogo);

  protected readonly nombre = inject(AppConfig).configuracion.Nombre;
  /**
   * The number 1_500_000 is shown as $1,500,000.00.
   */
  protected readonly disponible = enFormatoUS(1_500_000);

  protected cerrarRespuesta(respuesta: boolean): void {
    this.dialogo.responder({ respuesta });
  }
}
