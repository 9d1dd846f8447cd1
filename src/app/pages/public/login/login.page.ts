import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { MenuLogin } from '../../../commons/sesion/menu-login';
import { HeaderofflineComponent } from '../../../components/header/headeroffline.component';

/** Every road out of a session ends here, so building the page signs out. */
@Component({
  selector: 'app-login',
  imports: [HeaderofflineComponent, IonContent],
  template: `
    <app-headeroffline titulo="VELORA" />
    <ion-content class="ion-padding"><h1>Tu cooperativa, en tu mano</h1></ion-content>
  `,
})
export class LoginPage {
  constructor() {
    inject(MenuLogin).logout();
  }
}
