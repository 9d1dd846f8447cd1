/*
 * Follows Ana through a card line and its three tabs, with the charges and payments listed there,
 * against the simulated back end. Tests open the line from the list, move between tabs and wait
 * after each move until the new page stands alone, since pages left behind may stay in the
 * document. Numbers on the page are checked together with how many requests a service received,
 * which shows what is kept and what is asked for again.
 */
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const movimientos = 'tarjetacredito/listarMovimientosTrjDax-service';
const cambio = 'tarjetacredito/cambiarPlazoCuotas-service';

/**
 * A text name matches as a part, so "****7719" or "Papelería" is enough to find a row with more
 * text in it.
 */
const fila = (app: App, name: string) => app.page.getByRole('button', { name });
const ficha = (app: App) => app.page.locator('app-ficha:visible');

/** For a moment the page that is left is still to be seen beside the new one. */
async function esperarVista(app: App, vista: string): Promise<void> {
  await expect(app.page.locator(`app-${vista}-tarjeta-dax`)).toBeVisible();
  await expect(app.page.locator('app-saludo:visible')).toHaveCount(1);
}

/**
 * Each tab's label with the middle part of its page's element: "Pagos" waits for
 * app-pagos-tarjeta-dax.
 */
const vistas = { Detalles: 'detalle', Movimientos: 'movimientos', Pagos: 'pagos' };

async function abrirPestana(app: App, name: keyof typeof vistas): Promise<void> {
  await app.page.getByRole('tab', { name }).click();
  await esperarVista(app, vistas[name]);
}

async function abrirLinea(app: App): Promise<void> {
  await app.entrar(ana, { pagina: 'gestionar-trj-Dax' });
  await fila(app, '****7719').click();
  await esperarVista(app, 'detalle');
}

/**
 * Leaves the new term chosen but not sent, so that a test can look at the preview before it
 * presses "Aceptar".
 */
async function elegirPlazo(app: App, cuotas: number): Promise<void> {
  await app.boton('Cambiar plazo').click();
  await expect(app.boton('Aceptar')).toBeDisabled();
  // The anchors matter for small numbers: "1 - Cuotas" as a plain text would also match an option
  // such as "11 - Cuotas".
  await app.elegir('Cuotas', new RegExp(`^${cuotas} - Cuotas$`));
}

