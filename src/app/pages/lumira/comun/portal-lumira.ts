import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { Puertas, type Puerta } from '@app/components/mosaico/puertas';

/** A page of the wallet that only leads on: a tile for each door, and below what the page puts in. */
@Component({
  selector: 'app-portal-lumira',
  imports: [FooterComponent, HeaderLumiraComponent, IonContent, Puertas],
  template: `
    <app-header-lumira [titulo]="titulo()" [showBack]="true" [ruta]="ruta()" />
    <ion-content>
      <app-puertas [puertas]="puertas()" (abrir)="abrir.emit($event)" />
      <ng-content />
    </ion-content>
    <app-footer />
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PortalLumira<UnaPuerta extends Puerta> {
  readonly titulo = input.required<string>();
  /** Where the back button leads when there is no earlier page. */
  readonly ruta = input('lumira');
  readonly puertas = input.required<UnaPuerta[]>();
  readonly abrir = output<UnaPuerta>();
}
