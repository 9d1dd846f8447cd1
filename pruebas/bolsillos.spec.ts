/*
 * Playwright tests make, list and delete a member's pockets against a simulated bank. Requests are
 * held back, failed, lost or counted through the service paths, while `nombres` reads what the
 * bank holds, so that the words on the screen can be compared with what happened. `abrirBolsillos`
 * expects the accounts page to be open already, whereas `llenar` signs in and opens the form by
 * itself. A save runs on after the form is left, which is why several tests check the order in
 * which its outcome and other messages appear.
 */
import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const guardar = 'ibktrninsBolsillo/guardar-service';
const borrar = 'ibktrninsBolsillo/borrar-service';
const cuentas = 'transferencia/listar-cuentaso-service';

/**
 * Reads the bank at each call, so the result shows the pockets as they are at that moment.
 */
const nombres = (simulador: Simulador) =>
  simulador.banco.socio(ana)!.bolsillos.map(({ nombre }) => nombre);

async function abrirBolsillos(app: App): Promise<void> {
  await app.elegir('Cuenta Origen', /AGIL/);
  await app.boton('Listar Bolsillos').click();
}

/** Opens the form for a pocket with no page beneath, and fills it in. */
async function llenar(app: App): Promise<void> {
  // The account travels as JSON text in a page parameter; the last tests of the file hand over
  // text that can't be parsed.
  const objetoCuenta = JSON.stringify({ id: 1, numeroProducto: '40100458213' });
  await app.entrar(ana, { pagina: 'registro-bolsillo', parametros: { objetoCuenta } });
  await app.page.getByLabel('Nombre Bolsillo').fill('Bicicleta');
  await app.page.getByLabel('Monto').fill('50000');
}

test('a member makes a pocket once, however often they tap, and finds it in the list', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'listar-cuenta-bolsillo' });
  await expect(page.locator('app-header')).toContainText('lista Cuentas');
  await abrirBolsillos(app);
  await app.boton('Agregar bolsillo').click();
  await page.getByLabel('Nombre Bolsillo').fill('Bicicleta');
  // A name alone is not enough; the button is enabled once there is an amount as well.
  await expect(app.boton('Continuar')).toBeDisabled();
  await page.getByLabel('Monto').fill('5');
  await app.boton('Continuar').dblclick();
  await app.aceptar('Guadado con éxito');
  // Matching against an array also compares its length, so a second request from the double tap
  // would fail the test.
  expect(simulador.en(guardar).peticiones).toMatchObject([
    { objetoVO: { bolsillo: 'Bicicleta', montoAsignado: '5' } },
  ]);

  // The account has to be chosen again after saving. The 5 that was sent as text is listed as $
  // 5.00.
  await abrirBolsillos(app);
  await expect(page.getByText('Bicicleta')).toBeVisible();
  await expect(page.getByText('$ 5.00')).toBeVisible();
});

test('a pocket is deleted after a yes, and not after a no or the back button', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'listar-cuenta-bolsillo' });
  await abrirBolsillos(app);
  await page.getByText('Matrícula').click();
  const pregunta = page.getByText('¿Estas seguro que deseas eliminar?');

  await app.boton('Eliminar').click();
  await app.boton('Cancelar').click();
  await expect(pregunta).toHaveCount(0);
  await app.boton('Eliminar').click();
  await expect(pregunta).toBeVisible();
  await app.atras();
  await expect(pregunta).toHaveCount(0);
  // Checked after both ways of declining, Cancelar and the back button, and before the yes, so
  // that the count of one below belongs to the yes alone.
  expect(simulador.en(borrar).peticiones).toHaveLength(0);

  await app.boton('Eliminar').click();
  await app.boton('Aceptar').dblclick();
  await app.aceptar('Eliminicación con éxito');
  expect(simulador.en(borrar).peticiones).toHaveLength(1);
  expect(nombres(simulador)).toEqual(['Viaje a San Andrés']);
});

