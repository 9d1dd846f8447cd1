import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { Dialogo } from '@app/commons/dialogos/dialogo';

/** A pop-over that asks where a recipient is looked up. Nothing opens it: `opciones-transf` asks that. */
@Component({
  selector: 'app-popinfo',
  imports: [IonItem],
  template: `
    @for (texto of items; track texto) {
      <ion-item [button]="true" [detail]="true" (click)="dialogo.responder({ item: $index })">
        {{ texto }}
      </ion-item>
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PopinfoComponent {
  protected readonly dialogo = inject<Dialogo<{ item: number }>>(Dialogo);
  protected readonly items = ['Lista contactos', 'Lista favoritos'];
}
