import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** The splash screen, which the phone shows while the app starts. */
@Injectable({ providedIn: 'root' })
export class Portada {
  async ocultar(): Promise<void> {
    if (!enTelefono()) return;
    const { SplashScreen } = await import('@capacitor/splash-screen');
    await SplashScreen.hide();
  }
}
