import { expect, test } from './soporte/prueba';

test('the app opens on the sign-in page', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL('/login');
  await expect(page.getByText('VELORA')).toBeVisible();
});
