/*
 * Drives the money-order pages in a browser against a simulated bank, from the amount and its
 * quote through the sender's check and the choice of beneficiary to the receipt. The helpers are
 * stacked: hastaConfirmar runs presentar, which runs empezar, which signs the agent in and gives
 * the amount. Tests set up the simulator's answers by operation code before the step that asks for
 * them, then compare the screen with what the bank recorded. The agent is named in the simulator
 * before each test.
 */
import { abrirBuzon } from '../simulador/areas/sms';
import { libroCorresponsal } from '../simulador/datos/corresponsal';
import { tiposIdentificacion } from '../simulador/datos/listas';
import { cancelado, julian, listado, rosa, type Persona } from '../simulador/datos/personas';
import { agente, nombrarAgente } from './soporte/agente';
import { ana, tienda, type App } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

/**
 * Matches any address that contains this name, whatever stands before or after it.
 */
const alPunto = /ProductolumiraPage/;

/**
 * Doesn't wait for the answer, so a caller can go on to expect a fee, a refusal or a missing
 * quote.
 */
async function darMonto(app: App, monto: string): Promise<void> {
  await app.page.getByLabel('Valor a girar').fill(monto);
  await app.boton('CONTINUAR').click();
}

/**
 * Other figures depend on the default amount: 150,000 is quoted with a fee of 4,700 and IVA of
 * 893.
 */
async function empezar(app: App, monto = '150000'): Promise<void> {
  await app.entrar(tienda, { pagina: 'ordengiro' });
  // This is the agent's balance, and it must be on screen before the order starts. The test of the
  // limit uses the same figure.
  await expect(app.page.getByText('$3,200,000.00')).toBeVisible();
  await app.boton('CONTINUAR').click();
  await darMonto(app, monto);
}

/**
 * Takes the day as year-month-day. Both steps have a button named Continuar, so the wait for the
 * repeated date between them keeps the second press from landing on the first step.
 */
async function darExpedicion(app: App, dia: string): Promise<void> {
  await app.page.getByLabel('Fecha expedición:').fill(dia);
  await app.boton('Continuar').click();
  await expect(app.page.getByText('Fecha de expedición:')).toBeVisible();
  await app.boton('Continuar').click();
}

/** From the start to the sender's check. */
async function presentar(app: App, { documento, expedicion }: Persona): Promise<void> {
  await empezar(app);
  // The fee shows that the quote has arrived. The button that follows has the same name as the one
  // that sent the amount, so without this wait the press could hit the earlier one.
  await expect(app.page.getByText('$4,700.00')).toBeVisible();
  await app.boton('CONTINUAR').click();
  await app.elegir('Tipo de documento', 'Cédula de ciudadanía');
  await app.page.getByLabel('Número de documento').fill(documento);
  // Ends without expecting a result, because what the check says differs from test to test.
  await darExpedicion(app, expedicion);
}

/**
 * Leaves the outcome to the caller, which may expect a refusal or hold the check back.
 */
async function darBeneficiario(app: App, documento: string): Promise<void> {
  await app.page.getByLabel('Número documento de quien cobra').fill(documento);
  await app.boton('Continuar Giro').click();
}

/** Rosa sends money to Julián once more. */
async function hastaConfirmar(app: App): Promise<void> {
  await presentar(app, rosa);
  // This button comes from the sender's history, operation 1007, so the step works only for a
  // sender with an earlier order to Julián.
  await app.boton('71234567 - JULIÁN OSPINA').click();
  await app.boton('Continuar Giro').click();
  // Stops short of confirming, so that a test can still hold, lose or fail operations 1008 and
  // 1009.
  await expect(app.boton('Confirmar Envío Giro')).toBeEnabled();
}

test.beforeEach(({ simulador }) => nombrarAgente(simulador));

// A client has a valid session but isn't an agent. Going straight to the address of each page must
// end at the sign-in page.
for (const pagina of ['ordengiro', 'consignacioncorresponsal', 'retirar-giro']) {
  test(`${pagina} does not open for a client`, async ({ app, page }) => {
    await app.entrar(ana);
    await irA(page, `/${pagina}`);
    await expect(page).toHaveURL('/login');
  });
}

test('the demo’s agent signs in, and opens each operation from the menu', async ({ app, page }) => {
  await app.ingresar(agente);
  await expect(page).toHaveURL(alPunto);
  await expect(page.getByText('$3,200,000.00')).toBeVisible();
  // The side menu comes late.
  await page.clock.fastForward(1000);
  // Each round opens the menu from the page where the previous entry led, so the menu has to work
  // on those pages as well as on the first one.
  for (const [entrada, texto] of [
    ['Enviar Giro', 'Datos Tivra punto'],
    ['Cargar Cuenta', 'Datos del Tivra a cargar'],
    ['Cobro Giro', 'retirar-giro'],
  ] as const) {
    await app.boton('Menú').click();
    await app.boton(entrada).click();
    await expect(page.getByText(texto)).toBeVisible();
  }
});

