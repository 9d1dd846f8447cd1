/*
 * Playwright drives the wallet pages in a browser against a simulator that the tests adjust. `app`
 * signs members in and taps buttons, `billetera` opens the wallet and reads its balance and
 * windows, and `simulador` queues faults or answers by service code and keeps the requests it
 * received. Order matters: a queued answer goes to the next request for its service, so it is set
 * just before the step that should meet it. Expected figures come from the simulated holder's
 * balance, such as $850,000.00 for `valentina`.
 */
import { mateo, valentina } from '../simulador/datos/billeteras';
import { ana } from './soporte/app';
import { expect, test } from './soporte/billetera';

test('who signs in finds the balance of the wallet, asked anew at each return', async ({
  app,
  billetera,
  simulador,
}) => {
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.ingresar(valentina);
  await app.boton('ZUNA').click();
  await expect(billetera.saldo).toHaveText('$850,000.00');

  await app.boton('Transferencias').click();
  await expect(app.boton('Envía entre ZUNA')).toBeVisible();
  // The balance changes in the simulator while another page is in front, so a figure kept from the
  // first visit would still read $850,000.00 and fail the check below.
  billetera.de().saldo = 1_250_000.5;
  await app.atras();
  await expect(billetera.saldo).toHaveText('$1,250,000.50');
});

test('a member without a wallet is led to open one', async ({ app, page }) => {
  await app.entrar(ana);
  await app.boton('ZUNA').click();
  await expect(page).toHaveURL('/crear-cuenta');
});

test('a holder whom the sign-in could not look up is not led to open a wallet', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  // The two faults are used up in order, a bare 503 and then an answer with an error code. Once
  // both are spent, the second tap on ZUNA gets a normal answer and the balance appears.
  simulador.en('DAXCCL').fallar(503);
  simulador.en('DAXCCL').responder({ codigoRespuesta: 'DAXCCL_500' });
  await app.ingresar(valentina);
  await app.boton('ZUNA').click();
  await billetera.responder('Operación no autorizada');
  // A failed lookup must not be taken for having no wallet, which would lead to /crear-cuenta as
  // it does for `ana` above.
  await expect(page).toHaveURL('/home');
  await app.boton('ZUNA').click();
  await expect(billetera.saldo).toHaveText('$850,000.00');
});

test('a blocked member is shown no balance, and the back button does not get past that', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  billetera.de(mateo).cliente.estado = 'Bloqueado';
  await billetera.abrir(mateo);
  await expect(
    billetera.ventana('El depósito se encuentra pendiente de verificación'),
  ).toBeVisible();
  await app.atras();
  await expect(page).toHaveURL('/home');
  // An empty list shows that the balance was not even requested, so it was not merely hidden on
  // the screen.
  expect(simulador.en('DAXCSA').peticiones).toEqual([]);
});

test('a balance that could not be asked stays empty', async ({ billetera, page, simulador }) => {
  simulador.en('DAXCSA').fallar(503);
  await billetera.abrir();
  await expect(billetera.ventana('Operación no autorizada')).toBeVisible();
  // Even $0.00 would fail here, since a zero would read as a real balance. A refusal with
  // DAXCSA_404, tested further down, does show as $0.00.
  await expect(page.locator('app-lumira')).not.toContainText('$');
  await billetera.responder('Operación no autorizada');
  await expect(page).toHaveURL('/home');
});

test('a phone whose clock is wrong, which the partner turns away, is told to look at it', async ({
  billetera,
  simulador,
}) => {
  // The same service failing with 503 gives the general message of the test above; 403 has a text
  // of its own about date and time.
  simulador.en('DAXCSA').fallar(403);
  await billetera.abrir();
  await expect(billetera.ventana('Revisa que la fecha y la hora')).toBeVisible();
});

test('a refused balance counts as none, and nothing can be spent', async ({
  billetera,
  page,
  simulador,
}) => {
  // The refusal has to hold for all requests, because the balance is asked on more than one page
  // and a single queued answer would let the real figure through afterwards.
  simulador.en('DAXCSA').responderSiempre({ codigoRespuesta: 'DAXCSA_404' });
  await billetera.entrar('Transferencias', 'Envía entre ZUNA');
  await billetera.responder('Saldo insuficiente');
  await expect(page).toHaveURL('/lumira');
  await expect(billetera.saldo).toHaveText('$0.00');
});