test('a line opens on its chart, and comes back to it after another tab', async ({ app, page }) => {
  await abrirLinea(app);
  await expect(page.getByRole('tab', { name: 'Detalles' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await app.boton('Disponible').click();
  // The available amount and the used one below make up the limit: 1,813,600 + 1,186,400 =
  // 3,000,000.
  await expect(page.getByText('Disponible: $1,813,600.00')).toBeVisible();
  await app.boton('Ver cartera').click();
  await expect(page.getByText('Pago total cartera:')).toBeInViewport({ ratio: 1 });
  await expect(app.boton('Ver disponible')).toBeVisible();

  await abrirPestana(app, 'Pagos');
  await expect(fila(app, 'Pago por PSE')).toBeVisible();
  await abrirPestana(app, 'Detalles');
  // The portfolio was on show when the tab was left. This button offers it again, so the line is
  // back on its chart.
  await expect(app.boton('Ver cartera')).toBeVisible();
  await expect(page.getByText('Has utilizado $1,186,400.00 de $3,000,000.00')).toBeInViewport();
  await app.boton('Volver').click();
  await expect(page).toHaveURL('/home');
});

test('a charge takes the new instalments once the bank has, and the line keeps its longest term', async ({
  app,
  page,
  simulador,
}) => {
  await abrirLinea(app);
  await abrirPestana(app, 'Movimientos');
  await fila(app, 'Electrodomésticos').click();
  await expect(ficha(app)).toContainText('Plazo6Cuotas pendientes4');

  // With 4 of 6 instalments pending, 2 are gone. The preview takes them from the new term and
  // stops at zero: 1 gives 0, and 12 gives 10 further down.
  await elegirPlazo(app, 1);
  await expect(ficha(app)).toContainText('Plazo1Cuotas pendientes0');
  await app.boton('Aceptar').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('La compra no admite ese plazo.');
  await app.aceptar('Lo sentimos');
  // The refusal must undo the preview, since the bank still has the old term.
  await expect(ficha(app)).toContainText('Plazo6Cuotas pendientes4');
  await expect(ficha(app)).not.toContainText('plazo anterior');

  await elegirPlazo(app, 12);
  await app.tocarDosVeces('Aceptar');
  await expect(app.mensaje('¡Actualización Exitosa!')).toContainText('N° 5201');
  await app.aceptar('¡Actualización Exitosa!');
  await expect(ficha(app)).toContainText('Plazo12Cuotas pendientes10');
  // One request for the refused term and one for the double tap.
  expect(simulador.en(cambio).peticiones).toHaveLength(2);

  await abrirPestana(app, 'Detalles');
  // The longest term belongs to the line, so changing one charge to 12 leaves it at 24.
  await expect(ficha(app)).toContainText('Plazo maximo:24');
  await abrirPestana(app, 'Movimientos');
  await fila(app, 'Electrodomésticos').click();
  await expect(ficha(app)).toContainText(/Plazo12.*es la del plazo anterior/);
  // Limited to the page's content, so that a "Volver" outside it is not pressed.
  await page.locator('ion-content').getByRole('button', { name: 'Volver' }).click();
  await fila(app, 'Pago por PSE').click();
  await expect(ficha(app)).toContainText('Pago por PSE');
  await expect(app.boton('Cambiar plazo')).toHaveCount(0);
  // The tab was opened twice but its movements were fetched once, so the changed term above was
  // shown without asking for the list again.
  expect(simulador.en(movimientos).peticiones).toHaveLength(1);
});

test('a payment shows its own breakdown, and never that of the one before', async ({
  app,
  page,
  simulador,
}) => {
  await abrirLinea(app);
  await abrirPestana(app, 'Pagos');
  await expect(page.locator('app-fila-movimiento')).toHaveText([/Pago por PSE/, /Pago en oficina/]);
  await fila(app, 'Pago por PSE').click();
  await expect(ficha(app)).toContainText('Cuota de manejo$9,500.00Total$410,000.00');
  await page.locator('ion-content').getByRole('button', { name: 'Volver' }).click();

  // An OK without any breakdown. The app must report it and stay on the list, and not show the
  // figures of the payment opened before.
  simulador
    .en('tarjetacredito/listarInformacionPagosTarjeta-service')
    .responder({ resultado: 'OK' });
  await fila(app, 'Pago en oficina').click();
  await app.aceptar('Lo sentimos');
  await expect(fila(app, 'Pago en oficina')).toBeVisible();
  await expect(ficha(app)).toHaveCount(0);
});

test('lines and movements that failed can be asked for again', async ({ app, simulador }) => {
  simulador.en('tarjetacredito/listarTrjDax-service').responder({ resultado: 'ERROR' });
  // The two failures are used up in this order, the 503 by the first request and the refusal by
  // the retry. The loop below expects their messages in the same order, and the second retry gets
  // the real movements.
  simulador.en(movimientos).fallar(503);
  simulador.en(movimientos).responder({ resultado: 'ERROR', mensajeError: 'Línea en cierre' });
  await app.entrar(ana, { pagina: 'gestionar-trj-Dax' });
  await expect(app.mensaje('Lo sentimos')).toContainText('No fue posible listar las tarjetas.');
  await app.aceptar('Lo sentimos');
  await app.boton('Reintentar').click();
  await fila(app, '****7719').click();
  await esperarVista(app, 'detalle');
  await abrirPestana(app, 'Movimientos');
  for (const texto of ['no tenemos servicio', 'Línea en cierre']) {
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await app.boton('Reintentar').click();
  }
  await expect(fila(app, 'Papelería')).toBeVisible();
});

test('the tabs lead to the list while no line has been chosen', async ({ app, page }) => {
  // Opened directly, without passing through the list where a line is chosen.
  await app.entrar(ana, { pagina: 'tabs-tarjeta-credito' });
  await expect(page).toHaveURL('/gestionar-trj-Dax');
});
