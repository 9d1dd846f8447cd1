import { expect } from '@playwright/test';
import type { App } from './app';

/** Holds a code before the scanner that is open. */
export async function escanear({ page }: App, texto: string): Promise<void> {
  const lector = page.locator('app-escaner-navegador');
  await lector.getByLabel('Texto del código').fill(texto);
  await lector.getByRole('button', { name: 'Leer' }).click();
  await expect(lector).toHaveCount(0);
}
