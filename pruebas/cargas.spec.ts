/*
 * Playwright tests take a shop's agent through loading cash into a member's account: find the
 * member, pick an amount, enter the depositor and confirm. `beforeEach` opens the search, then
 * `buscar` and `cotizar` run in that order, since the second starts from the member found and ends
 * when Confirmar is enabled. Request 7005 carries out the load, and its answers are varied to fix
 * what counts as done, refused or unknown. The simulator's message book shows whether the notices
 * went out.
 */
import { abrirBuzon } from '../simulador/areas/sms';
import { tiposIdentificacion } from '../simulador/datos/listas';
import { nombrarAgente } from './soporte/agente';
import { ana, tienda, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const depositante = '3109998877';

async function buscar(app: App, celular: string): Promise<void> {
  await app.page.getByRole('textbox', { name: 'Número Tivra' }).fill(celular);
  await app.boton('Consultar').click();
}

/** From the member who was found to the data to confirm. */
async function cotizar(app: App): Promise<void> {
  await app.boton('$50.000').click();
  await app.boton('CONTINUAR').click();
  await app.elegir('Tipo documento', 'Cédula de ciudadanía');
  await app.page.getByLabel('Número de documento').fill('71234567');
  await app.page.getByLabel('Número de celular').fill(depositante);
  await app.boton('CONTINUAR').click();
  await expect(app.boton('Confirmar')).toBeEnabled();
}

test.beforeEach(async ({ app, simulador }) => {
  nombrarAgente(simulador);
  await app.entrar(tienda, { pagina: 'ProductolumiraPage' });
  await app.boton('Cargar Cuenta').click();
});

test('cash goes once into the deposit of the member who was found, in the amount last quoted', async ({
  app,
  page,
  simulador,
}) => {
  // Taken before the load, so that calling it later gives the change in the member's balance.
  const diferencia = app.diferencia(ana);
  await buscar(app, ana);
  await expect(page.getByRole('definition')).toHaveText([
    'Cédula de ciudadanía',
    '52.112.233',
    'Ana María',
    'Ríos Cardona',
    'Tivra Ágil',
    '****8213',
  ]);
  await cotizar(app);
  await app.boton('Editar').click();
  // The first quote was for 50,000. The receipt and the balance must follow the 75,000 entered
  // here, while the depositor's number is kept through the edit.
  await page.getByLabel('Monto', { exact: true }).fill('75000');
  await app.boton('CONTINUAR').click();
  await expect(page.getByLabel('Número de celular')).toHaveValue(depositante);
  await app.boton('CONTINUAR').click();
  await expect(app.boton('Confirmar')).toBeEnabled();
  await app.tocarDosVeces('Confirmar');

  const recibo = app.mensaje('¡Transacción Exitosa!');
  // The texts must match in number and order. 75.000 + 2.500 + 475 makes the total of 77.975, of
  // which the member's account receives 75.000.
  await expect(recibo.getByRole('definition')).toHaveText([
    'VELORA',
    'Carga Tivra',
    ana,
    '$75.000',
    '$2.500',
    '$475',
    '$77.975',
    /\d{4} \d\d:/,
    'XAL punto',
  ]);
  // Two loads from the double tap would have given 150,000.
  expect(diferencia()).toBe(75_000);
  const destinos = () => simulador.banco.libro(abrirBuzon).map(({ destino }) => destino);
  // Polled because the notices may follow the receipt, and sorted because their order doesn't
  // matter. The expected pair has to be in sorted order too.
  await expect.poll(() => destinos().sort()).toEqual([ana, depositante]);
  await app.atras();
  await expect(page).toHaveURL(/ProductolumiraPage/);
});

test('a member is found by document, and editing starts over', async ({ app, page }) => {
  await page.getByRole('radio', { name: 'Identificación' }).check();
  await app.elegir('Tipo documento', 'Cédula de ciudadanía');
  await page.getByLabel('Número documento').fill('52112233');
  await app.boton('Consultar').click();
  await cotizar(app);
  // Even when the search was by document, the data to confirm begin with the member's phone
  // number.
  await expect(page.getByRole('definition').first()).toHaveText(ana);

  // Editar goes back one step at a time, first to the amount and then to the search, which comes
  // up empty.
  await app.boton('Editar').click();
  await expect(page.getByText('Monto a cargar')).toBeVisible();
  await app.boton('Editar').click();
  await expect(page.getByRole('textbox', { name: 'Número Tivra' })).toHaveValue('');
  await buscar(app, ana);
  // The $50.000 chosen before must not carry over to the new search, so there is nothing to
  // continue with yet.
  await expect(app.boton('CONTINUAR')).toBeDisabled();
});

test('the types of document are offered also where their codes come as numbers', async ({
  app,
  simulador,
}) => {
  const resultado = tiposIdentificacion.map((tipo) => ({ ...tipo, code: Number(tipo.code) }));
  simulador.en('502').responder({ resultado: 'OK', resultadosList: { resultado } });
  // The page is entered anew after the answer is queued, because `beforeEach` has already opened
  // it once with the usual list.
  await app.entrar(tienda, { pagina: 'consignacioncorresponsal' });
  await buscar(app, ana);
  await cotizar(app);
});

test('the agent can’t leave before the depositor and the member are sent their notices', async ({
  app,
  simulador,
}) => {
  await buscar(app, ana);
  await cotizar(app);
  const orden = simulador.en('7005').retener();
  await app.boton('Confirmar').click();
  await orden.llegada;
  // With the order held, the back button must have no effect; leaving now could keep the notices
  // from being sent.
  await app.atrasEnVano('Espera un momento por favor');
  orden.soltar();
  await expect.poll(() => simulador.banco.libro(abrirBuzon)).toHaveLength(2);
});

test('the agent is told why somebody can’t be paid', async ({ app, simulador }) => {
  await buscar(app, depositante);
  await expect(app.mensaje('Lo sentimos')).toContainText(`${depositante} no cuenta con depósito`);
  await app.aceptar('Lo sentimos');

  // The member still exists but has no accounts, which gives a different message from a number
  // without a deposit.
  simulador.banco.socio(ana)!.cuentas = [];
  await buscar(app, ana);
  await expect(app.mensaje('Lo sentimos')).toContainText('No se encontraron cuentas activas.');
});

for (const marca of ['mensajeError', 'codigoError']) {
  test(`an operation with a lone ${marca} is done`, async ({ app, simulador }) => {
    await buscar(app, ana);
    await cotizar(app);
    // With an operation number, one of the two marks alone doesn't make a refusal: the load is
    // told as done and both notices go out.
    simulador.en('7005').responder({ numeroOperacion: 77, [marca]: '00' });
    await app.boton('Confirmar').click();
    await expect(app.mensaje('¡Transacción Exitosa!')).toContainText('Código Transacción: 77.');
    await expect.poll(() => simulador.banco.libro(abrirBuzon)).toHaveLength(2);
  });
}

// The three cases that are no success: a message without an operation number, both marks together
// even with a number, and neither number nor marks. The last is told as unknown, since the load
// may have happened.
for (const [caso, respuesta, texto] of [
  ['a refusal without a code', { mensajeError: 'Depósito bloqueado' }, 'Depósito bloqueado'],
  [
    'an operation with both marks of a refusal',
    { numeroOperacion: 77, codigoError: 'D01', mensajeError: 'Depósito bloqueado' },
    'Depósito bloqueado',
  ],
  ['an answer without an operation', { resultado: 'OK' }, 'no sabemos si la carga se realizó'],
] as const) {
  test(`${caso} is no success`, async ({ app, page, simulador }) => {
    await buscar(app, ana);
    await cotizar(app);
    simulador.en('7005').responder(respuesta);
    await app.boton('Confirmar').click();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/ProductolumiraPage/);
    // Neither the member nor the depositor may get a notice of a load that isn't known to be done.
    expect(simulador.banco.libro(abrirBuzon)).toEqual([]);
  });
}