test('a money order is placed once, as it was confirmed, and the sender gets its code', async ({
  app,
  page,
  simulador,
}) => {
  await hastaConfirmar(app);
  // A list given to toHaveText demands exactly these eight entries in this order. The last is the
  // sum of the three before it: 150,000 + 4,700 + 893 = 155,593.
  await expect(page.getByRole('definition')).toHaveText([
    'ROSA ELENA DÍAZ MORA',
    '3157778899',
    'JULIÁN OSPINA VÉLEZ',
    '71.234.567',
    '$150,000.00',
    '$4,700.00',
    '$893.00',
    '$155,593.00',
  ]);
  // The second press must not place a second order. The comparison with a list of one below fails
  // if the bank recorded two.
  await app.tocarDosVeces('Confirmar Envío Giro');
  // Day, month and year, then eight characters of digits and colons, as in 05/03/2026 14:07:09.
  await expect(page.getByText(/^\d\d\/\d\d\/\d{4} [\d:]{8}$/)).toBeVisible();

  const { giros } = simulador.banco.libro(libroCorresponsal);
  expect(giros).toMatchObject([
    { ordenante: rosa.documento, beneficiario: julian.documento, monto: 150_000 },
  ]);
  await expect(page.getByText(giros[0]!.codigoOtp)).toBeVisible();
  const buzon = simulador.banco.libro(abrirBuzon);
  // The notice may reach the mailbox after the receipt is on screen, so the same array is read
  // again until it is there.
  await expect.poll(() => buzon).toMatchObject([{ destino: '3157778899', asunto: 'VELORA punto' }]);
  // The time varies from run to run and is replaced by H. The code is taken from the bank's own
  // record, so screen, record and notice must all agree on it.
  expect(buzon[0]!.mensaje.replace(/\d\d:\d\d:\d\d/, 'H')).toBe(
    `Envio Giro Valor Total $150.000, Comision $4.700, IVA $893, codigo cobro ${giros[0]!.codigoOtp} (vigencia 30 dias), Hora H, tienda la esquina`,
  );
  await app.boton('Aceptar').click();
  await expect(page).toHaveURL(alPunto);
});

test('the amount may reach the agent’s limit, and needs a quote', async ({
  app,
  page,
  simulador,
}) => {
  // One hundredth more than the balance of 3,200,000, with a comma as the decimal sign. This is
  // the smallest excess that must be refused.
  await empezar(app, '3200000,01');
  await expect(page.getByText('No cuentas con saldo suficiente')).toBeVisible();
  await app.aceptar('Danos un momento por favor');

  // A prepared answer serves one request only. The next quote is refused, and the one after it
  // gets the simulator's usual answer.
  simulador.en('1003').responder({ mensajeError: 'Sin tarifa' });
  await darMonto(app, '3200000');
  await expect(page.getByText('Sin tarifa, por favor intenta nuevamente.')).toBeVisible();
  await app.aceptar('No se puede continuar con el giro');
  // The amount is still in the form, so pressing again is enough. That 3,200,000 now gets its
  // quote shows that the limit itself is allowed.
  await app.boton('CONTINUAR').click();
  await expect(page.getByRole('heading', { name: 'Cobros adicionales del Giro' })).toBeVisible();
});

test('the third wrong day of issue ends the order', async ({ app, page }) => {
  // Keeps Rosa's document and changes only the day, so the first of the three attempts is already
  // spent when the loop starts.
  await presentar(app, { ...rosa, expedicion: '2005-03-15' });
  // Each round reads the message for the attempt before it and then gives another wrong day. After
  // two rounds the third attempt has been made, and its message is the one that ends the order.
  for (const intento of [1, 2]) {
    await expect(app.mensaje('Lo sentimos')).toContainText(`Intento ${intento} de 3`);
    await app.aceptar('Lo sentimos');
    await darExpedicion(app, '2005-03-13');
  }
  await expect(app.mensaje('Lo sentimos')).toContainText('Ha superado el número de intentos');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(alPunto);
});

test('a sender whose document is not in force ends the order', async ({ app, page }) => {
  await presentar(app, cancelado);
  await expect(app.mensaje('Lo sentimos')).toContainText('Documento de Identidad no habilitado');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(alPunto);
});

test('a screening that says nothing clears nobody', async ({ app, simulador }) => {
  // An empty result is neither a hit nor a clearance, and has to be treated as a failed check.
  simulador.en('amlrisk/consultar-listas-pservice/').responder({ results: [] });
  await presentar(app, rosa);
  await expect(app.mensaje('Lo sentimos')).toContainText('Hubo un error consultando');
  // The history is requested only once the screening has passed, so no request for it may have
  // been sent.
  expect(simulador.en('1007').peticiones).toEqual([]);
});

test('a history that is refused is not shown as empty', async ({ app, page, simulador }) => {
  // Taken for an empty history, this refusal would let the agent go on as if the sender had no
  // earlier orders.
  simulador.en('1007').responder({ resultado: 'ERROR', mensajeError: 'En mantenimiento' });
  await presentar(app, rosa);
  await expect(app.mensaje('Lo sentimos')).toContainText('En mantenimiento');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(alPunto);
});

