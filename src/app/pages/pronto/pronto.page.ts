/*
 * Shows a title taken from the route above a fixed notice, with one button that leads back to the
 * sign-in page. The button's label depends on whether the stored record holds a token when the
 * page is created, but its action is the same in both cases: log out, then navigate.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Navegacion } from '../../commons/navegacion/navegacion.service';
import { MenuLogin } from '../../commons/sesion/menu-login';
import { HeaderComponent } from '../../components/header/header.component';
import { Acento } from '../../directives/acento';
import { UsuarioModel } from '../../models/usuario.model';

/** Stands in for a page that is still to come. Its route gives the title. */
@Component({
  selector: 'app-pronto',
  imports: [HeaderComponent, IonButton, IonContent],
  template: `
    <app-header [titulo]="titulo" [showBack]="true" ruta="login" />
    <ion-content class="ion-padding">
      <h1>Muy pronto</h1>
      <ion-button expand="block" (click)="salir()">{{ salida }}</ion-button>
    </ion-content>
  `,
  styles: `
    h1 {
      margin: 30vh 0 24px;
      font-weight: 700;
      text-align: center;
    }
  `,
  hostDirectives: [Acento],
})
export class ProntoPage {
  private readonly menuLogin = inject(MenuLogin);
  private readonly navegacion = inject(Navegacion);

  /**
   * Each route to this page has to set titulo in its data, because the cast checks nothing.
   */
  protected readonly titulo = inject(ActivatedRoute).snapshot.data['titulo'] as string;
  // Somebody about to open an account has a record, but no session.
  protected readonly salida = inject(UsuarioModel).getObjUsu()?.usuario.token
    ? 'Cerrar sesión'
    : 'Volver al inicio';

  protected salir(): void {
    // Called whichever label the button bears, and before the navigation, so that the sign-in page
    // is not opened ahead of the logout call.
    this.menuLogin.logout();
    void this.navegacion.raiz('login');
  }
}
