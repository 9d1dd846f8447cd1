/*
 * Browser tests that take a cash withdrawal from the choice of a network through amount, one-time
 * code, fee window and countdown, and on to cancelling, expiry, lost answers and a second user of
 * the phone. The helpers build on one another: pedir stops at the fee window, retirar goes on
 * until the countdown shows, and volverAEntrar leaves the code's page and returns to it. Tests
 * hold, refuse or lose the simulated partner's answers and compare the screen with the live
 * records from billetera.de(), which they also write to. An answer has to be prepared before the
 * tap that asks for it.
 */
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import { mateo, valentina } from '../simulador/datos/billeteras';
import type { App } from './soporte/app';
import { expect, test, type EnLaBilletera } from './soporte/billetera';
import { irA } from './soporte/direccion';

/**
 * These two taps lead from /retiros to the amount keys. From the wallet's home 'Retiro' has to
 * come first, so callers add it or leave it out depending on where they stand.
 */
const alMonto = ['Puntos Vía Baloto', 'Continuar con el retiro'];

/** Takes $50,000 as far as the window that asks to confirm. */
async function pedir(app: App, billetera: EnLaBilletera): Promise<void> {
  await billetera.entrar('Retiro', ...alMonto, '$50,000', 'ACEPTAR');
  await billetera.darCodigo();
  // The code is given before the fees are confirmed, so at this point nothing has been ordered
  // yet. Waiting for the button lets a caller answer the window either way.
  await expect(app.boton('CONFIRMAR')).toBeVisible();
}

async function retirar(app: App, billetera: EnLaBilletera): Promise<void> {
  await pedir(app, billetera);
  await app.boton('CONFIRMAR').click();
  // The code lives fifteen minutes, and the first reading may be 00:15:00 or already 00:14:59,
  // hence both digits. Seeing the timer also means that the withdrawal is on the simulated bank's
  // books, so callers may read retiros[0] straight away.
  await expect(app.page.getByRole('timer')).toHaveText(/^00:1[45]:/);
}

/** Has Mateo use his wallet on this phone, too. */
function compartirTelefono(billetera: EnLaBilletera): void {
  // The record is changed in place, so this has to run before billetera.volver(mateo), which the
  // tests use only after it.
  const deMateo = billetera.de(mateo);
  deMateo.huella = equipoDelNavegador.uuid;
  deMateo.ahorro.estado = 'Activo';
}

async function volverAEntrar(app: App): Promise<void> {
  // Works only from the page that shows the code, where 'VOLVER AL MENU' leads to /retiros. The
  // taps run one after the other because each button appears on the page that the previous tap
  // opens.
  for (const boton of ['VOLVER AL MENU', ...alMonto]) await app.boton(boton).click();
}

test('the code is for the amount of the keys, and comes back at a later visit', async ({
  app,
  billetera,
  page,
}) => {
  await billetera.entrar('Retiro', ...alMonto, '$10,000', 'OTRO', '0');
  // A lone zero after 'OTRO' is no amount, and the $10,000 picked before it no longer counts, so
  // the button has to be disabled.
  await expect(app.boton('ACEPTAR')).toBeDisabled();
  // The leading zero drops out and 'Borrar' removes one digit: 0, 7, 75, 759, back to 75, then
  // three zeros give 75000, shown as $75,000.
  for (const tecla of ['7', '5', '9', 'Borrar', '0', '0', '0']) await app.boton(tecla).click();
  await expect(page.getByLabel('Monto', { exact: true })).toHaveValue('$75,000');
  await app.boton('ACEPTAR').click();
  await billetera.darCodigo();
  await expect(billetera.ventana('Tarifa').getByRole('definition')).toHaveText([
    '$75,000',
    '$2,000',
    '$380',
    '$300',
  ]);
  await billetera.responder('Tarifa', 'CONFIRMAR');

  // After confirming, the costs are added up: 2,000 + 380 + 300 = 2,680, followed by the last two
  // parts on their own.
  const montos = ['$75,000.00', '$2,680.00', '$380.00', '$300.00'];
  await expect(page.getByRole('definition')).toHaveText(montos);
  // The record is read after the page has shown its figures, because before that the withdrawal
  // may not exist and retiro would be undefined.
  const [retiro] = billetera.de().retiros;
  await expect(page.getByText(retiro!.otp)).toBeVisible();

  await volverAEntrar(app);
  await expect(page.getByRole('definition')).toHaveText(montos);
  await expect(page.getByText(retiro!.otp)).toBeVisible();
  // Four minutes off a countdown that began at fifteen leave ten and some seconds. A visit that
  // started the countdown anew would show fourteen or fifteen here.
  await page.clock.fastForward('04:00');
  await expect(page.getByRole('timer')).toHaveText(/^00:10:/);
});

