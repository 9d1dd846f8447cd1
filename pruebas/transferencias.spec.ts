/*
 * Covers transfers between a member's own accounts and to enrolled ones, from the form to the
 * receipt or the error. A test fills the form with llenar, continues, confirms with a code and
 * then compares balances, pages and requests. For an enrolled account a quote comes between the
 * form and the code, with a Confirmar of its own. Balances are noted before the order, and
 * requests are held or made to fail before the click that sends them.
 */
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * Leaves the form ready for CONTINUAR. The source is the same in each test; the destination is a
 * pattern, because own and enrolled accounts carry different labels.
 */
async function llenar(app: App, destino: RegExp, monto: string): Promise<void> {
  await app.elegir('Cuenta origen', /TIVRA AGIL/);
  await app.elegir('Cuenta destino', destino);
  await app.page.getByLabel('Monto').fill(monto);
}

test('money goes from one own account to the other, once, with its cents', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'transferenciaPage' });
  // Each call notes a balance now and returns a function that tells how far it has moved since, so
  // it must come before the transfer. The second argument picks the account.
  const [agil, mas] = [app.diferencia(ana, 0), app.diferencia(ana, 1)];
  await app.boton('Cuentas Propias').click();
  // The comma sets off the cents: '150000,50' moves 150,000.50.
  await llenar(app, /TIVRA MAS/, '150000,50');
  await app.tocarDosVeces('CONTINUAR');
  await app.confirmarConCodigo();
  await app.aceptar('¡Transacción Exitosa!');
  await expect(page).toHaveURL('/transferenciaPage');
  expect([agil(), mas()]).toEqual([-150_000.5, 150_000.5]);
  expect(simulador.en('8007').peticiones).toHaveLength(1);
});

test('money goes to an enrolled account, and the receipt says what was taken', async ({
  app,
  page,
}) => {
  await app.entrar(ana, { pagina: 'transferenciaPage' });
  const [deAna, deCarlos] = [app.diferencia(ana), app.diferencia(carlos)];
  await app.boton('Cuentas Terceros').click();
  await llenar(app, /Carlos \*{5}2094/, '80000');
  await app.boton('CONTINUAR').click();
  await app.boton('Confirmar').click();
  await app.confirmarConCodigo();
  const recibo = app.mensaje('¡Transacción Exitosa!');
  await expect(recibo).toContainText('$ 80.000');
  await expect(recibo).toContainText('$ 2.500');
  await app.aceptar('¡Transacción Exitosa!');
  await expect(page).toHaveURL('/transferenciaPage');
  // Ana pays the 80,000, the fee of 2,500 and 475 of tax, 82,975 in all, while Carlos gets the
  // bare 80,000.
  expect([deAna(), deCarlos()]).toEqual([-82_975, 80_000]);
});

test('an order that was quoted can be changed, and is quoted again', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'transCuentasRegistradasPage' });
  await llenar(app, /Carlos/, '80000');
  await app.boton('CONTINUAR').click();
  await expect(app.boton('Confirmar')).toBeEnabled();
  // With a quote on screen this button goes back to the form instead of leaving the page, and the
  // amount can be edited again.
  await app.boton('CANCELAR').click();
  await page.getByLabel('Monto').fill('90000');
  await app.boton('CONTINUAR').click();
  await expect(app.boton('Confirmar')).toBeEnabled();
  // A request for each amount: the fee of the first quote must not be reused for the second.
  expect(simulador.en('1006').peticiones).toMatchObject([
    { sedpeComisionesDTO: { montoGiro: '80000' } },
    { sedpeComisionesDTO: { montoGiro: '90000' } },
  ]);
});

test('nothing on the screen can be changed while it is being quoted', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'transCuentasRegistradasPage' });
  await llenar(app, /Carlos/, '80000');
  const tarifa = simulador.en('1006').retener();
  await app.boton('CONTINUAR').click();
  // Going back before the request has arrived would not test a quote under way.
  await tarifa.llegada;
  await app.atrasDuranteLaEspera();
  await expect(page.getByLabel('Monto')).toBeDisabled();
  tarifa.soltar();
  await expect(app.boton('Confirmar')).toBeEnabled();
});

test('more than there is moves nothing and says so', async ({ app, page }) => {
  const texto = 'No se pudo realizar la transferencia fondos insuficientes.';
  await app.entrar(ana, { pagina: 'entrecuentasPage' });
  const agil = app.diferencia(ana);
  // The page lets the amount through and the code is still asked for; the refusal comes with the
  // answer to the order.
  await llenar(app, /TIVRA MAS/, '900000000');
  await app.boton('CONTINUAR').click();
  await app.confirmarConCodigo();
  await expect(app.mensaje('Lo sentimos')).toContainText(texto);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/transferenciaPage');
  expect(agil()).toBe(0);
});

for (const [status, texto] of [
  [409, 'No cuentas con saldo suficiente'],
  [429, 'En este momento no tenemos servicio.'],
  // The money may have moved before the server broke.
  [500, 'no sabemos si la transferencia se realizó'],
] as const) {
  test(`a transfer to an enrolled account that fails with ${status} says "${texto}"`, async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'transCuentasRegistradasPage' });
    await llenar(app, /Carlos/, '80000');
    // Only the order fails. The quote goes through as usual, so the error meets the member at the
    // very last step.
    simulador.en('8009').fallar(status);
    await app.boton('CONTINUAR').click();
    await app.boton('Confirmar').click();
    await app.confirmarConCodigo();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/home');
  });
}

test('Enter in the amount asks for no code, also where the field keeps the focus', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'entrecuentasPage' });
  await llenar(app, /TIVRA MAS/, '1000');
  await expect(app.boton('CONTINUAR')).toBeEnabled();
  // As on a phone, which only puts its keyboard away.
  await page.getByLabel('Monto').evaluate((campo) => {
    // Set on this one element, it hides the inherited method, so the field keeps its focus when
    // blur is called.
    campo.blur = () => undefined;
  });
  await page.getByLabel('Monto').press('Enter');
  // A click needs the button uncovered, so this also shows that no dialog has opened over the
  // form.
  await app.boton('CANCELAR').click();
  await expect(page).toHaveURL('/home');
  expect(simulador.banco.codigos).toEqual([]);
});

test('a session that ended meanwhile leads to the sign-in page', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'entrecuentasPage' });
  await llenar(app, /TIVRA MAS/, '1000');
  // A 500 alone would leave the outcome open. Here the text decides, and the spaces around it must
  // not matter.
  simulador.en('8007').fallar(500, ' Tu sesión ha expirado ');
  await app.boton('CONTINUAR').click();
  await app.confirmarConCodigo();
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
});

test('an answer that is late does not follow the member to another page', async ({
  app,
  page,
  simulador,
}) => {
  const cuentas = simulador.en('8002').retener();
  await app.entrar(ana, { pagina: 'transferenciaPage' });
  await app.boton('Cuentas Terceros').click();
  await cuentas.llegada;
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await app.boton('CANCELAR').click();
  await expect(page).toHaveURL('/transferenciaPage');
  // The wait is set up before the answer is let go, or the response could pass unnoticed.
  const final = page.waitForResponse('**/centralizador/consumir');
  cuentas.fallar(500);
  // The body has to be in before the checks below; otherwise they might run ahead of the late
  // answer and prove nothing.
  await (await final).finished();
  await expect(app.boton('Historial')).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(simulador.en('2003').peticiones).toEqual([]);
});
