/*
 * Drives the forgotten-password page in a browser against a simulated back end. The hook before
 * each test gets there through the sign-in page's own button, then waits until SIGUIENTE is
 * visible and just one user name field is left. From there the tests fill that field, and read the
 * outcome from a message window, the address or the button's state.
 */
import { carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const campo = ({ page }: App) => page.getByLabel('Ingresa tu usuario');
const siguiente = ({ page }: App) => page.getByRole('button', { name: 'SIGUIENTE' });

test.beforeEach(async ({ app, page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '¿Olvidaste tu contraseña?' }).click();
  await expect(siguiente(app)).toBeVisible();
  await expect(campo(app)).toHaveCount(1);
});

test("the back end's text is shown before the way back to the sign-in", async ({ app, page }) => {
  await campo(app).fill(carlos);
  await siguiente(app).click();
  await expect(app.mensaje('Atención')).toContainText('Te enviamos un correo');
  await app.aceptar('Atención');
  await expect(page).toHaveURL('/login');
});

test('a failure is told, and the back button keeps the user name for another try', async ({
  app,
  page,
  simulador,
}) => {
  // Prepared outcomes are used up in order: the first request gets no answer, the second a 500
  // whose own text must be shown.
  simulador.en('publico/osc-un-service').perder();
  simulador.en('publico/osc-un-service').fallar(500, { mensaje: 'Correo no disponible' });
  await campo(app).fill(carlos);
  await siguiente(app).click();
  await expect(app.mensaje('Lo sentimos')).toBeVisible();
  await app.atras();
  await expect(app.mensaje('Lo sentimos')).toHaveCount(0);
  await expect(campo(app)).toHaveValue(carlos);
  await siguiente(app).click();
  await expect(page.getByText('Correo no disponible', { exact: true })).toBeVisible();
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
});

test('only a user name of 4 to 12 digits is sent', async ({ app }) => {
  // Lengths 3 and 13 lie just outside the range.
  for (const usuario of ['', '123', '1234567890123', '12a4', ' 1234', '1234 ']) {
    await campo(app).fill(usuario);
    await expect(siguiente(app), `"${usuario}"`).toBeDisabled();
  }
  for (const usuario of ['1234', '123456789012']) {
    await campo(app).fill(usuario);
    await expect(siguiente(app), usuario).toBeEnabled();
  }
});
