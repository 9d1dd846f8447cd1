import { inject, Injectable } from '@angular/core';
import { Consola } from '@app/commons/consola/consola';
import { enTelefono } from './en-telefono';

/** Opens web pages over the app, which stays alive beneath them. */
@Injectable({ providedIn: 'root' })
export class Navegador {
  private readonly consola = inject(Consola);

  /** Tells whether the page has opened. */
  async abrir(direccion: string): Promise<boolean> {
    if (!esSegura(direccion)) return false;
    try {
      if (enTelefono()) {
        const { Browser } = await import('@capacitor/browser');
        await Browser.open({ url: direccion });
      } else {
        // With "noopener" a browser gives null whether it has opened the page or not.
        open(direccion, '_blank', 'noopener');
      }
      return true;
    } catch {
      // The error may quote the address, and that may hold a token.
      this.consola.Error('No se pudo abrir el navegador', {});
      return false;
    }
  }
}

/** Only the simulated servers on this machine may do without a certificate. */
const esSegura = (direccion: string): boolean =>
  /^(https:\/\/|http:\/\/127\.0\.0\.1[:/])/i.test(direccion);
