/*
 * Serves lists of 200 records and checks that the first rows show before the rest are drawn, while
 * the last one can still be reached. A table pairs a list with the operation that feeds it, the
 * member its rows show and the steps that open it, so that one test body covers the five of them.
 * The tests after the loop search contacts that have no row yet, and come back to a list expecting
 * the same row in view. Answers and stored contacts have to be in place before a list is opened,
 * because opening it is what reads them.
 */
import type { Locator } from '@playwright/test';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/billetera';
import { abrirDesdeElMenu, abrirLaTienda } from './soporte/cobros';

/**
 * Partial and full drawing are told apart by this number: fewer than 100 rows at first, exactly
 * 200 once the end was reached.
 */
const cuantas = 200;

/** As many records, each of which tells its place in this member. */
const registros = (miembro: string, resto = {}) =>
  Array.from({ length: cuantas }, (_, lugar) => ({ ...resto, [miembro]: `Fila ${lugar + 1}` }));

/**
 * Finds rows that exist in the page, in view or not, so its count tells how many have been drawn.
 */
const filas = ({ page }: App) => page.getByText(/Fila \d+/);
/**
 * A string matches as part of a text, but 200 is the highest number, so no other row can hold it.
 */
const ultima = ({ page }: App) => page.getByText(`Fila ${cuantas}`);

/** Goes from one last row to the next, as a finger and a screen reader do. */
async function llegarA(fila: Locator, app: App): Promise<void> {
  // A round scrolls to the row that is last at that moment, which makes the list add more, and
  // then gives the wanted row 100 ms to be in view. The interval of 0 starts the next round
  // without a pause.
  await expect(async () => {
    await filas(app).last().scrollIntoViewIfNeeded();
    await expect(fila).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
}

const abrirHistorico = (app: App) => abrirDesdeElMenu(app, 'Histórico de ventas');

async function abrirLinea(app: App): Promise<void> {
  await app.entrar(ana, { pagina: 'gestionar-trj-Dax' });
  await app.page.getByRole('button', { name: '****7719' }).click();
  await app.page.getByRole('tab', { name: 'Movimientos' }).click();
}

async function buscarMes(app: App): Promise<void> {
  await app.entrar(ana, { pagina: 'listartarjetacredito' });
  await app.page.getByRole('button', { name: 'Velora Clásica' }).click();
  await app.boton('Movimientos').click();
  // The year follows the calendar, and January has begun whatever the day on which the test runs.
  await app.elegir('Año', String(new Date().getFullYear()));
  await app.elegir('Mes', 'Enero');
  await app.boton('BUSCAR').click();
}

/**
 * The third entry has to be the member that the page writes in its rows, or no text would read
 * "Fila 1".
 */
const listas: [lista: string, operacion: string, miembro: string, (app: App) => Promise<void>][] = [
  ['a shop’s sales', '403', 'celular', abrirHistorico],
  [
    'the sales paid into an account',
    '301',
    'cuentaOrigenIdR',
    async (app) => {
      await abrirLaTienda(app);
      await app.boton('Cuenta de ventas - 0301').click();
      await app.boton('BUSCAR').click();
    },
  ],
  [
    'the movements of a line',
    'tarjetacredito/listarMovimientosTrjDax-service',
    'descripcion',
    abrirLinea,
  ],
  [
    'a credit card’s month',
    'tarjetacredito/consultaMovimientoTarjeta-service',
    'descripcionMvto',
    buscarMes,
  ],
  [
    'payment slips',
    'pagos/consultar-confeccion-pagos',
    'estadoDesc',
    async (app) => {
      await app.entrar(ana, { pagina: 'historial-pagos-consignaciones' });
      // The search is pressed only when the filter has its four options, so it doesn't run into
      // their loading.
      await expect(app.page.locator('ion-select-option')).toHaveCount(4);
      await app.boton('BUSCAR').click();
    },
  ],
];

for (const [lista, operacion, miembro, abrir] of listas) {
  test(`${lista}: the first rows don’t wait for the last one, which can be reached`, async ({
    app,
    simulador,
  }) => {
    const resultado = registros(miembro);
    // The same records go out under two members, so one answer fits the whole table whichever of
    // them a page reads.
    simulador.en(operacion).responder({
      resultado: 'OK',
      resultadosList: { resultado },
      ConfeccionPagoRtaList: resultado,
    });
    await abrir(app);
    await expect(filas(app).first()).toBeVisible();
    // count() doesn't wait, so the visible first row has to come before it. Fewer than 100 of 200
    // shows that the rest was put off.
    expect(await filas(app).count()).toBeLessThan(cuantas / 2);
    await llegarA(ultima(app), app);
    // Rows already passed stay in the page: reaching the end leaves all 200, not just the last
    // batch.
    await expect(filas(app)).toHaveCount(cuantas);
  });
}

test('a search goes through contacts that are not drawn yet', async ({ app, billetera, page }) => {
  await billetera.entrar('Transferencias', 'Envía entre ZUNA', 'Buscar en contactos o favoritos');
  const contactos = registros('nombre', { numero: '3200000000' });
  await page.evaluate(
    (todos) => localStorage.setItem('contactos', todos),
    JSON.stringify(contactos),
  );
  await app.boton('Listar contactos').click();
  await expect(filas(app).first()).toBeVisible();
  expect(await filas(app).count()).toBeLessThan(cuantas / 2);
  // Row 200 can't be among the fewer than 100 drawn so far, so the match has to come from the
  // records. The small "f" also shows that case doesn't matter.
  await page.getByRole('searchbox').fill(`fila ${cuantas}`);
  await expect(filas(app)).toHaveText([`Fila ${cuantas}`]);
});

test('who comes back from a sale’s receipt finds the list where they left it', async ({
  app,
  page,
  simulador,
}) => {
  const resultado = registros('celular', { estado: 'E' });
  simulador.en('403').responder({ resultadosList: { resultado } });
  await abrirHistorico(app);
  // Row 120 lies beyond the rows drawn at first, so a list built anew from its start would not
  // have it in view.
  const venta = page.getByRole('heading', { name: 'Fila 120' });
  await llegarA(venta, app);
  await venta.click();
  await expect(page.getByText('Comprobante de la venta')).toBeVisible();
  await app.atras();
  await expect(venta).toBeInViewport();
});

test('who changes a movement of a line finds the list where they left it', async ({
  app,
  page,
  simulador,
}) => {
  const resultado = registros('descripcion', { tipoMovimiento: '-', numeroOperacion: 1 });
  simulador
    .en('tarjetacredito/listarMovimientosTrjDax-service')
    .responder({ resultado: 'OK', resultadosList: { resultado } });
  simulador.en('tarjetacredito/cambiarPlazoCuotas-service').responder({ resultado: 'OK' });
  await abrirLinea(app);
  const movimiento = page.getByRole('button', { name: 'Ver detalle, Fila 120' });
  await llegarA(movimiento, app);
  await movimiento.click();
  // The detail has to have taken the list's place before the test goes on, or the later check
  // could pass without any return.
  await expect(movimiento).toBeHidden();
  await app.boton('Cambiar plazo').click();
  await app.elegir('Cuotas', '12 - Cuotas');
  await app.boton('Aceptar').click();
  await app.aceptar('¡Actualización Exitosa!');
  // Looked for inside the content, so that a button of the same name elsewhere in the page is not
  // taken.
  await page.locator('ion-content').getByRole('button', { name: 'Volver' }).click();
  await expect(movimiento).toBeInViewport();
});