test('a code whose time is up is forgotten', async ({ app, billetera, page, simulador }) => {
  // This answer replaces the bank's own for one order and lets the code expire after 120 seconds,
  // so the timer starts at 00:02 or 00:01 and a jump of 02:01 goes just past its end.
  simulador.en('DAXRDI').responder({
    data: JSON.stringify({
      codigoResultado: 'RDI_200',
      otp: '424242',
      idOperacion: '1',
      fechaExpiracion: new Date(Date.now() + 120_000).toISOString(),
    }),
  });
  await pedir(app, billetera);
  await app.boton('CONFIRMAR').click();
  await expect(page.getByRole('timer')).toHaveText(/^00:0[12]:/);
  await page.clock.fastForward('02:01');
  await expect(page).toHaveURL('/retiros');
  for (const boton of alMonto) await app.boton(boton).click();
  await expect(app.boton('OTRO')).toBeVisible();
  // The partner is not even asked about a pending withdrawal, which shows that the phone itself
  // has dropped the expired code.
  expect(simulador.en('DAXCMV').peticiones).toEqual([]);
});

test('a phone whose clock is ahead still shows the code', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // The bank runs an hour behind the phone, so a code valid for fifteen minutes there seems to
  // have expired some 45 minutes ago here. The timer then stands at zero, but the code must stay
  // readable and not be dropped as in the test above.
  simulador.banco.ponerReloj(new Date(Date.now() - 3_600_000));
  await pedir(app, billetera);
  await app.boton('CONFIRMAR').click();
  await expect(page.getByRole('timer')).toHaveText('00:00:00');
  await page.clock.fastForward('00:10');
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

// as const keeps the states as literal types instead of plain strings, for the assignment to the
// record's estado below.
for (const [estado, texto] of [
  ['procesado', 'El retiro se ha realizado con éxito.'],
  ['vencido', 'Este retiro ya vencio'],
] as const) {
  test(`a withdrawal that is "${estado}" says so, and gives way to a new one`, async ({
    app,
    billetera,
    page,
  }) => {
    await retirar(app, billetera);
    // The state changes on the bank's side while the phone still holds the code, so the app can
    // learn of it only by asking on the next visit.
    billetera.de().retiros[0]!.estado = estado;
    await volverAEntrar(app);
    await expect(billetera.ventana(texto)).toBeVisible();
    await page.clock.fastForward(3000);
    await expect(app.boton('OTRO')).toBeVisible();
    await expect(billetera.ventana(texto)).toHaveCount(0);
  });
}

test('a cancelled withdrawal gives the money back', async ({ app, billetera, page }) => {
  await retirar(app, billetera);
  // The withdrawal costs 2,000 + 380 + 200 on top of the amount: 850,000 - 52,580 = 797,420.
  // Cancelling must bring back the fees too, hence the full 850,000 at the end.
  expect(billetera.de().saldo).toBe(797_420);
  await app.boton('CANCELAR RETIRO').click();
  await expect(page).toHaveURL('/lumira');
  await billetera.responder('Se ha cancelado el retiro exitosamente.');
  await expect(page).toHaveURL('/retiros');
  await app.boton('Volver al Menu').click();
  await expect(billetera.saldo).toHaveText('$850,000.00');
});

test('a cancellation that may not have arrived leaves the code within reach', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  // A 504 leaves open whether the cancellation got through. The app must therefore neither claim
  // success nor forget the code, and the balance still lacks the withdrawn money.
  simulador.en('DAXCTT').fallar(504);
  await app.boton('CANCELAR RETIRO').click();
  await billetera.responder('No pudimos confirmar si tu retiro se canceló');
  await expect(billetera.saldo).toHaveText('$797,420.00');
  for (const boton of ['Retiro', ...alMonto]) await app.boton(boton).click();
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a refused cancellation leaves the code within reach', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  // The refusal sits inside data, a JSON string, while the envelope around it reports success with
  // DAXCTT_200. Reading the outer code alone would take this for a cancelled withdrawal.
  const data = JSON.stringify({ codigoResultado: 'CRD_500', mensaje: 'Ahora no' });
  simulador.en('DAXCTT').responder({ codigoRespuesta: 'DAXCTT_200', data });
  await app.boton('CANCELAR RETIRO').click();
  await billetera.responder('Ahora no');
  await expect(billetera.saldo).toHaveText('$797,420.00');
  for (const boton of ['Retiro', ...alMonto]) await app.boton(boton).click();
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a refused cancellation stops the countdown, which would lead away from another page', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // The jump of 15:05 further down would otherwise end the session, as 05:02 does in a later test,
  // and the page would change for that reason instead of the countdown.
  simulador.ajustar({ tiempoInactivoApp: 3600, tiempoInactivoPorDefecto: 3600 });
  await retirar(app, billetera);
  // From here on the wallet's home opens over the card, and not beneath it.
  await volverAEntrar(app);
  await expect(page.getByRole('timer')).toHaveText(/^00:1[45]:/);
  const data = JSON.stringify({ codigoResultado: 'CRD_201', mensaje: 'Ahora no' });
  simulador.en('DAXCTT').responder({ codigoRespuesta: 'DAXCTT_200', data });
  await app.boton('CANCELAR RETIRO').click();
  await billetera.responder('Ahora no');
  await expect(billetera.saldo).toHaveText('$797,420.00');
  // This goes past the end of the fifteen minutes. A countdown still running under the wallet's
  // home would now lead to /retiros, and the tap on 'Transferencias' would not stay where it
  // leads.
  await page.clock.fastForward('15:05');
  await app.boton('Transferencias').click();
  await expect(page).toHaveURL('/transferencias');
});

