/*
 * Passes each network change to the callback as true or false, from the Capacitor plugin on a
 * phone and from the window's online and offline events elsewhere.
 */
import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** Tells when the phone's network comes and goes. */
@Injectable({ providedIn: 'root' })
export class Red {
  escuchar(alCambiar: (hayRed: boolean) => void): void {
    if (enTelefono()) {
      void import('@capacitor/network').then(({ Network }) =>
        Network.addListener('networkStatusChange', ({ connected }) => alCambiar(connected)),
      );
    } else {
      addEventListener('online', () => alCambiar(true));
      addEventListener('offline', () => alCambiar(false));
    }
  }
}
