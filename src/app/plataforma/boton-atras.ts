import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { enTelefono } from './en-telefono';

/** The phone's back button. The framework gives open dialogs the priority 100 and menus 99. */
const antesQueTodo = 200;

@Injectable({ providedIn: 'root' })
export class BotonAtras {
  private readonly plataforma = inject(Platform);

  /** From now on each press does this and nothing else. */
  escuchar(alPulsar: () => Promise<void>): void {
    this.plataforma.backButton.subscribeWithPriority(antesQueTodo, () => alPulsar());
  }

  async salirDeLaApp(): Promise<void> {
    if (!enTelefono()) return;
    const { App } = await import('@capacitor/app');
    await App.exitApp();
  }
}
