import { ChangeDetectionStrategy, Component, input, output, viewChild } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemOption } from '@ionic/angular/ion-item-option';
import { IonItemOptions } from '@ionic/angular/ion-item-options';
import { IonItemSliding } from '@ionic/angular/ion-item-sliding';
import { close, trash } from 'ionicons/icons';

/** A row of a list that slides aside to be deleted. What it says is styled by `lista-deslizable.css`. */
@Component({
  selector: 'app-fila-deslizable',
  imports: [IonIcon, IonItem, IonItemOption, IonItemOptions, IonItemSliding],
  template: `
    <ion-item-sliding>
      <ion-item button [detail]="false" (click)="tocar.emit()"><ng-content /></ion-item>
      <ion-item-options side="end">
        <ion-item-option color="danger" [disabled]="ocupada()" (click)="eliminar.emit()">
          <ion-icon slot="top" [icon]="iconos[icono()]" aria-hidden="true" />
          {{ textoEliminar() }}
        </ion-item-option>
      </ion-item-options>
    </ion-item-sliding>
  `,
  styles: `
    ion-item {
      --padding-start: 20px;
    }
    ion-item-option {
      font-weight: 600;
      text-transform: none;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FilaDeslizable {
  private readonly fila = viewChild.required(IonItemSliding);
  protected readonly iconos = { close, trash };

  readonly textoEliminar = input('Eliminar');
  readonly icono = input<'close' | 'trash'>('trash');
  /** Nothing can be deleted for the moment. */
  readonly ocupada = input(false);
  readonly tocar = output();
  readonly eliminar = output();

  /** For a row whose tap leads nowhere else. */
  deslizar(): void {
    void this.fila().open('end');
  }
}
