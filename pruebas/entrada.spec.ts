import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

test('x', async ({ app, page }) => {
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'ZUNA' })).toBeVisible();
  await page.screenshot({ path: '/tmp/s1.png' });
  await page.getByRole('button', { name: 'Términos Legales' }).click();
  await expect(page.getByText('reglamento de la Sucursal')).toBeVisible();
  await page.screenshot({ path: '/tmp/s2.png' });
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await app.ingresar(ana, 'mala');
  await expect(app.mensaje('Credenciales inválidas')).toBeVisible();
  await page.screenshot({ path: '/tmp/s3.png' });
});
