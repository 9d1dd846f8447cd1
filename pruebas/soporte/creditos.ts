import { expect, type Locator } from '@playwright/test';
import type { App } from './app';

/** The true answers to the questions that Ana is asked. */
export const respuestasDeAna = ['Ríos Cardona', '2233', 'Velora', 'Cédula de ciudadanía'];

export async function aceptarMarco(app: App): Promise<void> {
  await expect(app.page.getByRole('article').last()).toContainText('centrales de riesgo');
  await app.page.getByRole('checkbox', { name: 'ACEPTO' }).click();
  await app.boton('CONFIRMAR').click();
}

/** Chooses an option once the back end has filled the list. */
export async function elegir(app: App, campo: string, opcion: string | RegExp): Promise<void> {
  const boton = app.page.getByRole('button', { name: campo });
  await expect(boton).toBeEnabled();
  // The page may still be coming in.
  await app.page.locator('ion-select').filter({ has: boton }).click({ trial: true });
  await app.elegir(campo, opcion);
}

export async function contestar(app: App, respuestas: string[]): Promise<void> {
  for (const [lugar, respuesta] of respuestas.entries()) {
    await elegir(app, `Respuesta ${lugar + 1}`, respuesta);
    await app.boton('SIGUIENTE').click();
  }
}

/** The value that stands beside a label on the page that is shown. */
export const dato = (app: App, nombre: string): Locator =>
  app.page.locator(`dt:text-is("${nombre}"):visible + dd`);

/** A message to read. The loading window before it has the same title, and may still be closing. */
export const aviso = (app: App, titulo: string): Locator =>
  app.mensaje(titulo).filter({ has: app.page.getByRole('button') });
