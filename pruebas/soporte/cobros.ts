import { expect } from '@playwright/test';
import { cobrosDeDemostracion } from '../../simulador/datos/cobros';
import type { Simulador } from '../../simulador/simulador';
import { tienda, type App } from './app';

/** The keys of the demo's pending charges: one for Ana, and one for whoever scans its QR code. */
export const cobroParaAna = 7004;
export const cobroConQr = 7005;

export const cobroEn = ({ banco }: Simulador, clave: number) =>
  banco.libro(cobrosDeDemostracion).find((cobro) => cobro.ibktrnTransfLumiraId === clave)!;

/** Signs the shop in as a person does: only that finds its terminal and its account. */
export async function abrirLaTienda(app: App): Promise<void> {
  await app.ingresar(tienda);
  await expect(app.boton('Cuenta de ventas - 0301')).toBeVisible();
  await app.page.clock.fastForward(1000);
  await expect(app.page.locator('ion-modal')).toHaveCount(0);
}

/** Signs the shop in and opens this page of its sales. */
export async function abrirDesdeElMenu(app: App, puerta: string): Promise<void> {
  await abrirLaTienda(app);
  await app.boton('Menú').click();
  await app.page.locator('app-menu-sesion').getByRole('button', { name: 'Ventas' }).click();
  await app.boton(puerta).click();
}

/** What the QR picture of this name was asked for with, once it has come. */
export async function qrMostrado({ page }: App, nombre: string): Promise<Record<string, string>> {
  const imagen = page.getByRole('img', { name: nombre });
  await expect.poll(() => imagen.evaluate((img: HTMLImageElement) => img.naturalWidth)).not.toBe(0);
  return Object.fromEntries(new URL((await imagen.getAttribute('src'))!).searchParams);
}
