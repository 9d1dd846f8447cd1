/*
 * Covers what a member meets on the home page after signing in: the menu, the store, the welcome
 * window and the announcements. Much of it concerns order and timing, so tests hold answers back
 * in the simulator and release them at a chosen moment. The number of requests recorded for the
 * announcements shows whether they were asked for too early or a second time. After a window has
 * closed, usarMenu proves that nothing still covers the page.
 */
import type { Page } from '@playwright/test';
import { menuDelCliente } from '../simulador/datos/menus';
import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

const listar = 'anuncios/listar-service';

/** Shows that the home page can be used, with nothing over it. */
async function usarMenu(page: Page): Promise<void> {
  // The menu is there a second after the sign-in.
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Menú' }).click();
  await expect(page.getByText('Cerrar sesión')).toBeVisible();
  await expect(page).toHaveURL('/home');
}

test('a menu entry that names no page leaves the home page in use', async ({ app, page }) => {
  // The extra entry has a link that matches no page of the app. Choosing it should close the menu
  // and do nothing more.
  const menu = [{ nombre: 'Seguros', link: 'seguros', imagen: 'star' }, ...menuDelCliente];
  await app.entrar(ana, { menu });
  await usarMenu(page);
  await app.boton('Seguros').click();
  await expect(page.getByText('Cerrar sesión')).toBeHidden();
  await usarMenu(page);
});

test('the store opens over the app, which stays as it is', async ({ app, page, simulador }) => {
  simulador.ajustar({ menuGeneral: { miTienda: true } });
  await app.entrar(ana, { marketplace: true });
  // The wait for the new window starts before the click and is awaited afterwards, otherwise the
  // window could open unnoticed.
  const abierta = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'Mi Tienda' }).click();
  expect((await abierta).url()).toBe(simulador.ajustes.UrlMarketplace);
  await expect(page).toHaveURL('/home');
});

test('the announcements wait until the welcome window has gone', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { sorelActivo: 'A', anuncios: true });
  await expect(page.getByRole('img', { name: 'Conoce la billetera digital' })).toBeVisible();
  // The announcements aren't even requested while the welcome window is open. The back button
  // closes it, and only then do they appear.
  expect(simulador.en(listar).peticiones).toHaveLength(0);
  await app.atras();
  await expect(page.getByRole('heading', { name: 'Anuncios' })).toBeVisible();
});

test('a home page that is opened in place of all others is a new one', async ({ app, page }) => {
  // The welcome window serves as the sign of a fresh home page: it is closed once and must be
  // there again after the return by the menu.
  const bienvenida = page.getByRole('img', { name: 'Conoce la billetera digital' });
  await app.entrar(ana, { sorelActivo: 'A' });
  await expect(bienvenida).toBeVisible();
  await app.atras();
  await page.getByRole('button', { name: 'Productos' }).click();
  await expect(page).toHaveURL('/producto');
  await page.clock.fastForward(1000);
  // The home page stays in the document beneath the products page with a menu button of its own,
  // so the last button is the one on top.
  await page.getByRole('button', { name: 'Menú' }).last().click();
  await page.getByRole('button', { name: 'Inicio' }).click();
  await expect(bienvenida).toBeVisible();
  // Two would mean that the old home page was left underneath the new one.
  await expect(page.locator('app-home')).toHaveCount(1);
});

test('the announcements come once per sign-in', async ({ app, page, simulador }) => {
  await app.entrar(ana, { pagina: 'anuncios', anuncios: true });
  await page.getByRole('button', { name: 'Cancelar' }).first().click();
  // Gives the home page a second in which it could wrongly ask for the announcements again.
  await usarMenu(page);
  expect(simulador.en(listar).peticiones).toHaveLength(1);
});

test('a switch that is answered while the announcements show does not bring them back', async ({
  app,
  page,
  simulador,
}) => {
  const variables = simulador.en('util/getSystemVariable-service');
  // Holds the first two requests for system variables. The announcements have to show without
  // waiting for them.
  const tardias = [variables.retener(), variables.retener()];
  await app.ingresar(ana);
  await expect(page.getByRole('heading', { name: 'Anuncios' })).toBeVisible();
  // Several variables are read through the same service, so the response is recognised by the name
  // in its request. Listening starts before the answers are released.
  const respuesta = page.waitForResponse(
    (respuesta) => !!respuesta.request().postData()?.includes('SN_ANUNCIOS_ACTIVE'),
  );
  for (const tardia of tardias) tardia.soltar();
  // Waits until the body has arrived too, so the late switch has reached the page before the
  // announcements are closed.
  await (await respuesta).finished();
  await app.boton('Cancelar').first().click();

  await app.boton('Productos').click();
  await expect(page).toHaveURL('/producto');
  await page.clock.fastForward(1000);
  await app.boton('Menú').last().click();
  await app.boton('Inicio').click();
  await expect(page.locator('app-producto')).toHaveCount(0);
  await usarMenu(page);
  // The home page is a new one by now, but the announcements already shown in this session must
  // not be requested again.
  expect(simulador.en(listar).peticiones).toHaveLength(1);
});

