/*
 * Playwright tests cover a password change by a member who is already signed in, starting from the
 * page that `beforeEach` opens. `cambiar` enters the current password and then the new one twice,
 * which sends request 6002; the tests hold, refuse or lose its answer.
 */
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

async function marcar(app: App, titulo: string, clave: string): Promise<void> {
  await expect(app.page.getByRole('heading', { name: titulo })).toBeVisible();
  // Spreading the string gives one key per digit, so '1357' is tapped as 1, 3, 5, 7 and OK.
  for (const tecla of [...clave, 'OK']) await app.boton(tecla).click();
}

async function cambiar(app: App): Promise<void> {
  await marcar(app, 'Ingresa tu contraseña actual', '1357');
  await marcar(app, 'Registra tu nueva contraseña', '2468');
  await marcar(app, 'Confirma tu nueva contraseña', '2468');
}

test.beforeEach(({ app }) => app.entrar(ana, { pagina: 'CambiarClavePage' }));

test('a signed-in member changes the password, and is told so wherever they are', async ({
  app,
  page,
  simulador,
}) => {
  const cambio = simulador.en('6002').retener();
  await cambiar(app);
  await cambio.llegada;
  await page.locator('app-header').getByRole('button', { name: 'Volver' }).click();
  // The answer is held until the page is gone, so the message has to come without it.
  await expect(page.locator('app-cambiar-clave')).toHaveCount(0);
  cambio.soltar();
  await app.aceptar('Clave exitosa');
  await expect(page).toHaveURL('/home');
  expect(simulador.banco.socio(ana)?.clave).toBe('2468');
});

test('neither a refusal nor a lost answer is told as a change', async ({
  app,
  page,
  simulador,
}) => {
  simulador.en('6002').responder({ resultado: 'ERROR', mensaje: 'Ya usaste esa clave.' });
  // The loss comes last because the password may have changed after it, and `cambiar` starts with
  // the old one.
  simulador.en('6002').perder();
  for (const texto of ['Ya usaste esa clave.', 'no sabemos si tu clave cambió']) {
    await cambiar(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
  }
  await expect(page).toHaveURL('/home');
});
