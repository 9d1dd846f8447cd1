import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

async function llenar(app: App, monto = '20000'): Promise<void> {
  const { page } = app;
  await app.entrar(ana, { pagina: 'RecargacelularPage' });
  await app.elegir('Número cuenta', 'Tivra Ágil - 40100458213');
  await app.elegir('Operador', 'Ondacel');
  await page.getByLabel('Valor a recargar').fill(monto);
  const celular = page.getByLabel('Número a recargar');
  for (const incompleto of ['300222334', '30022233445', '6002223344']) {
    await celular.fill(incompleto);
    await expect(app.boton('Continuar')).toBeDisabled();
  }
  await celular.blur();
  await expect(page.getByText('Escribe diez dígitos')).toBeVisible();
  await celular.fill('3002223344');
}

/** Fills the form, has it quoted, and confirms it with the password. */
async function recargar(app: App, monto?: string): Promise<void> {
  await llenar(app, monto);
  await app.boton('Continuar').click();
  await app.boton('Confirmar').dblclick();
  await app.confirmarConClave();
}

test('the phone is topped up with the amount on the screen, which the account pays', async ({
  app,
  page,
  simulador,
}) => {
  const cambio = app.diferencia(ana);
  await recargar(app, '20000,50');
  const recibo = app.mensaje('¡Transacción Exitosa!');
  await expect(recibo.getByRole('definition')).toContainText([
    'VELORA',
    'Recarga celular',
    '3002223344',
    '$20.000,50',
    '2.500',
    '475',
    '22.975,5',
    /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/,
    'VELORA APP',
  ]);
  expect(cambio()).toBe(-22_975.5);
  expect(simulador.en('8012').peticiones).toMatchObject([
    { cuerpo: { destino: { linea: '3002223344', valor: '20000.50' } } },
  ]);
  await app.aceptar('¡Transacción Exitosa!');
  await expect(page).toHaveURL(/home/);
});

test('who goes back while the order is on its way is told its end, and cannot repeat it', async ({
  app,
  page,
  simulador,
}) => {
  const cambio = app.diferencia(ana);
  const retenida = simulador.en('8012').retener();
  await recargar(app);
  await retenida.llegada;
  await app.atrasDuranteLaEspera();
  await expect(app.boton('Confirmar')).toBeDisabled();
  await app.boton('Cancelar').click();
  await expect(page).toHaveURL(/home/);
  retenida.soltar();
  await expect(app.mensaje('¡Transacción Exitosa!')).toBeVisible();
  expect(cambio()).toBe(-22_975);
});

test('a top-up that was cancelled stays so for who comes back to the page', async ({
  app,
  page,
  simulador,
}) => {
  await llenar(app);
  await app.boton('Continuar').click();
  await expect(app.boton('Editar')).toBeVisible();
  const tarifa = simulador.en('1005').retener();
  await app.boton('Confirmar').click();
  await app.confirmarConClave();
  await tarifa.llegada;
  await app.atrasDuranteLaEspera();
  await app.boton('Cancelar').click();
  await expect(page).toHaveURL(/home/);
  await app.atras();
  await expect(app.boton('Confirmar')).toBeDisabled();
  tarifa.soltar();
  await expect(app.boton('Confirmar')).toBeEnabled();
  expect(simulador.en('8012').peticiones).toEqual([]);
});

test('a quote that comes late is not told on another page, but to who comes back', async ({
  app,
  page,
  simulador,
}) => {
  const tarifa = simulador.en('1005').retener();
  await llenar(app);
  await app.boton('Continuar').click();
  await tarifa.llegada;
  await app.atrasDuranteLaEspera();
  await app.boton('Cancelar').click();
  await expect(page).toHaveURL(/home/);
  const respuesta = page.waitForResponse(/centralizador/);
  tarifa.fallar(500, 'Sin tarifa');
  await (await respuesta).finished();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await app.atras();
  await expect(app.mensaje('Lo sentimos')).toContainText('Sin tarifa');
});

for (const [fin, preparar, texto] of [
  ['a lost answer', (s) => s.en('8012').perder(), 'no sabemos si la recarga se realizó'],
  [
    'an answer without a number',
    (s) => s.en('8012').responder({ resultado: 'OK' }),
    'no sabemos si la recarga se realizó',
  ],
  [
    'a refusal',
    (s) => s.en('8012').responder({ resultado: 'OK', mensajeError: 'Línea inactiva' }),
    'Línea inactiva',
  ],
  ['a failure', (s) => s.en('8012').fallar(501), 'No se pudo generar la recarga.'],
] as [string, (simulador: Simulador) => void, string][]) {
  test(`${fin} is never told as a success`, async ({ app, page, simulador }) => {
    preparar(simulador);
    await recargar(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/home/);
  });
}
