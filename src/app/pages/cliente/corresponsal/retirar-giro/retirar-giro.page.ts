import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { HeaderComponent } from '@app/components/header/header.component';

/** Holds the place of the pay-out of money orders, which agents don't offer yet. */
@Component({
  selector: 'app-retirar-giro',
  imports: [HeaderComponent, IonContent],
  template: '<app-header titulo="retirar-giro" [imagen]="false" /><ion-content />',
  host: { class: 'acento-punto' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RetirarGiroPage {}
