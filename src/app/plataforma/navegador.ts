import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** Opens web pages over the app, which stays alive beneath them. */
@Injectable({ providedIn: 'root' })
export class Navegador {
  async abrir(direccion: string): Promise<void> {
    if (!esSegura(direccion)) return;
    if (enTelefono()) {
      const { Browser } = await import('@capacitor/browser');
      await Browser.open({ url: direccion });
    } else {
      open(direccion, '_blank', 'noopener');
    }
  }
}

/** Only the simulated servers on this machine may do without a certificate. */
const esSegura = (direccion: string): boolean =>
  /^(https:\/\/|http:\/\/127\.0\.0\.1[:/])/i.test(direccion);