test('a pending withdrawal is shown also to who has closed the loading window', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  // Holding the answer keeps the loading window up long enough to close it with the back button
  // while the question is still open.
  const consulta = simulador.en('DAXCMV').retener();
  await volverAEntrar(app);
  await expect(billetera.ventana('un retiro en proceso')).toBeVisible();
  await app.atras();
  await app.boton('$20,000').click();
  await expect(page.getByLabel('Monto', { exact: true })).toHaveValue('$20,000');
  // An amount is chosen, yet the button stays disabled while the partner has not said whether a
  // withdrawal is pending. Otherwise a second one could be started in that gap.
  await expect(app.boton('ACEPTAR')).toBeDisabled();
  consulta.soltar();
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a partner that is out of order does not open the way to a second withdrawal', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  // Just one query fails. The app leaves for /home but keeps its note of the withdrawal, so the
  // next visit asks again, gets the real answer and shows the code.
  simulador.en('DAXCMV').responder({ codigoRespuesta: 'DAXCMV_500' });
  await volverAEntrar(app);
  await billetera.responder('Operación no autorizada');
  await expect(page).toHaveURL('/home');
  for (const boton of ['ZUNA', 'Retiro', ...alMonto]) await app.boton(boton).click();
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a cancellation that is refused late covers no countdown of a later visit', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  const cancelacion = simulador.en('DAXCTT').retener();
  await app.boton('CANCELAR RETIRO').click();
  await expect(billetera.ventana('Cancelación de retiro en proceso.')).toBeVisible();
  await app.atras();
  await volverAEntrar(app);
  // The new visit has to get its answer while the withdrawal is still pending. If the state below
  // changed first, this visit would be told 'procesado' and show no countdown.
  await expect.poll(() => simulador.en('DAXCMV').peticiones).toHaveLength(1);
  await expect(page.getByRole('timer')).toHaveText(/^00:1[45]:/);
  // Set before the release, so that the held cancellation finds the withdrawal already paid out
  // and is refused.
  billetera.de().retiros[0]!.estado = 'procesado';
  cancelacion.soltar();
  await billetera.responder('El retiro ya no se puede cancelar.');
  await expect(page).toHaveURL(/continuar-retiro/);
});

test('the keys stay in place while the amount grows', async ({ app, billetera, page }) => {
  await billetera.entrar('Retiro', ...alMonto, 'OTRO', '7');
  const altura = async () => (await app.boton('7').boundingBox())!.y;
  const antes = await altura();
  // Five more sevens after the first make 777,777, whose wording in letters is the longest thing
  // that could push the keys down. Precision 0 allows a shift of less than half a pixel.
  for (const tecla of '77777') await app.boton(tecla).click();
  await expect(page.getByText('setecientos setenta y siete mil')).toBeVisible();
  expect(await altura()).toBeCloseTo(antes, 0);
});

