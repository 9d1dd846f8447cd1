/*
 * Checks what remains of one sign-in when the next begins in the same running app: history
 * entries, addresses and pages kept beneath the current one. cambiarDeSocia changes members
 * without a reload, since a reload would clear the very memory under test. The other tests make
 * sure that going back and forward still works within one sign-in, and that a cancelled form is
 * removed.
 */
import type { Page } from '@playwright/test';
import { valentina } from '../simulador/datos/billeteras';
import { ana, type App } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const largoDelHistorial = (page: Page) => page.evaluate(() => history.length);

/** Signs the member out, and Valentina in, without a reload. */
async function cambiarDeSocia(app: App): Promise<void> {
  await irA(app.page, '/login');
  await app.enviarIngreso(valentina);
  await expect(app.page).toHaveURL('/home');
}

test.describe('the next member', () => {
  test('does not get to the last one’s product by the browser’s history', async ({ app, page }) => {
    await app.entrar(ana, { pagina: 'producto' });
    await page.getByRole('button', { name: 'Préstamos' }).click();
    await app.boton('Detalle de CREDITO LIBRE INVERSIÓN').click();
    await expect(page.getByRole('heading', { name: 'PRÉSTAMO' })).toBeVisible();
    // A navigation that fails writes this entry anew.
    await page.evaluate(() => window.puerta!.entrega.adelante('noexiste', {}));
    const antes = await largoDelHistorial(page);

    await cambiarDeSocia(app);
    // Returns to the entry noted before the change: with 5 entries then and 7 now, it goes back 2.
    await page.evaluate((antes) => history.go(antes - history.length), antes);
    await expect(page).toHaveURL('/login');
    await expect(page.getByText('50100031284')).toHaveCount(0);
  });

  test('does not find the last one’s credit line', async ({ app, page }) => {
    await app.entrar(ana, { pagina: 'gestionar-trj-Dax' });
    await page.getByRole('button', { name: '****7719' }).click();
    await expect(page.locator('app-detalle-tarjeta-dax')).toBeVisible();
    // Kept to open the first member's card page as Valentina, who must land on the card list
    // instead.
    const linea = new URL(page.url()).pathname;

    await cambiarDeSocia(app);
    await irA(page, linea);
    await expect(page).toHaveURL('/gestionar-trj-Dax');
  });
});

test('the history still leads through the pages of the present sign-in', async ({ app, page }) => {
  await app.entrar(ana);
  await page.getByRole('button', { name: 'Productos' }).click();
  await expect(page.locator('app-home')).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL('/home');
  // Going back removes the product page, so going forward has to build it again.
  await expect(page.locator('app-producto')).toHaveCount(0);
  await page.goForward();
  await expect(page.getByRole('button', { name: 'Préstamos' })).toBeVisible();
});

test('a newcomer’s cancelled form does not stay beneath the sign-in page', async ({
  app,
  page,
  simulador,
}) => {
  simulador.ajustar({ appSorel: 'Y', esCoreExterno: 'Y' });
  await page.goto('/');
  await app.boton('Crea tu cuenta').click();
  await page.getByLabel('Número celular').fill('3209998877');
  await app.boton('CONTINUAR').click();
  await page.locator('ion-modal').getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await page.getByLabel('Digita tu código').fill(simulador.banco.codigos.at(-1)!.codigo);
  await app.boton('CONTINUAR').click();
  await page.getByLabel('Contraseña(mínimo 6)').fill('246810');
  await page.locator('app-informacion-personal').getByRole('button', { name: 'CANCELAR' }).click();
  await expect(page).toHaveURL('/login');
  // A count of zero is stricter than being hidden: a page left beneath the sign-in would be
  // invisible but still there.
  await expect(page.locator('app-informacion-personal, app-crear-cuenta')).toHaveCount(0);
});
