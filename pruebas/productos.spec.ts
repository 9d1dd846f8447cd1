import type { Page } from '@playwright/test';
import { asentar } from '../simulador/datos/cuenta';
import { ana, carlos } from './soporte/app';
import { expect, test } from './soporte/prueba';

const boton = (page: Page, name: string) => page.getByRole('button', { name });

test('a client goes from a line to the details of a product, and back without a new request', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'producto' });
  await boton(page, 'Préstamos').click();
  await expect(page.getByText('Última vista: 24/12/2026 08:15:42')).toBeVisible();
  await boton(page, 'Detalle de CREDITO LIBRE INVERSIÓN').click();
  await expect(page.getByRole('heading', { name: 'PRÉSTAMO' })).toBeVisible();
  await expect(page.getByRole('definition').filter({ hasText: '50100031284' })).toBeVisible();

  await boton(page, 'Volver').last().click();
  await expect(boton(page, 'Detalle de CREDITO EDUCATIVO')).toBeVisible();
  expect(simulador.en('3002').peticiones).toHaveLength(1);
});

test('a search between two dates finds what has moved on the member’s own days', async ({
  app,
  page,
  simulador,
}) => {
  // In London it is the first of June already.
  await page.clock.setSystemTime(new Date('2026-05-31T20:30:00-05:00'));
  const [cuenta] = simulador.banco.socio(ana)!.cuentas;
  asentar(cuenta!, { fecha: new Date(2026, 4, 31, 20), valor: -75.5, descripcion: 'Café' });

  await app.entrar(ana, { pagina: 'producto' });
  await boton(page, 'Depósitos').click();
  await boton(page, 'Número Producto: ****8213').click();
  await boton(page, 'Fecha inicial: 01/Mar/2026').click();
  for (const name of ['May', '30']) await page.getByRole('button', { name, exact: true }).click();
  await boton(page, 'Aceptar').click();
  await expect(boton(page, 'Fecha inicial: 30/May/2026')).toBeVisible();
  await boton(page, 'BUSCAR').click();

  await expect(page.getByRole('listitem').filter({ hasText: 'Café' })).toContainText('$75.50');
  expect(simulador.en('3003').peticiones).toMatchObject([
    { objetoVO: { fechaInicial: '30/05/2026 00:00:00', fechaFinal: '31/05/2026 23:59:59' } },
  ]);
});

test('only those who have no products of a line are told so', async ({ app, page, simulador }) => {
  const lista = simulador.en('3002');
  await app.entrar(carlos, { pagina: 'producto' });
  const sinCupos = page.getByText('No existen cupos');

  lista.fallar(500, 'El sistema central no responde');
  lista.perder();
  lista.responder({ mensajeError: 'Consulta no permitida', resultadosList: { resultado: [] } });
  await boton(page, 'Cupos').click();
  for (const texto of [
    'El sistema central no responde',
    'Al parecer se ha presentado un error.',
    'Consulta no permitida',
  ]) {
    await expect(app.mensaje('Lo sentimos').getByText(texto)).toBeVisible();
    await app.aceptar('Lo sentimos');
    await expect(sinCupos).toHaveCount(0);
    await boton(page, 'Reintentar').click();
  }
  await expect(sinCupos).toBeVisible();
});

for (const respuesta of [{ resultado: 'ERROR', codigoError: 'IBKWS0109' }, { resultado: 'OK' }]) {
  test(`${JSON.stringify(respuesta)} says that there are no products`, async ({
    app,
    page,
    simulador,
  }) => {
    simulador.en('3002').responder(respuesta);
    await app.entrar(ana, { pagina: 'producto' });
    await boton(page, 'Cupos').click();
    await expect(page.getByText('No existen cupos')).toBeVisible();
  });
}

test('who opens the details of no product is told so', async ({ app }) => {
  await app.entrar(ana, {
    pagina: 'producto/detalle-producto',
    parametros: { detalleProducto: 'null' },
  });
  await expect(app.mensaje('Lo sentimos')).toContainText('No existe deposito.');
});

test('a session that has ended leads from the list to the sign-in page', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'producto' });
  simulador.banco.sesiones.clear();
  await boton(page, 'Convenios').click();
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
});

test('a double tap searches once, and a failed search leaves no old movements', async ({
  app,
  page,
  simulador,
}) => {
  const movimientos = simulador.en('3003');
  await app.entrar(ana, { pagina: 'producto' });
  await boton(page, 'Depósitos').click();
  await boton(page, 'Número Producto: ****8213').click();
  await boton(page, 'BUSCAR').dblclick();
  await expect(page.getByText('Pago de nómina').first()).toBeVisible();
  expect(movimientos.peticiones).toHaveLength(1);

  movimientos.perder();
  await boton(page, 'BUSCAR').click();
  await app.aceptar('Lo sentimos');
  await expect(page.getByText('Pago de nómina')).toHaveCount(0);
});

test('a list that fails after the member has left it says nothing', async ({
  app,
  page,
  simulador,
}) => {
  const lista = simulador.en('3002').retener();
  await app.entrar(ana, { pagina: 'producto' });
  await boton(page, 'Cupos').click();
  await lista.llegada;
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await expect(app.mensaje('Danos un momento por favor')).toHaveCount(0);
  await app.atras();
  await expect(page).toHaveURL('/producto');
  const respuesta = page.waitForResponse(/consumir/);
  lista.fallar(500, 'Tarde');
  await respuesta;
  await expect(page.locator('ion-modal')).toHaveCount(0);
});