test('how a pocket ended is told before anything that the next page has to say', async ({
  app,
  page,
  simulador,
}) => {
  // Holds the first request for the accounts so that the test can fail it by hand later; the fault
  // queued next is meant for the request after it.
  const lista = simulador.en(cuentas).retener();
  // The end leads to the page on the screen, which then asks again.
  simulador.en(cuentas).fallar(500, 'El sistema central no responde');
  await llenar(app);
  const guardado = simulador.en(guardar).retener();
  await app.boton('Continuar').click();
  // Continuar leaves the form for the accounts page while the save is still pending. Waiting here
  // makes sure that the page's own request is under way before the save is answered.
  await lista.llegada;
  guardado.soltar();
  await expect(app.mensaje('Guadado con éxito')).toBeVisible();
  // The wait is registered before the failure is sent, as the response could otherwise pass before
  // anyone listens for it.
  const respuesta = page.waitForResponse(/listar-cuentaso/);
  lista.fallar(500, 'El sistema central no responde');
  await respuesta;
  // The list has failed by now, yet the success window must still be the one to accept; the
  // failure is told after it.
  await app.aceptar('Guadado con éxito');
  await expect(app.mensaje('Lo sentimos')).toContainText('El sistema central no responde');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/home');
});

test('a pocket whose answer is lost is told as neither made nor refused', async ({
  app,
  simulador,
}) => {
  await llenar(app);
  simulador.en(guardar).perder();
  await app.boton('Continuar').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si el bolsillo se guardó');
  // The bank did store the pocket and just the answer went missing, so telling it as refused would
  // be wrong and could lead to a second one.
  expect(nombres(simulador).filter((nombre) => nombre === 'Bicicleta')).toHaveLength(1);
});

test('a refused pocket is told with the bank’s reason, also to who has left meanwhile', async ({
  app,
  page,
  simulador,
}) => {
  await llenar(app);
  const guardado = simulador.en(guardar).retener();
  await app.boton('Continuar').click();
  await guardado.llegada;
  await expect(page).toHaveURL('/listar-cuenta-bolsillo');
  await app.atras();
  // The form must be gone before the refusal is sent, to show that the message doesn't depend on
  // that page being open.
  await expect(page.locator('app-registro-bolsillo')).toHaveCount(0);
  await app.boton('Volver').click();
  await expect(page).toHaveURL('/home');
  guardado.fallar(400, 'El bolsillo supera el saldo');
  await expect(app.mensaje('Lo sentimos')).toContainText('El bolsillo supera el saldo');
  await app.aceptar('Lo sentimos');
  // Accepting the refusal takes the member from /home back to the accounts.
  await expect(page).toHaveURL('/listar-cuenta-bolsillo');
});

test('only an account without pockets shows the empty picture', async ({
  app,
  page,
  simulador,
}) => {
  // The first listing fails, and a failure must not pass for an empty account. Reintentar asks
  // again, gets a real empty list and then shows the picture.
  simulador.en('ibktrninsBolsillo/listar-service').fallar(500, 'El sistema central no responde');
  await app.entrar(ana, { pagina: 'listar-cuenta-bolsillo' });
  await app.elegir('Cuenta Origen', /MAS/);
  await app.boton('Listar Bolsillos').click();
  await app.aceptar('Lo sentimos');
  await expect(page.getByText('Agrega a tus bolsillos')).toHaveCount(0);
  await app.boton('Reintentar').click();
  await expect(page.getByText('Agrega a tus bolsillos')).toBeVisible();
});

for (const pagina of ['cuentaBolsilloPage', 'registro-bolsillo']) {
  test(`${pagina} leads back to the accounts when it was handed a broken one`, async ({
    app,
    page,
  }) => {
    // The JSON breaks off in the middle of a key, so parsing it throws.
    await app.entrar(ana, { pagina, parametros: { objetoCuenta: '{"numeroProd' } });
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/listar-cuenta-bolsillo');
  });
}
