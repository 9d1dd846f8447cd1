/*
 * Decides what one press of the back button does, from the topmost thing down: a dialog, a side
 * menu, the page stack, and last the app itself. The first that takes the press ends it.
 */
import { inject, Injectable } from '@angular/core';
import type { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { BotonAtras } from '@app/plataforma/boton-atras';
import { Dialogos } from '../dialogos/dialogos.service';
import { cerrarMenu } from './menu-abierto';
import { Navegacion } from './navegacion.service';

/** Milliseconds within which a second press on the home page closes the app. */
const timePeriodToExit = 2000;

/** What the phone's back button does: one press, one thing. */
@Injectable({ providedIn: 'root' })
export class Retroceso {
  private readonly boton = inject(BotonAtras);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  /**
   * Makes the first difference infinite, so a first press can't close the app.
   */
  private lastTimeBackPress = -Infinity;

  backButtonEvent(paginas: IonRouterOutlet): void {
    this.boton.escuchar(() => this.retroceder(paginas));
  }

  private async retroceder(paginas: IonRouterOutlet): Promise<void> {
    if ((await this.dialogos.retroceder()) || (await cerrarMenu())) return;
    if (paginas.canGoBack()) {
      await paginas.pop();
    } else if (this.navegacion.pagina() === 'home') {
      await this.salirALaSegunda();
    }
  }

  private async salirALaSegunda(): Promise<void> {
    const ahora = Date.now();
    // Presses at 10000 and 11999 are 1999 apart and close the app; at 12000 the second one only
    // starts a new wait.
    if (ahora - this.lastTimeBackPress < timePeriodToExit) await this.boton.salirDeLaApp();
    else this.lastTimeBackPress = ahora;
  }
}
