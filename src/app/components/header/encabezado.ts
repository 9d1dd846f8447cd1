import { Directive, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { addIcons } from 'ionicons';
import { arrowBack } from 'ionicons/icons';
import { Navegacion } from '../../commons/navegacion/navegacion.service';

addIcons({ 'arrow-back': arrowBack });

export const piezasEncabezado = [
  IonButton,
  IonButtons,
  IonHeader,
  IonIcon,
  IonMenuButton,
  IonTitle,
  IonToolbar,
];

/** What the app's three headers have in common; they differ in colour and logo. */
@Directive()
export abstract class Encabezado {
  private readonly navegacion = inject(Navegacion);

  readonly showBack = input(false);
  /** Shows the logo in place of the title. */
  readonly imagen = input(false);
  readonly titulo = input('');
  /** Where the back button leads when there is no earlier page. */
  readonly ruta = input('');

  protected abstract readonly logo: string;
  /** A colour of the palette; without one the bar takes the accent. */
  protected readonly color?: string;
  protected readonly conBorde: boolean = false;

  protected volver(): void {
    void this.navegacion.atras(this.ruta());
  }
}
