import type { ApplicationConfig, ApplicationRef } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { ajustes } from '../ajustes/ajustes';
import { AppComponent } from './app.component';
import { enTelefono } from './plataforma/en-telefono';
import { Portada } from './plataforma/portada';

/** Starts the app, or shows in one line why it doesn't start. */
export async function arrancar(config: ApplicationConfig): Promise<ApplicationRef | undefined> {
  // To the bank every browser is the same phone: once trusted, a password alone would sign in anywhere.
  if (ajustes.production && !ajustes.dispositivoLocal && !enTelefono()) {
    avisar('Esta aplicación solo funciona en el teléfono.');
    return undefined;
  }
  try {
    return await bootstrapApplication(AppComponent, config);
  } catch (error) {
    reportError(error);
    avisar('No pudimos iniciar la aplicación. Ciérrala y ábrela de nuevo.');
    await new Portada().ocultar();
    return undefined;
  }
}

function avisar(texto: string): void {
  const aviso = document.createElement('p');
  aviso.setAttribute('role', 'alert');
  aviso.style.cssText = 'margin: 40vh 24px 0; text-align: center';
  aviso.textContent = texto;
  document.body.replaceChildren(aviso);
}
