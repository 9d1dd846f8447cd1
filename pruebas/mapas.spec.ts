/*
 * Opens the map of service points as a visitor and as a wallet's holder, with the browser placed
 * in Medellín. Centre and zoom are read from attributes of the map element, points are found as
 * buttons, and the map is moved with real mouse events. The simulator decides which points come
 * and what fails, and it is told so before the step that asks. The wallet's tests also follow a
 * picked point back to the page that wanted it.
 */
import type { Page } from '@playwright/test';
import { ciudades } from '../simulador/datos/puntos';
import { expect, test } from './soporte/billetera';

/**
 * Latitude and longitude as the map writes them in data-centro. It has to agree with the position
 * that the browser is given below.
 */
const enMedellin = '6.2442,-75.5812';
const mapa = (page: Page) => page.locator('#map');

/** Drags the map so that what lies to the east comes into view. */
async function irAlOriente(page: Page): Promise<void> {
  // A window still lying over the map would take the drag in its place.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await page.mouse.move(350, 750);
  await page.mouse.down();
  // Pulling the ground 150 pixels to the left moves the centre of the map to the east.
  await page.mouse.move(200, 750);
  await page.mouse.up();
}

// Holds for the whole file, except where the group without permission overrides it.
test.use({ geolocation: ciudades.Medellín, permissions: ['geolocation'] });

test('a visitor sees where they are, and gets back there', async ({ app, page, simulador }) => {
  simulador.ajustar({ menuGeneral: { localizacion: true } });
  const guiones: string[] = [];
  // Listens before the first page load, so no request for the maps' script can be missed. The list
  // of places alone must not cause one; only picking an entry may.
  page.on('request', (pedido) => pedido.url().includes('/mapas/') && guiones.push(pedido.url()));
  await page.goto('/');
  await app.boton('Menú').click();
  await app.boton('Sitios de Interes').click();
  await expect(app.boton('Cajeros ATH')).toBeVisible();
  expect(guiones).toEqual([]);

  await app.boton('Cajeros Servibanca').click();
  await expect(app.boton('Aqui estoy')).toBeVisible();
  // The parameter holds JSON text, which is why the value has quotes of its own.
  expect(new URL(page.url()).searchParams.get('sitiosInteres')).toBe('"Cajeros servibanca"');
  await expect(mapa(page)).toHaveAttribute('data-zoom', '15');
  await irAlOriente(page);
  // Waits until the drag has taken effect. Otherwise the check after centring could pass on the
  // centre that the map had from the start.
  await expect(mapa(page)).not.toHaveAttribute('data-centro', enMedellin);
  await app.boton('Centrar en mi ubicación').click();
  await expect(mapa(page)).toHaveAttribute('data-centro', enMedellin);
  // The map opened at 15, so 16 shows that the button sets a zoom of its own besides moving the
  // centre.
  await expect(mapa(page)).toHaveAttribute('data-zoom', '16');
});

test('a map that can’t be had is told, and asked for again', async ({ app, page }) => {
  // Only the first request is cut off. The second one goes through, which proves that the app asks
  // again instead of keeping the failure.
  await page.route(/\/mapas\//, (pedido) => pedido.abort(), { times: 1 });
  await page.goto('/localizacion');
  await expect(app.mensaje('Lo sentimos')).toContainText('No pudimos cargar el mapa');
  await app.aceptar('Lo sentimos');
  await app.boton('Cajeros ATH').click();
  await expect(app.boton('Aqui estoy')).toBeVisible();
});

test('a key that the maps’ server refuses is told, although the map was drawn', async ({
  app,
  page,
  simulador,
}) => {
  await page.goto('/sitiosinteres');
  simulador.ajustar({ llaveMapas: 'otra' });
  await app.boton('Cajeros ATH').click();
  // The person reads the same text as when the script never arrived, though here it had loaded.
  await expect(app.mensaje('Lo sentimos')).toContainText('No pudimos cargar el mapa');
});

test('without a key no script is asked for', async ({ app, page, simulador }) => {
  simulador.ajustar({ llaveMapas: '' });
  await page.goto('/localizacion');
  await expect(app.mensaje('Lo sentimos')).toContainText('No pudimos cargar el mapa');
  // A count of 0 would also hold before the page had done anything, so it is checked after the
  // message has come up.
  await expect(page.locator('script[src*="/mapas/"]')).toHaveCount(0);
});

test.describe('without permission to know the position', () => {
  // The position set above stays, but the browser no longer hands it out.
  test.use({ permissions: [] });

  test('a visitor is told, and is back at the list', async ({ app, page }) => {
    await page.goto('/localizacion');
    await expect(app.mensaje('Lo sentimos')).toContainText('no se puede acceder a su ubicacion');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/sitiosinteres/);
  });

  test('a wallet’s holder is told too, and is back in the wallet', async ({ page, billetera }) => {
    await billetera.entrar('Puntos de Atención');
    await billetera.responder('no se puede acceder a su ubicacion');
    // A path given as a string is joined to the base address and has to match whole, unlike the
    // pattern in the visitor's test.
    await expect(page).toHaveURL('/lumira');
  });
});

