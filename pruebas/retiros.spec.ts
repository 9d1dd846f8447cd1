/*
 * Drives withdrawals from the quote to the code that the member takes along, including who may see
 * that code and for how long. cotizar signs in straight onto the page and passes on to
 * cotizarAqui, which fills the form already open and so also serves for a second withdrawal in the
 * same session. Time is the page's own clock, moved forward by the tests, so session ends and
 * countdowns follow from the sum of the jumps. Confirmation goes by a sent code, except in the
 * last group, which switches the simulator to the password.
 */
import { valentina } from '../simulador/datos/billeteras';
import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const pedido = 'cli-sedpe/op-sedpe-pservice';

async function cotizar(app: App, monto: string): Promise<void> {
  await app.entrar(ana, { pagina: 'retirocliente' });
  await cotizarAqui(app, monto);
}

/** Fills the form and has it quoted. */
async function cotizarAqui(app: App, monto: string): Promise<void> {
  const { page } = app;
  await app.elegir('Canal retiro', 'Otros Medios de retiro');
  await app.elegir('Cuenta Origen', /TIVRA AGIL/);
  await page.getByLabel('Dinero a retirar').fill(monto);
  await app.boton('CONFIRMAR').click();
  // The form and the quote both have a button called CONFIRMAR. EDITAR shows that the quote is
  // there, so the caller's next tap orders the withdrawal instead of asking for the quote again.
  await expect(app.boton('EDITAR')).toBeVisible();
}

/** Lets the session end, and opens the page as whoever signs in next. A reload would lose the codes. */
async function volver(app: App, simulador: Simulador, username: string): Promise<void> {
  const { page } = app;
  // Five minutes and two seconds end the session, and use up as much of a waiting code's life.
  await page.clock.fastForward('05:02');
  await expect(page).toHaveURL('/login');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.enviarIngreso(username);
  await expect(page).toHaveURL('/home');
  await irA(page, '/retirocliente');
}

test('the code is for the amount on the screen, and is shown until it expires', async ({
  app,
  page,
  simulador,
}) => {
  // The comma is the decimal sign in the field, while the page shows $100,000.50. With $2,500.00
  // and $475.00 added, the total checked below is $102,975.50.
  await cotizar(app, '100000,50');
  await expect(page.getByRole('definition')).toContainText([
    'Otros Medios de retiro',
    '$100,000.50',
    '$2,500.00',
    '$475.00',
  ]);
  await app.boton('CONFIRMAR').click();
  await app.confirmarConCodigo();
  await expect(page.getByRole('heading', { name: 'Tu código de retiro:' })).toBeVisible();
  const [retiro] = simulador.banco.retiros;
  expect(retiro).toMatchObject({ monto: 100_000.5, numeroProducto: '40100458213' });
  await expect(page.getByText(retiro!.codigoOtp)).toBeVisible();
  await expect(page.getByText('$102,975.50')).toBeVisible();

  const reloj = page.getByRole('timer');
  // A code lasts 15 minutes. A few seconds in, the timer shows 14m 5x s, and four minutes later
  // 10m and some seconds.
  await expect(reloj).toHaveText(/14m 5\ds/);
  await page.clock.fastForward('04:00');
  await expect(reloj).toHaveText(/10m \d+s/);
});

for (const [caso, estado, cuerpo, texto] of [
  ['the session has ended since', 406, 'Sesión cerrada', 'Sesión cerrada'],
  ['nobody knows for how long it is good', 500, '', 'Anótalo antes de salir'],
] as const) {
  test(`the code stays on screen when ${caso}`, async ({ app, page, simulador }) => {
    // Only the request for the code's lifetime fails; the withdrawal itself has succeeded, so its
    // code must not be lost with the error.
    simulador.en('congen/csv-service').fallar(estado, cuerpo);
    await cotizar(app, '50000');
    await app.boton('CONFIRMAR').click();
    await app.confirmarConCodigo();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    // Lets timers of the next second run, so that a page that left late would be noticed.
    await page.clock.runFor(1000);
    await expect(page.getByText(simulador.banco.retiros[0]!.codigoOtp)).toBeVisible();

    await page.clock.fastForward('04:00');
    await irA(page, '/home');
    await expect(page.getByRole('timer')).toHaveCount(0);
    await irA(page, '/retirocliente');
    // The countdown goes on from when the code was given: 15 minutes less 4 and some seconds, not
    // a fresh start on returning.
    await expect(page.getByRole('timer')).toHaveText(/10m \d+s/);
  });
}