test('no beneficiary is confirmed who is unknown, not in force, unchecked or listed', async ({
  app,
  page,
  simulador,
}) => {
  // Somebody who has sent nothing before.
  await presentar(app, julian);
  await app.boton('Nueva cédula').click();
  // The path through a known beneficiary never fills in this number. Here there is no earlier
  // order to take it from.
  await page.getByLabel('Número celular de quien envía la plata').fill('3109998877');
  for (const [documento, texto] of [
    ['999', 'el usuario consultado no existe'],
    [cancelado.documento, 'Documento de identidad no habilitado'],
  ] as const) {
    // After each refusal the form is still there, so the next document can be entered without
    // starting again.
    await darBeneficiario(app, documento);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
  }

  // Holds the check of a listed person, so that the agent can go back while it is pending.
  const retenida = simulador.en('4021').retener();
  await darBeneficiario(app, listado.documento);
  // Going back before the request has been sent would test nothing, so its arrival comes first.
  await retenida.llegada;
  await app.atrasDuranteLaEspera();
  // The button is usable again although the check has no answer. An abandoned check must not count
  // as a passed one.
  await expect(app.boton('Continuar Giro')).toBeEnabled();
  // The late answer comes when nobody waits for it any more, and must not carry the order forward.
  retenida.soltar();

  // Asks again for the same document, this time to the end, and the listing is reported.
  await app.boton('Continuar Giro').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('No es posible realizar el giro');
  await app.aceptar('Lo sentimos');
  // This refusal leads back to the step before the amount, and the form still holds the value
  // given at the start, now written with a dot for the thousands.
  await app.boton('CONTINUAR').click();
  await expect(page.getByLabel('Valor a girar')).toHaveValue(/150\.000/);
});

test('a lost answer is told as an unknown result', async ({ app, page, simulador }) => {
  await hastaConfirmar(app);
  // No answer comes back, so the app can't tell whether the order was placed. It may claim neither
  // success nor failure.
  simulador.en('1008').perder();
  await app.boton('Confirmar Envío Giro').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si el giro se envió');
  await app.atras();
  await expect(page).toHaveURL(alPunto);
  // With the result unknown, nothing may be written to the history.
  expect(simulador.en('1009').peticiones).toEqual([]);
});

test('an order that could not be kept in the history keeps its receipt and its notice', async ({
  app,
  page,
  simulador,
}) => {
  await hastaConfirmar(app);
  // The order itself, 1008, succeeds and only the step that keeps it in the history fails. The
  // message therefore has to say that the money was sent.
  simulador.en('1009').fallar(500);
  await app.boton('Confirmar Envío Giro').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('El giro se envió');
  await app.aceptar('Lo sentimos');
  await expect(
    page.getByText(simulador.banco.libro(libroCorresponsal).giros[0]!.codigoOtp),
  ).toBeVisible();
  // The failed step must neither suppress the notice nor cause a second one.
  await expect.poll(() => simulador.banco.libro(abrirBuzon)).toHaveLength(1);
});

test('an agent can’t leave before the code is on screen and on its way to the sender', async ({
  app,
  page,
  simulador,
}) => {
  await hastaConfirmar(app);
  // Both operations are held before confirming: 1008, which places the order, and 1009, which
  // keeps it in the history.
  const pasos = ['1008', '1009'].map((una) => simulador.en(una).retener());
  await app.boton('Confirmar Envío Giro').click();
  for (const paso of pasos) {
    await paso.llegada;
    // While either step is pending the back button must have no effect, or the agent could leave
    // without having seen the code.
    await app.atrasEnVano();
    // Only the first step is let go. The second stays held to the end of the test.
    if (paso === pasos[0]) paso.soltar();
  }
  // The history never answers.
  await expect.poll(() => simulador.banco.libro(abrirBuzon)).toHaveLength(1);
  // Moves the page's clock on by 30 seconds, so that the app gives up waiting for the history. The
  // code is shown once that message is accepted.
  await page.clock.fastForward(30_000);
  await app.aceptar('Lo sentimos');
  const { codigoOtp } = simulador.banco.libro(libroCorresponsal).giros[0]!;
  await expect(page.getByText(codigoOtp)).toBeVisible();
});

test('a money order goes out also where types and documents come as numbers', async ({
  app,
  simulador,
}) => {
  // A row the bank already has serves as a template, so only the types of the changed fields
  // differ from the usual answer.
  const [anterior] = simulador.banco.libro(libroCorresponsal).historial;
  for (const [operacion, fila] of [
    ['503', { ...tiposIdentificacion[0], code: 1 }],
    ['1007', { ...anterior, documentoBeneficiario: 71234567, numeroCelularOrdenante: 3157778899 }],
  ] as const) {
    simulador.en(operacion).responder({ resultado: 'OK', resultadosList: { resultado: [fila] } });
  }
  // Runs the usual steps unchanged. The button 71234567 - JULIÁN OSPINA must be found even though
  // the document now arrives as a number.
  await hastaConfirmar(app);
  await app.boton('Confirmar Envío Giro').click();
  await expect(app.boton('Aceptar')).toBeVisible();
  expect(simulador.banco.libro(libroCorresponsal).giros).toHaveLength(1);
});
