/*
 * Runs axe over the sign-in page and over a list of pages opened as `ana`, and expects no breach
 * of the WCAG 2 rules of levels A and AA. The tests wait for a known button first, since axe
 * judges what stands in the document at that moment.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

/** What a screen reader, or eyes that see little, would stumble over. */
async function tropiezos(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze();
  // Rule and markup together, so that a failed comparison names the culprit.
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

test('everybody can sign in', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Ingresar' })).toBeVisible();
  expect(await tropiezos(page)).toEqual([]);
});

for (const pagina of [
  'home',
  'producto',
  'transferenciaPage',
  'transCuentasRegistradasPage',
  'transcuentasnoregistradas',
  'historial-transacciones',
  'listar-cuenta-bolsillo',
]) {
  test(`everybody can use ${pagina}`, async ({ app, page }) => {
    await app.entrar(ana, { pagina });
    await expect(page.getByRole('button', { name: 'Menú' })).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(0);
    expect(await tropiezos(page)).toEqual([]);
  });
}