test('a code waits for its member until it expires, and nobody else sees it', async ({
  app,
  page,
  simulador,
}) => {
  await cotizar(app, '50000');
  await app.boton('CONFIRMAR').click();
  await app.confirmarConCodigo();
  const codigo = page.getByText('Tu código de retiro:');
  await expect(codigo).toBeVisible();
  // Each volver takes 5:02 off the code's 15 minutes. Valentina comes after 5:02 and sees nothing,
  // Ana after 10:04 with about 4:56 left, and Ana again after 15:06, when the code has expired.
  await volver(app, simulador, valentina);
  await expect(app.boton('CANCELAR')).toBeVisible();
  await expect(codigo).toHaveCount(0);
  await volver(app, simulador, ana);
  await expect(page.getByText(simulador.banco.retiros[0]!.codigoOtp)).toBeVisible();
  await expect(page.getByRole('timer')).toHaveText(/4m \d+s/);
  await volver(app, simulador, ana);
  await expect(app.boton('CANCELAR')).toBeVisible();
  await expect(codigo).toHaveCount(0);
});

test.describe('with the password', () => {
  test.beforeEach(({ simulador }) => simulador.ajustar({ metodoValClave: 'clave' }));

  test('one code is given however often the member taps, who can’t leave before it is shown', async ({
    app,
    page,
    simulador,
  }) => {
    await cotizar(app, '50000');
    // Held before the taps, so that the back button can be tried while the order is surely under
    // way.
    const retenida = simulador.en(pedido).retener();
    await app.boton('CONFIRMAR').dblclick();
    await app.confirmarConClave();
    await retenida.llegada;
    await app.atrasEnVano();
    retenida.soltar();
    await expect(page.getByRole('heading', { name: 'Tu código de retiro:' })).toBeVisible();
    expect(simulador.banco.retiros).toHaveLength(1);
    await expect(page.getByText(simulador.banco.retiros[0]!.codigoOtp)).toBeVisible();
  });

  test('a code that comes after the end of the session waits, and another one joins it', async ({
    app,
    page,
    simulador,
  }) => {
    await cotizar(app, '50000');
    const retenida = simulador.en(pedido).retener();
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    await retenida.llegada;
    await page.clock.fastForward('05:02');
    await expect(page).toHaveURL('/login');
    // The wait is set up before the release, or a quick answer could slip past it. finished() then
    // makes sure the whole answer has arrived while nobody is signed in.
    const respuesta = page.waitForResponse(/op-sedpe-pservice/);
    retenida.soltar();
    await (await respuesta).finished();
    await volver(app, simulador, ana);
    await expect(page.getByText(simulador.banco.retiros[0]!.codigoOtp)).toBeVisible();

    await app.boton('PEDIR OTRO CÓDIGO').click();
    await cotizarAqui(app, '20000');
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    // The late code and the new one must stand on the page together.
    for (const { codigoOtp } of simulador.banco.retiros)
      await expect(page.getByText(codigoOtp)).toBeVisible();
    expect(simulador.banco.retiros).toHaveLength(2);
  });

  test('a lost answer is told as an unknown result', async ({ app, page, simulador }) => {
    await cotizar(app, '50000');
    simulador.en(pedido).perder();
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    await expect(app.mensaje('Lo sentimos')).toContainText('revisa tus mensajes de texto');
    // The bank has carried out the withdrawal although its answer was lost, which is why the app
    // may not call it a failure.
    expect(simulador.banco.retiros).toHaveLength(1);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/home/);
  });

  test('no code is asked for when the last quote is refused, or the member has cancelled', async ({
    app,
    page,
    simulador,
  }) => {
    await cotizar(app, '50000');
    // Prepared after cotizar, so the first quote passes and the refusal meets the one that is
    // repeated once the password is given.
    simulador.en('1006').responder({ resultado: 'ERROR', mensajeError: 'Superas el tope diario' });
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    await expect(app.mensaje('Lo sentimos')).toContainText('Superas el tope diario');
    await app.aceptar('Lo sentimos');

    const retenida = simulador.en('1006').retener();
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    await retenida.llegada;
    // A tap that came just before the loading window, which hides the page from screen readers.
    const cancelar = page.getByRole('button', { name: 'CANCELAR', includeHidden: true });
    // The loading window covers the button, and an ordinary click would wait for it to go.
    // Dispatching the event reaches the button directly.
    await cancelar.dispatchEvent('click');
    await expect(page).toHaveURL(/home/);
    const tardia = page.waitForResponse(/centralizador/);
    retenida.soltar();
    await (await tardia).finished();
    await expect(page.locator('ion-modal')).toHaveCount(0);
    // Counts both rounds: neither the refused quote nor the one answered after cancelling may lead
    // to an order.
    expect(simulador.en(pedido).peticiones).toHaveLength(0);
  });

  test('a refusal says why', async ({ app }) => {
    // The quote itself goes through; the lack of funds comes up only after the password.
    await cotizar(app, '90000000');
    await app.boton('CONFIRMAR').click();
    await app.confirmarConClave();
    await expect(app.mensaje('Lo sentimos')).toContainText('Tivra Línea 601 555 0101.');
    await expect(app.mensaje('Lo sentimos')).toContainText('La cuenta no tiene saldo suficiente.');
  });
});
