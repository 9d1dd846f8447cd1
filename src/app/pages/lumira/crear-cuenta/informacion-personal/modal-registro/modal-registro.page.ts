import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { AspectoLumira } from '@app/directives/aspecto-lumira';
import type { DatosPersonales } from '@app/services/lumira/apertura-lumira.service';

/** A last look at the applicant's data. It answers whether the deposit is to be created. */
@Component({
  selector: 'app-modal-registro',
  imports: [IonButton],
  template: `
    <div class="formulario">
      <p>Hola {{ nombre() }}</p>
      <h2>Confirma tus Datos</h2>
      <dl>
        <dt>Fecha de nacimiento</dt>
        <dd>{{ datos().fechaNacimiento }}</dd>
        <dt>Cédula de ciudadanía</dt>
        <dd>{{ datos().numeroDocumento }}</dd>
        <dt>Fecha de expedición</dt>
        <dd>{{ datos().fechaExpedicion }}</dd>
      </dl>
      <div class="botones">
        <ion-button (click)="dialogo.responder(true)">CONFIRMAR</ion-button>
        <ion-button fill="outline" (click)="dialogo.responder(false)">CANCELAR</ion-button>
      </div>
    </div>
  `,
  styles: `
    .formulario {
      gap: 8px;
      width: 100%;
      padding-top: 24px;
      text-align: center;
    }
    dt {
      color: var(--velora-tenue);
    }
    dd {
      min-height: 1.3em;
      margin: 2px 0 12px;
      font-size: 1.1rem;
      font-weight: 600;
    }
    .botones {
      display: grid;
      gap: 8px;
    }
  `,
  hostDirectives: [AspectoLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ModalRegistroPage {
  protected readonly dialogo = inject<Dialogo<boolean>>(Dialogo);

  readonly datos = input.required<DatosPersonales>();
  /** A newcomer has none yet. */
  readonly nombre = input<string>();
}