test('a partner that is out of order is not told as an empty wallet', async ({
  app,
  billetera,
  simulador,
}) => {
  await billetera.entrar('Transferencias');
  await expect(app.boton('Envía entre ZUNA')).toBeVisible();
  // Queued once the transfers page is showing, so that the request made on entering the wallet
  // doesn't use it up and the one made on return does.
  simulador.en('DAXCSA').responder({ codigoRespuesta: 'DAXCSA_500' });
  await app.atras();
  await billetera.responder('No pudimos consultar tu saldo.');
  await expect(billetera.saldo).toHaveText('$850,000.00');
});

test('the limit of the app still signs out after a visit to the wallet', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // The jump of 02:02 below is 122 seconds: just past the 120 of the app and far short of the 3600
  // of the other limit, so the sign-out can be due only to the first.
  simulador.ajustar({ tiempoInactivoApp: 120, tiempoInactivoPorDefecto: 3600 });
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.ingresar(valentina);
  await app.boton('ZUNA').click();
  await expect(billetera.saldo).toHaveText('$850,000.00');
  // A loading window still open could take the back step for itself instead of the page.
  await expect(billetera.ventana('Cargando')).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL('/home');

  await page.clock.fastForward('02:02');
  await expect(page).toHaveURL('/login');
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
});

test('a wallet that nobody touches signs out by its own limit', async ({
  billetera,
  page,
  simulador,
}) => {
  simulador.ajustar({ tiempoInactivoPorDefecto: 60 });
  await billetera.entrar();
  await page.clock.fastForward('01:02');
  await expect(page).toHaveURL('/login');
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
});

test('the amount takes whole pesos only, however they are typed or pasted', async ({
  billetera,
  page,
}) => {
  await billetera.entrar('Transferencias', 'Envía entre ZUNA');
  const monto = page.getByLabel('Monto');
  // The leading zero and the signs are dropped and the digits 7, 5, 0, 0 remain, which gives
  // $7,500.
  await monto.pressSequentially('07.5,-00');
  await expect(monto).toHaveValue('$7,500');
  await expect(page.getByText('siete mil quinientos')).toBeVisible();
  await monto.clear();
  await monto.pressSequentially('7500');
  await monto.press('Backspace');
  await expect(monto).toHaveValue('$750');
  await monto.clear();
  await monto.press('.');
  await monto.press('Backspace');
  await monto.pressSequentially('393.00');
  // The zeros after the point count as cents here, so the amount is 393 and not 39,300. The exact
  // match also rules out a longer phrase such as one ending in "mil".
  await expect(page.getByText('trescientos noventa y tres', { exact: true })).toBeVisible();
  // `fill` sets the whole text at once, as pasting does. Points before groups of three digits
  // separate thousands, so this is 1,500,000.
  await monto.fill('$ 1.500.000');
  await expect(monto).toHaveValue('$1,500,000');
  await monto.clear();
  await monto.fill('1500.50');
  // Fifty cents are not whole pesos, so no amount is taken from the text. The pattern accepts an
  // empty field or a zero, but no other digit.
  await expect(monto).not.toHaveValue(/[1-9]/);
});

test('the wallet and the store are announced while they are closed', async ({
  app,
  page,
  simulador,
}) => {
  simulador.ajustar({ metodoImagenTitulo: false, menuGeneral: { miTienda: true } });
  // Without `sorelActivo` set to 'P' the same member is led to /crear-cuenta, as tested above.
  await app.entrar(ana, { sorelActivo: 'P' });
  await app.boton('ZUNA').click();
  await expect(page.getByRole('heading', { name: '¡Próximamente!' })).toBeVisible();
  await expect(page.locator('app-header-lumira')).toBeVisible();
  await app.boton('Volver').click();

  await app.boton('Mi Tienda').click();
  await expect(page.getByText('MARKETPLACE')).toBeVisible();
  await app.boton('Volver').click();
  await expect(page).toHaveURL('/home');

  await app.entrar(ana, { pagina: 'marketplace' });
  await expect(page.getByRole('heading', { name: '¡ Próximamente !' })).toBeVisible();
});
