/*
 * Types amounts key by key, in a payment and in a recharge, because a decimal point taken for a
 * group mark would turn 12,500.50 into 1,250,050.
 */
import { ana } from './soporte/app';
import { expect, test } from './soporte/billetera';

test('an amount typed key by key, as the screens write it, does not grow a hundredfold', async ({
  app,
  billetera,
  page,
}) => {
  await app.entrar(ana, { pagina: 'pagos' });
  await page.getByRole('button', { name: 'CREDITO EDUCATIVO' }).click();
  const valor = page.getByLabel('Ingresa el valor a');
  // Keys that come before the window stands go nowhere.
  await valor.click();
  await valor.pressSequentially('12,500.50');
  await app.boton('Aceptar').click();
  await expect(page.getByText('Total a Pagar')).toContainText('$12,500.50');

  await billetera.entrar('Recarga', 'Mi Entidad');
  await page.getByLabel('Monto').pressSequentially('20,000.00');
  await expect(page.locator('app-number-input')).toHaveText(/veinte mil$/);
  await page.getByLabel('Monto').blur();
  // Leaving the field rewrites the amount and drops the cents when they are zero.
  await expect(page.getByLabel('Monto')).toHaveValue('$20,000');
});
