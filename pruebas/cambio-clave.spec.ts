/*
 * Playwright tests follow the password change that `lucia` has to make on signing in, through to
 * the sign-in page she is sent back to. `beforeEach` leaves her at the first entry; `marcar` types
 * one password and `cambiar` chains the current one, the new one and its confirmation. Request
 * 6001 checks the current password and 6002 saves the new one, and the tests count, hold or spoil
 * their answers. Unlike a voluntary change, leaving here also ends the session, which is read from
 * the simulated bank.
 */
import type { Page } from '@playwright/test';
import { lucia, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * The exact match matters for the digit keys: '1' would otherwise match any button whose name
 * contains a 1.
 */
const boton = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Types a password on the keys of the screen and sends it. */
async function marcar(page: Page, clave: string): Promise<void> {
  for (const digito of clave) await boton(page, digito).click();
  await boton(page, 'OK').click();
}

const titulo = (page: Page, texto: string) => page.getByRole('heading', { name: texto });

const enElComienzo = (page: Page) =>
  expect(titulo(page, 'Ingresa tu contraseña actual')).toBeVisible();

const enElIngreso = (page: Page) => expect(page).toHaveURL('/login');

/** Up to the last OK. */
async function cambiar(page: Page, nueva: string, confirmacion = nueva): Promise<void> {
  await marcar(page, '1357');
  // The next digits may be typed only when the heading has changed, or they could land in the
  // previous entry.
  await expect(titulo(page, 'Registra tu nueva contraseña')).toBeVisible();
  await marcar(page, nueva);
  await expect(titulo(page, 'Confirma tu nueva contraseña')).toBeVisible();
  await marcar(page, confirmacion);
}

/** Closes a window without its button. */
async function descartar(app: App, titulo: string): Promise<void> {
  await expect(app.mensaje(titulo)).toBeVisible();
  await app.atras();
  await expect(app.mensaje(titulo)).toHaveCount(0);
}

test.beforeEach(async ({ app, page }) => {
  await app.ingresar(lucia);
  await enElComienzo(page);
});

test('a member who must change the password signs in with the new one', async ({
  app,
  page,
  simulador,
}) => {
  await cambiar(page, '2468');
  await expect(app.mensaje('Clave exitosa')).toBeVisible();
  await descartar(app, 'Clave exitosa');
  await enElIngreso(page);
  expect(simulador.banco.socio(lucia)).toMatchObject({ clave: '2468', pendiente: undefined });

  // The arrival of this request is all the test waits for; holding it keeps what follows the
  // sign-in out of the test.
  const entrada = simulador.en('609').retener();
  await app.enviarIngreso(lucia, '2468');
  await entrada.llegada;
});

test('the fifth refusal locks the keys, and its window leads out however it is closed', async ({
  app,
  page,
  simulador,
}) => {
  // Three plain refusals and a warning make four attempts. The fifth stands outside the loop
  // because it ends in locked keys instead of an empty entry.
  for (const texto of [/no es correcta/, /no es correcta/, /no es correcta/, /se cerrará/]) {
    await marcar(page, '9999');
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    // The entry must be back at zero digits, or the next attempt would add to the old one.
    await expect(page.getByRole('img', { name: '0 dígitos' })).toBeAttached();
  }
  await marcar(page, '9999');
  await expect(app.mensaje('Lo sentimos')).toContainText('Excedió el número de intentos.');
  await expect(page.locator('app-teclado-clave button:enabled')).toHaveCount(0);
  // Closed with the back button and not its own, the window must still lead to the sign-in page.
  await descartar(app, 'Lo sentimos');
  await enElIngreso(page);
  expect(simulador.en('6001').peticiones).toHaveLength(5);
});

test('a new password that can’t be taken starts the change over', async ({
  app,
  page,
  simulador,
}) => {
  // The confirmation differs in the last digit, and the next attempt picks the current password as
  // the new one. Both are caught in the app, so no 6002 is sent.
  await cambiar(page, '2468', '2469');
  await app.aceptar('Al parecer las claves no concuerdan');
  await enElComienzo(page);
  await cambiar(page, '1357');
  await expect(app.mensaje('Lo sentimos')).toContainText('no puede ser igual');
  await app.aceptar('Lo sentimos');
  await enElComienzo(page);
  expect(simulador.en('6002').peticiones).toEqual([]);
});

test('a change that was not saved can be tried again', async ({ app, page, simulador }) => {
  const guardado = simulador.en('6002');
  // An OK that carries a `mensajeError` counts as not saved. The three faults are used in this
  // order, one per round of the loop, with the loss last because after it 1357 is no longer valid.
  guardado.responder({ resultado: 'OK', mensajeError: 'Ya usaste esa clave.' });
  guardado.fallar(500, 'No disponible');
  guardado.perder();
  for (const texto of ['Ya usaste esa clave.', 'No disponible', 'ingresa con la nueva']) {
    await cambiar(page, '2468');
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await enElComienzo(page);
  }
  // The answer was lost, not the change.
  await marcar(page, '1357');
  await expect(app.mensaje('Lo sentimos')).toContainText('no es correcta');
});

test('a double tap on OK sends one check', async ({ page, simulador }) => {
  const retenida = simulador.en('6001').retener();
  for (const digito of '1357') await boton(page, digito).click();
  // Both clicks run in one script inside the page, leaving no pause between them in which a slower
  // double tap would find the key disabled.
  await boton(page, 'OK').evaluate((elemento: HTMLElement) => {
    elemento.click();
    elemento.click();
  });
  await retenida.llegada;
  retenida.soltar();
  await expect(titulo(page, 'Registra tu nueva contraseña')).toBeVisible();
  expect(simulador.en('6001').peticiones).toHaveLength(1);
});

test('whoever goes back leaves no session, and hears of no late answer', async ({
  app,
  page,
  simulador,
}) => {
  const retenida = simulador.en('6001').retener();
  await marcar(page, '9999');
  await retenida.llegada;
  // The first back step closes the waiting window; the next one leaves the page.
  await descartar(app, 'Danos un momento por favor');
  await app.atras();
  await enElIngreso(page);
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);

  // The late answer refuses 9999 and would normally open a window. The wait is set up before the
  // release and runs until the body has arrived, so that the check for no window comes after the
  // answer and not before it.
  const tardia = page.waitForResponse(/centralizador/);
  retenida.soltar();
  await (await tardia).finished();
  await expect(boton(page, 'Ingresar')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('whoever goes back during the change is told its end, and only then is the session closed', async ({
  app,
  page,
  simulador,
}) => {
  const cambio = simulador.en('6002').retener();
  await cambiar(page, '2468');
  await cambio.llegada;
  await app.atras();
  await boton(page, '¿Olvidaste tu contraseña?').click();
  await expect(boton(page, 'SIGUIENTE')).toBeVisible();
  // While the change is pending the session has to stay open, since closing it could cut the
  // change off.
  expect(simulador.en('segu/cs').peticiones).toEqual([]);

  cambio.soltar();
  await app.aceptar('Clave exitosa');
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
  expect(simulador.banco.socio(lucia)?.clave).toBe('2468');
  // The member had already moved on to recovering the password, and accepting the message must not
  // pull them away to /login.
  await expect(page).toHaveURL('/recuperarclave');
});

test('a broken address leads to the sign-in page', async ({ app, page }) => {
  // The JSON in the address breaks off after the key, so no user can be read from it.
  await page.goto('/CambioClaveRequerido?usuario={"username":');
  await expect(app.mensaje('Lo sentimos')).toContainText('debes ingresar de nuevo');
  await app.aceptar('Lo sentimos');
  await enElIngreso(page);
});