test('the wallet shows the points around the centre of the map, wherever it is dragged', async ({
  app,
  page,
  billetera,
}) => {
  await billetera.entrar('Puntos de Atención');
  await app.boton('Tienda La Esquina').click();
  await expect(page.getByText('Calle 44 # 68-12')).toBeVisible();
  // Opened from the menu, the map has no page waiting for a point, so it shows the address without
  // offering to pick it.
  await expect(page.getByText('Seleccionar este punto')).toHaveCount(0);
  // Has to be absent before the drag, or finding it afterwards would prove nothing.
  await expect(app.boton('Minimercado Oriente')).toHaveCount(0);

  await irAlOriente(page);
  await expect(app.boton('Minimercado Oriente')).toBeVisible();
  // The points of the new centre replace the earlier ones; they are not added to them. The mark of
  // the own position stays.
  await expect(app.boton('Tienda La Esquina')).toHaveCount(0);
  await expect(app.boton('Estas aqui!')).toBeVisible();
});

test('a point that is picked goes back to who asked for it, and its texts are no markup', async ({
  app,
  page,
  billetera,
  simulador,
}) => {
  const { latitude, longitude } = ciudades.Medellín;
  // A hundredth of a degree of latitude is about 1.1 km, so the point lies a little north of the
  // centre.
  const punto = {
    latitud: latitude + 0.01,
    longitud: longitude,
    tipo: 'tivra',
    descripcion: '<i>Sol</i>',
  };
  // The points travel as JSON text inside the answer, so the list is turned into a string by
  // itself.
  simulador
    .en('DAXCPT')
    .responder({ codigoRespuesta: 'DAXCPT_200', data: JSON.stringify([punto]) });
  await billetera.entrar('Retiro');
  await app.boton('Ver puntos').click();
  // The name is compared as plain text. Had the tags been read as markup, the button would be
  // called just "Sol".
  await app.boton('<i>Sol</i>').click();
  await expect(page.getByRole('heading', { name: '<i>Sol</i>' })).toBeVisible();
  await app.boton('Seleccionar este punto, haga clic aqui').click();
  // %22 is an encoded quote: the kind of point goes back as a JSON string, like the parameter in
  // the visitor's test.
  await expect(page).toHaveURL(/\/retiros\?tipoLocalizacion=%22tivra%22/);
});

test('the map that still lies open beneath shows what it is opened for next', async ({
  app,
  page,
  billetera,
}) => {
  await billetera.entrar('Recarga', 'Efectivo', 'Ver puntos');
  await expect(app.boton('Droguería El Parque')).toBeVisible();
  await app.boton('Tienda La Esquina').click();
  await app.boton('Seleccionar este punto, haga clic aqui').click();
  await expect(page.getByText('RECARGAS EFECTIVO TIVRA')).toBeVisible();

  // Asks for the map a second time, from the page that the first pick led to. It has to drop the
  // points of the first request and show those of the second.
  await app.boton('Ver puntos').click();
  await expect(app.boton('Papelería Central')).toBeVisible();
  await expect(app.boton('Droguería El Parque')).toHaveCount(0);
  await app.boton('Papelería Central').click();
  await expect(page.getByText('Calle 33 # 63-05')).toBeVisible();
  // The first opening offered to pick a point and this one must not, so that offer may not be left
  // over either.
  await expect(page.getByText('Seleccionar este punto')).toHaveCount(0);
});

test('the wallet’s map stands without points when they are refused', async ({
  app,
  billetera,
  simulador,
}) => {
  // A refusal comes as a regular answer and leaves the map standing with the own position. The
  // failed request in the next test leads out of it.
  simulador.en('DAXCPT').responder({ codigoRespuesta: 'DAXCPT_500' });
  await billetera.entrar('Puntos de Atención');
  await expect(app.boton('Estas aqui!')).toBeVisible();
});

test('a failed request for the points leads back', async ({ page, billetera, simulador }) => {
  simulador.en('DAXCPT').fallar(500);
  await billetera.entrar('Puntos de Atención');
  await billetera.responder('Operación no autorizada');
  await expect(page).toHaveURL('/lumira');
});