test('the arrows lead through the announcements and end with them', async ({ app, page }) => {
  await app.entrar(ana, { anuncios: true });
  const anterior = page.getByRole('button', { name: 'Anuncio anterior' });
  const siguiente = page.getByRole('button', { name: 'Anuncio siguiente' });
  // All announcements may be in the document at once, so being in the viewport tells which one is
  // showing.
  await expect(page.getByText('sábado 20 de marzo')).toBeInViewport();
  await expect(anterior).toHaveCount(0);
  await siguiente.click();
  await expect(anterior).toBeVisible();
  // Two presses lead from the first to the last, where the arrow forward is gone, just as the
  // arrow back was missing at the start.
  await siguiente.click();
  await expect(page.getByText('Ahorra sin darte cuenta')).toBeInViewport();
  await expect(siguiente).toHaveCount(0);
});

test('hiding an announcement and taking it back reach the bank in this order', async ({
  app,
  page,
  simulador,
}) => {
  const bloquear = simulador.en('anuncios/bloquear-service');
  // Holds the first change, so that the second is made while the first is still on its way.
  const primera = bloquear.retener();
  await app.entrar(ana, { anuncios: true });
  const casilla = page.getByRole('checkbox', { name: 'No volver a mostrar' }).first();
  await casilla.click();
  await primera.llegada;
  await casilla.click();
  await expect(casilla).not.toBeChecked();
  // The box already shows the new state, but its request has to wait. Sent side by side, the two
  // could overtake each other and leave the announcement hidden.
  expect(bloquear.peticiones).toHaveLength(1);
  primera.soltar();
  // C is sent when the box is ticked and A when the tick is taken back. The last one sent must
  // match what the member sees.
  await expect
    .poll(() => bloquear.peticiones)
    .toMatchObject([
      { objetoVO: { entidadId: '502', estado: 'C' } },
      { objetoVO: { entidadId: '502', estado: 'A' } },
    ]);
});

test('an announcement that cannot be read keeps no other from the member', async ({
  app,
  page,
  simulador,
}) => {
  const legible = Buffer.from('<p>Mañana abrimos</p>').toString('base64');
  // Three rows: one that isn't valid base64, one without any content and one that can be read.
  simulador.en(listar).responder({
    resultado: 'OK',
    resultadosList: { resultados: [{ contenido: '%%' }, {}, { contenido: legible }] },
  });
  await app.entrar(ana, { anuncios: true });
  await expect(page.getByText('Mañana abrimos')).toBeVisible();
  // The unreadable ones keep their place, so there are three articles and not one.
  await expect(page.getByRole('article')).toHaveCount(3);
});

for (const [caso, respuesta] of [
  ['empty', { resultado: 'OK', resultadosList: { resultados: [] } }],
  ['refused', { resultado: 'ERROR', mensajeError: 'No disponible' }],
  ['missing', null],
] as const) {
  test(`announcements that are ${caso} leave no window behind`, async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en(listar).responder(respuesta);
    await app.entrar(ana, { anuncios: true });
    // Before the request has been made there is no window anyway, so checking earlier would prove
    // nothing.
    await expect.poll(() => simulador.en(listar).peticiones).toHaveLength(1);
    await expect(page.locator('ion-popover, ion-modal')).toHaveCount(0);
  });
}

test('the back button ends announcements that still load, and their late end closes nothing else', async ({
  app,
  page,
  simulador,
}) => {
  // Keeps the list pending, so that the back button meets the loading message and not the
  // announcements.
  const lista = simulador.en(listar).retener();
  await app.entrar(ana, { anuncios: true });
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await expect(page.locator('ion-popover, ion-modal')).toHaveCount(0);

  // Opens an unrelated window from inside the page, which the late failure could close by mistake.
  await page.evaluate(() => {
    window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Otra ventana' });
  });
  // Listening has to start before the failure is released, or the response could be missed.
  const final = page.waitForResponse(/listar-service/);
  lista.fallar(500);
  await final;
  // Accepting works only if this window is still open, which is the proof that the late end left
  // it alone.
  await app.aceptar('Otra ventana');
});