test('the back button does not part a withdrawal from its code', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  const orden = simulador.en('DAXRDI').retener();
  await pedir(app, billetera);
  await app.boton('CONFIRMAR').click();
  // Going back counts here only once the order is on its way, because from then on the money may
  // be gone. Two presses and half a second of page time must not close the window that waits for
  // the code.
  await orden.llegada;
  await app.atras();
  await app.atras();
  await page.clock.runFor(500);
  await expect(billetera.ventana('se esta generando el retiro')).toBeVisible();
  orden.soltar();
  await expect(page.getByRole('timer')).toHaveText(/^00:1[45]:/);
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a withdrawal that the end of the session cuts off is told to its member, and to nobody else', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  compartirTelefono(billetera);
  const orden = simulador.en('DAXRDI').retener();
  await pedir(app, billetera);
  await app.boton('CONFIRMAR').click();
  await orden.llegada;
  await expect(billetera.ventana('se esta generando el retiro')).toBeVisible();
  await page.clock.fastForward('05:02');
  await expect(page).toHaveURL('/login');
  // The order is let go after the session has ended, so the bank books the withdrawal while no one
  // is there to receive its code.
  orden.soltar();

  await billetera.volver(mateo);
  // Waiting for the balance first matters: a count of zero windows would also hold on a page that
  // has not loaded yet.
  await expect(billetera.saldo).toContainText('$');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await irA(page, '/login');
  await billetera.volver();
  await billetera.responder(/Retiro de \$50,000.*No pudimos confirmar.*601 555 0100/);
  // Leaving the home and returning shows that the notice is given once. The balance of 797,420
  // confirms that the cut-off withdrawal did go through.
  await app.boton('Retiro').click();
  await app.boton('Volver al Menu').click();
  await expect(billetera.saldo).toHaveText('$797,420.00');
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('a pending withdrawal waits for its holder while somebody else is signed in', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  compartirTelefono(billetera);
  await retirar(app, billetera);
  await irA(page, '/login');
  await billetera.volver(mateo);
  for (const boton of ['Retiro', ...alMonto]) await app.boton(boton).click();
  await expect(app.boton('OTRO')).toBeVisible();
  // For Mateo the app asks nothing, so he neither sees the other member's code nor is kept from
  // withdrawing himself. The note survives his session and works again for its holder.
  expect(simulador.en('DAXCMV').peticiones).toEqual([]);

  await irA(page, '/login');
  await billetera.volver();
  for (const boton of ['Retiro', ...alMonto]) await app.boton(boton).click();
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('a withdrawal that is not confirmed, or is refused, leads back to the networks', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await pedir(app, billetera);
  await billetera.responder('Tarifa', 'CANCELAR');
  await expect(page).toHaveURL('/retiros');
  expect(simulador.en('DAXRDI').peticiones).toEqual([]);

  for (const boton of [...alMonto, '$20,000', 'ACEPTAR']) await app.boton(boton).click();
  // The wrong code is not noticed when it is typed but when the order is sent, so the fee window
  // still has to be confirmed before the refusal appears.
  await billetera.darCodigo('erróne');
  await billetera.responder('Tarifa', 'CONFIRMAR');
  await expect(billetera.ventana('El código no es válido.')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page).toHaveURL('/retiros');
});

test('a point picked on the map chooses its network', async ({ app, page }) => {
  // The parameter is a JSON string, so its quotes are part of the value and come back as %22 in
  // the next address.
  const parametros = { tipoLocalizacion: '"tivra"' };
  await app.entrar(valentina, { pagina: 'retiros', parametros });
  await expect(page.getByText('RETIROS TIVRA')).toBeVisible();
  await app.boton('Continuar con el retiro').click();
  await expect(page).toHaveURL('/continuar-retiro?puntoElegido=%22Tivra%22');
});

test('the map shows the points of the network, and the code is still there after it', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  await app.boton('Ver puntos').click();
  await expect(page).toHaveURL('/localizacion-puntos?sitiosInteres=%22Baloto%22');
  await billetera.responder('Error en el GPS');
  // One query means the withdrawal page has been entered again, so the code below is the one
  // fetched after the map and not what was on screen before it.
  await expect.poll(() => simulador.en('DAXCMV').peticiones).toHaveLength(1);
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
});

test('who steps back themselves from a map that has failed goes back once', async ({
  app,
  billetera,
  page,
}) => {
  await retirar(app, billetera);
  await app.boton('Ver puntos').click();
  const continuar = billetera.ventana('Error en el GPS').getByRole('button', { name: 'CONTINUAR' });
  // Both clicks happen in one go inside the page, before the window can finish closing. Separate
  // Playwright clicks would leave time between them and wait for the window to stop covering the
  // page.
  await continuar.evaluate((boton: HTMLElement) => {
    boton.click();
    // The window lets taps through to the page while it fades.
    document.querySelector<HTMLElement>('app-localizacion-puntos [aria-label=Volver]')!.click();
  });
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
  // A second step back might come with a delay, so a second of page time passes before the address
  // is checked.
  await page.clock.runFor(1000);
  await expect(page).toHaveURL(/continuar-retiro/);
});

test('a look at the map without a network leaves the code on screen', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await retirar(app, billetera);
  // With both answers lost, the map fails and the query on the way back fails too. The app must
  // then show the code it already has, without a further error window.
  simulador.en('DAXCPB').perder();
  simulador.en('DAXCMV').perder();
  await app.boton('Ver puntos').click();
  await billetera.responder('Operación no autorizada');
  await expect.poll(() => simulador.en('DAXCMV').peticiones).toHaveLength(1);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText(billetera.de().retiros[0]!.otp)).toBeVisible();
  await app.boton('VOLVER AL MENU').click();
  await expect(page).toHaveURL('/retiros');
});
