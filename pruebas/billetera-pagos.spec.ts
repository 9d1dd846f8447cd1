/*
 * Pays bills from a wallet, found by a typed reference or a scanned barcode, and looks at the ways
 * this can fail. The helpers lead as far as a bill ready to be paid; the tests then press PAGAR,
 * give the code and compare the message, the balance and the recorded requests. Refusals and lost
 * answers are set in the simulator before the request they are meant for.
 */
import type { App } from './soporte/app';
import { expect, test, type EnLaBilletera } from './soporte/billetera';
import { irA } from './soporte/direccion';
import { escanear } from './soporte/escaner';

const publicos = 'Servicios públicos y privados';
const lector = 'Escanear código de barras';
/**
 * Holds a bracket, a letter and a character outside ASCII besides its digits, so any trimming on
 * the way to the payment would show.
 */
const codigoBarras = ']C1415770720000000780200001234\u00e83900054000';

async function consultar(app: App, referencia: string): Promise<void> {
  await app.page.getByLabel('Referencia de pago').fill(referencia);
  await app.boton('CONSULTAR').click();
}

/**
 * Returns without waiting for the bill. The click on PAGAR that follows in the tests does the
 * waiting.
 */
async function hallarFactura(app: App, billetera: EnLaBilletera): Promise<void> {
  await billetera.entrar('Pagos', 'Comercios', 'MUEBLES EL NOGAL');
  await consultar(app, '001234');
}

test('a bill is found by its reference, and paid once', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await billetera.entrar('Pagos', 'Comercios', 'MUEBLES EL NOGAL');
  // Part of a reference is not enough: 12 occurs in 001234, yet must find nothing.
  await consultar(app, '12');
  await billetera.responder('No encontramos una factura con esa referencia.');
  await consultar(app, '001234');
  await expect(page.getByRole('definition')).toHaveText(['001234', '$54,000.00']);
  // Two taps must still make one payment. The balance falls once, from 850,000 by 54,000 to
  // 796,000, and one request is recorded.
  await app.tocarDosVeces('PAGAR');
  await billetera.darCodigo();
  await billetera.responder('Tu factura quedó pagada.');
  await expect(page).toHaveURL('/convenios');
  expect(billetera.de().saldo).toBe(796_000);
  expect(simulador.en('DAXPFA').peticiones).toMatchObject([
    { tipoPago: 'ref', referenciaManual: '001234' },
  ]);
});

test('a barcode names the agreement, and travels whole', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await billetera.entrar('Pagos', publicos);
  await expect(page.getByText('1 - 10 de 12')).toBeVisible();
  await app.boton(lector).click();
  // Belongs to no agreement in the list, so the app must stop before it asks for a bill.
  await escanear(app, '415999999999999980201234');
  await billetera.responder('No encontramos el servicio de esta factura');
  expect(simulador.en('DAXCFA').peticiones).toEqual([]);

  await app.boton(lector).click();
  await escanear(app, codigoBarras);
  await expect(page.locator('app-confirmacion-pago')).toContainText('ENERGIA DEL VALLE ALTO');
  await app.boton('PAGAR').click();
  await billetera.darCodigo();
  await billetera.responder('Tu factura quedó pagada.');
  // A scanned bill sends the code unchanged, with null in place of the typed reference.
  expect(simulador.en('DAXPFA').peticiones).toMatchObject([
    { tipoPago: 'bar', codigoBarras, referenciaManual: null, valor: 54_000 },
  ]);
});

test('agreements are paged, and a search starts on the first page', async ({
  app,
  billetera,
  page,
}) => {
  const lista = page.locator('app-lista-convenios');
  await billetera.entrar('Pagos', publicos, 'Página siguiente');
  await expect(lista).toContainText('11 - 12 de 12');
  await expect(app.boton('Página siguiente')).toBeDisabled();
  // Typed while the second page is showing. The two matches would be out of sight if the search
  // did not return to the first page.
  await page.getByRole('searchbox').fill('agua');
  await expect(lista.locator('app-ficha')).toHaveText([
    'ACUEDUCTO AGUAS CLARAS',
    'EMPRESA DE AGUA DE SAN ROQUE',
  ]);
  await page.getByRole('searchbox').fill('');
  await page.getByLabel('Servicio por página').selectOption('5');
  await expect(lista).toContainText('1 - 5 de 12');
});

test('a broken list can be asked for again, and an empty wallet pays nothing', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // Set before entering, so that the app reads an empty wallet. The payment is refused as soon as
  // an agreement is chosen, before any reference is typed.
  billetera.de().saldo = 0;
  // The data are not JSON, but the refusal's own message is still what the user reads. Reintentar
  // then gets the proper list.
  simulador
    .en('DAXCCC')
    .responder({ codigoRespuesta: 'DAXCCC_500', mensaje: 'Ahora no', data: '<html>' });
  await billetera.entrar('Pagos', 'Comercios');
  await billetera.responder('Ahora no');
  await app.boton('Reintentar').click();
  await app.boton('MUEBLES EL NOGAL').click();
  await billetera.responder('Saldo insuficiente');
  await expect(page).toHaveURL('/lumira');
});

// The outer answer reports success and the refusal sits in its data. Its message is shown if there
// is one; with null, a general text takes its place.
for (const [mensaje, dicho] of [
  ['Factura vencida', 'Factura vencida'],
  [null, 'Se ha producido un error'],
] as const) {
  test(`a refusal inside a successful answer says "${dicho}"`, async ({
    app,
    billetera,
    simulador,
  }) => {
    const data = JSON.stringify({ codigoResultado: 'PFA_409', mensaje });
    simulador
      .en('DAXPFA')
      .responder({ codigoRespuesta: 'DAXPFA_200', mensaje: 'Transacción exitosa', data });
    await hallarFactura(app, billetera);
    await app.boton('PAGAR').click();
    await billetera.darCodigo();
    await expect(billetera.ventana(dicho).locator('img[src$="error.svg"]')).toBeVisible();
  });
}

test('a payment whose answer is lost is told as unknown, and leads to the balance', async ({
  app,
  billetera,
  simulador,
}) => {
  // The payment goes through and only its answer is lost, which is why the balance already shows
  // 796,000 while the message speaks of doubt.
  simulador.en('DAXPFA').perder();
  await hallarFactura(app, billetera);
  await app.boton('PAGAR').click();
  await billetera.darCodigo();
  await billetera.responder('No pudimos confirmar si tu pago se realizó');
  await expect(billetera.saldo).toHaveText('$796,000.00');
});

test('a bill that cannot be read cannot be paid', async ({ app, billetera, page }) => {
  // Enters first because the broken bill is then opened by its address, where the JSON ends after
  // one brace.
  await billetera.entrar();
  await irA(page, '/confirmacion-pago?servicioPagar={"nombre":"X"}&consultaFactura={');
  await expect(billetera.ventana('No pudimos leer la factura')).toBeVisible();
  // Checked once the message is visible, so the missing button is not just a page still loading.
  await expect(app.boton('PAGAR')).toHaveCount(0);
});
