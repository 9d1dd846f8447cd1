/*
 * Tests how the app starts, how its menu and back button behave, and how sessions and sign-ins end
 * when time, the network or the member interferes. Time is moved by the page's own clock, so
 * minutes of idleness pass at once. Some events are dispatched inside the page, where the test
 * needs them at an exact moment. The last group delays a script file on its way to the browser and
 * uses the sign-in page in the meantime.
 */
import type { Page } from '@playwright/test';
import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

test('the menu of those who have not signed in leads to the public pages', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Menú' }).click();
  // The sign-in page has a button of the same name, so the search is confined to the menu.
  await page.locator('ion-menu').getByRole('button', { name: '¿Olvidaste tu contraseña?' }).click();
  await expect(page).toHaveURL('/recuperarclave');
  await expect(page.getByRole('button', { name: 'Acerca de' })).toBeHidden();
});

test('on a wide screen the menu stands beside the page', async ({ page }) => {
  // Wide enough for the menu to show without a press on its button.
  await page.setViewportSize({ width: 1100, height: 800 });
  await page.goto('/');
  await page.clock.fastForward(1000);
  await expect(page.getByRole('button', { name: 'Acerca de' })).toBeVisible();
});

test('an address of the app without a session leads to the sign-in page', async ({ page }) => {
  await page.goto('/home');
  await expect(page).toHaveURL('/login');
});

test('an app with real settings does not start in a browser', async ({ app, page, simulador }) => {
  simulador.ajustar({ production: true });
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('solo funciona en el teléfono');
  await expect(app.boton('Ingresar')).toHaveCount(0);
  // The app has to stop before it sends anything, and not just hide the sign-in form.
  expect(simulador.peticiones).toEqual([]);
});

test('the back button does one thing at a time', async ({ app, page }) => {
  await app.entrar(ana, { pagina: 'home' });
  await page.getByRole('button', { name: 'Productos' }).click();
  await expect(page).toHaveURL('/producto');
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Menú' }).last().click();
  await expect(page.getByText('Cerrar sesión')).toBeVisible();
  // The first press closes the menu and stays on the page. Only the second goes back to the home
  // page.
  await app.atras();
  await expect(page.getByText('Cerrar sesión')).toBeHidden();
  await expect(page).toHaveURL('/producto');
  await app.atras();
  await expect(page).toHaveURL('/home');
});

// An entry pressed too early still leads to its page, while the back button only closes the menu
// and leaves the member on the products page.
for (const { presion, objeto, evento, llegada } of [
  { presion: 'an entry', objeto: 'app-menu-sesion button', evento: 'click', llegada: '/home' },
  { presion: 'the back button', objeto: 'html', evento: 'backbutton', llegada: '/producto' },
]) {
  test(`the menu also closes at a press of ${presion} while it slides in`, async ({
    app,
    page,
  }) => {
    await app.entrar(ana, { pagina: 'home' });
    await app.boton('Productos').click();
    await expect(page).toHaveURL('/producto');
    await page.clock.fastForward(1000);
    // The press must come while the menu is opening. A click sent from the test would arrive too
    // late, so the whole sequence runs inside the page.
    await app
      .boton('Menú')
      .last()
      .evaluate(
        (boton: HTMLElement, [objeto, evento]) =>
          new Promise<void>((presionado) => {
            const presionar = () => {
              // The event bubbles, so one dispatched on the html element also reaches listeners
              // further up.
              document.querySelector(objeto!)!.dispatchEvent(new Event(evento!, { bubbles: true }));
              presionado();
            };
            // Registered before the click, because the menu announces its opening as a result of
            // it. It reacts once, so a later opening triggers nothing.
            addEventListener('ionWillOpen', presionar, { once: true });
            boton.click();
          }),
        [objeto, evento],
      );
    await expect(page.getByText('Cerrar sesión')).toBeHidden();
    await expect(page).toHaveURL(llegada);
  });
}

test('a session that nobody uses ends, and takes open windows with it', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana);
  await page.evaluate(() => {
    window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Saldo' });
  });
  await expect(app.mensaje('Saldo')).toBeVisible();
  // After 280 seconds the session is still alive. With 21 more it is 301 seconds and over, so the
  // limit lies between the two.
  await page.clock.fastForward(280_000);
  await expect(app.mensaje('Saldo')).toBeVisible();
  await page.clock.fastForward(21_000);
  await expect(page).toHaveURL('/login');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  // The session has to end at the bank too, and not only on the screen.
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
});

test('who starts the app without a network reads so', async ({ app, page, context }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Ingresar' })).toBeVisible();
  await page.clock.fastForward(1000);
  // Lets the remaining files finish loading first, so that the sign-in itself meets the missing
  // network.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await app.enviarIngreso(ana);
  await expect(app.mensaje('Lo sentimos')).toContainText('solo funciona con una conexión');
});

test('a lost network that is there again keeps nobody out, though no event tells so', async ({
  app,
  page,
}) => {
  await page.goto('/');
  await expect(app.boton('Ingresar')).toBeVisible();
  // Only the event is sent, while the network keeps working. Since no event follows to say that it
  // is back, the app must not rely on the last one it heard.
  await page.evaluate(() => dispatchEvent(new Event('offline')));
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
});

test.describe('while the rest of the sign-in has not come', () => {
  /** Holds back the file that follows the tap, and gives the function that lets it through. */
  async function retenerIngreso(page: Page): Promise<() => Promise<void>> {
    // The promise runs its function at once, so soltar is set before anything can call it. The
    // exclamation mark tells the compiler so.
    let soltar!: () => void;
    const suelto = new Promise<void>((resolver) => (soltar = resolver));
    await page.route('**/chunk-*.js', async (ruta) => {
      const response = await ruta.fetch();
      // The names of the chunks don't tell which one is needed, so each is fetched and searched
      // for this text. The others pass without delay.
      if ((await response.text()).includes('var Ingreso = ')) await suelto;
      await ruta.fulfill({ response });
    });
    return () => {
      soltar();
      // Waits for the handlers still running, so the held file has been delivered by the time this
      // resolves.
      return page.unrouteAll({ behavior: 'wait' });
    };
  }

  test('the tap waits for it', async ({ app, page }) => {
    // The route has to be in place before the tap that requests the file.
    const soltar = await retenerIngreso(page);
    await app.ingresar(ana);
    // The disabled button shows the member that the tap was taken, and prevents another.
    await expect(app.boton('Ingresando…')).toBeDisabled();
    await soltar();
    await expect(page).toHaveURL('/home');
  });

  test('a member who leaves the page is not signed in afterwards', async ({
    app,
    page,
    simulador,
  }) => {
    const soltar = await retenerIngreso(page);
    await app.ingresar(ana);
    await app.boton('¿Olvidaste tu contraseña?').click();
    await expect(page).toHaveURL('/recuperarclave');
    await soltar();
    // Gives an abandoned sign-in the chance to go on after the file has come, so that the empty
    // list below means something.
    await page.waitForLoadState('networkidle');
    expect(simulador.en('publicocd/lav-service').peticiones).toEqual([]);
  });
});
