/*
 * Opens message windows directly through window.puerta, without passing through the screens that
 * use them, and checks which window stays, which gives way and what may close it. A test can start
 * only when that handle exists, which the shared preparation waits for. The closing mode given
 * with a window decides what the back button does to it. Two tests send the back press from inside
 * the page, because the moment they need, while the window is still rising, is too short to hit
 * from outside.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const mostrar = (app: App, ...mensajes: Mensaje[]) =>
  app.page.evaluate((mensajes) => {
    // The windows are opened in one go with nothing awaited between them, so the second is asked
    // for while the first is still coming up. The callback returns nothing, so the test doesn't
    // wait for them to be closed.
    for (const mensaje of mensajes) window.puerta!.mensajes.mostrarMensaje(mensaje);
  }, mensajes);

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction(() => window.puerta);
});

test('of two windows opened in a row only the newer one stays', async ({ app, page }) => {
  await mostrar(app, { Tipo: 'Carga', Titulo: 'Primera' }, { Tipo: 'Alerta', Titulo: 'Segunda' });
  await expect(app.mensaje('Segunda')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(1);
  await app.aceptar('Segunda');
  // Closing the newer window must not bring the older one back from beneath it.
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('an answer that comes before its loading window still closes it', async ({ page }) => {
  // The promise is settled before the window can be drawn, so the order to close arrives first.
  // evaluate waits for mientras and hands on its value, "listo".
  const resultado = await page.evaluate(() =>
    window.puerta!.mensajes.mientras({ Titulo: 'Un momento' }, Promise.resolve('listo')),
  );
  expect(resultado).toBe('listo');
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a loading window stays when it is tapped beside, and goes with the back button', async ({
  app,
  page,
}) => {
  await mostrar(app, { Tipo: 'Carga', Titulo: 'Un momento' });
  await expect(app.mensaje('Un momento')).toBeVisible();
  // The corner of the page lies outside the window, so this taps what is behind it.
  await page.mouse.click(5, 5);
  await expect(app.mensaje('Un momento')).toBeVisible();
  await app.atras();
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('the back button also closes a window that is still coming up', async ({ page }) => {
  await page.evaluate(() => {
    // Runs as soon as the window's element is in the page, well before its animation ends. It
    // stops observing before it sends the event, so that later changes don't send a second press.
    const subiendo = new MutationObserver(() => {
      if (!document.querySelector('ion-modal')) return;
      subiendo.disconnect();
      document.dispatchEvent(new Event('backbutton'));
    });
    subiendo.observe(document.body, { childList: true, subtree: true });
    const { concluido } = window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Carga', Titulo: 'Ya' });
    // evaluate waits for this promise, so the count below can't pass merely because no window was
    // there yet.
    return concluido;
  });
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test.describe('the end of an order', () => {
  const recibo: Mensaje = { Tipo: 'Confirmacion', Titulo: 'Recibo' };

  test('stays when it is tapped beside, and goes with the back button', async ({ app, page }) => {
    await page.evaluate(
      (recibo) => void window.puerta!.mensajes.mostrarMensaje(recibo, { cierre: 'tras leer' }),
      recibo,
    );
    await expect(app.mensaje('Recibo')).toBeVisible();
    await page.mouse.click(5, 5);
    // A trial click presses nothing but waits until the button stands still and can be reached.
    // The back press has to come after that, since this kind of window ignores one that comes
    // while it rises.
    await app.boton('Aceptar').click({ trial: true });
    await app.atras();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('is not closed by a back press that came before it', async ({ app, page }) => {
    await page.evaluate(
      (recibo) =>
        new Promise((arriba) => {
          const subiendo = new MutationObserver(() => {
            if (!document.querySelector('ion-modal')) return;
            subiendo.disconnect();
            document.dispatchEvent(new Event('backbutton'));
          });
          subiendo.observe(document.body, { childList: true, subtree: true });
          // Waits 300 ms beyond the end of the animation, so that a closing wrongly set off by the
          // early press would have shown by the time of the last check.
          document.addEventListener('ionModalDidPresent', () => setTimeout(arriba, 300));
          window.puerta!.mensajes.mostrarMensaje(recibo, { cierre: 'tras leer' });
        }),
      recibo,
    );
    await expect(app.mensaje('Recibo')).toBeVisible();
  });
});

test('a loading window between two steps gives way neither to the back button nor to a late error', async ({
  app,
  page,
}) => {
  // The handle keeps the returned object in the page, where its cerrar is called later on.
  const espera = await page.evaluateHandle(() =>
    window.puerta!.mensajes.mostrarMensaje(
      { Tipo: 'Carga', Titulo: 'Pagando' },
      { cierre: 'nadie' },
    ),
  );
  await expect(app.mensaje('Pagando')).toBeVisible();
  await app.atras();
  await mostrar(app, { Tipo: 'Error', Titulo: 'Tardío' });
  // The trial click succeeds only if nothing lies over the window, so neither the back press nor
  // the error has displaced it.
  await app.mensaje('Pagando').click({ trial: true });
  await espera.evaluate((espera) => espera.cerrar());
  // The error was held back, not lost: it shows once the step is over.
  await expect(app.mensaje('Tardío')).toBeVisible();
});

test('two windows that go at once give the page back to a screen reader', async ({ app, page }) => {
  await page.evaluate(
    () => void window.puerta!.listas.elegir({ Titulo: 'Lista', Objeto: [], Tipo: 'profesion' }),
  );
  await expect(app.boton('Cancelar')).toBeVisible();
  await mostrar(app, { Tipo: 'Alerta', Titulo: 'Encima' });
  // Waits until the upper window stands still, so that both are fully up when they are dismissed.
  await app.mensaje('Encima').getByRole('button').click({ trial: true });
  // Both are told to go in the same turn, so neither has left when the other starts leaving.
  await page
    .locator('ion-modal')
    .evaluateAll((ventanas: HTMLIonModalElement[]) =>
      Promise.all(ventanas.map((ventana) => ventana.dismiss())),
    );
  await expect(app.boton('Ingresar')).toBeVisible();
});

test('markup in a text shows as it is written', async ({ app }) => {
  await mostrar(app, { Tipo: 'Alerta', Titulo: 'Texto', Mensaje: '<b>uno</b>\ndos' });
  // Read as markup, the tags would vanish and no element would hold this text.
  await expect(app.mensaje('Texto').getByText('<b>uno</b>')).toHaveText('<b>uno</b>\ndos');
});
