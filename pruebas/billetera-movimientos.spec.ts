/*
 * Checks the list of movements and the sending of statements, as seen by the holder of a wallet.
 * Each test enters through the menu, and those about dates set the page's clock first, because the
 * proposed dates depend on it. Prepared answers of the simulator stand for failures and empty
 * results, and its recorded requests show which dates were really asked for.
 */
import { expect, test } from './soporte/billetera';

test('the movements since yesterday are listed, each with its detail', async ({
  app,
  billetera,
  page,
}) => {
  await billetera.entrar('Movimientos', 'Consulta Movimientos', 'BUSCAR');
  const fila = page.locator('app-consulta-movimientos').getByRole('listitem');
  // A list with one pattern demands exactly one row, so a second movement would fail here too.
  await expect(fila).toHaveText([/Transferencia de Mateo Salazar Peña\s*\$56,400\.00/]);
  await fila.click();
  await billetera.responder(
    /Detalle de Movimiento.*Valor de Movimiento: \$56,400.*Saldo Final: \$850,000/,
  );
  await expect(app.boton('BUSCAR')).toBeEnabled();
});

test('a search that fails or finds nothing leaves no rows of an earlier one', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // Locators are looked up anew at every check, so these two serve before and after each search.
  const filas = page.locator('app-consulta-movimientos').getByRole('listitem');
  const vacia = page.getByText('No hay movimientos entre estas fechas.');
  await billetera.entrar('Movimientos', 'Consulta Movimientos', 'BUSCAR');
  // Without a row to begin with, the later count of zero would prove nothing about clearing the
  // list.
  await expect(filas).toHaveCount(1);

  // The technical message must not reach the user, who gets a general one instead.
  simulador
    .en('DAXCMO')
    .responder({ codigoRespuesta: 'DAXCMO_500', mensaje: 'NullPointer', data: '{"mensaje":null}' });
  await app.boton('BUSCAR').click();
  await billetera.responder('Se ha producido un error');
  await expect(filas).toHaveCount(0);
  // A failed search must not pass for one that found nothing.
  await expect(vacia).toHaveCount(0);

  simulador.en('DAXCMO').responder({ codigoRespuesta: 'DAXCMO_200', data: '{}' });
  await app.boton('BUSCAR').click();
  await expect(vacia).toBeVisible();
});

test('an earlier start moves the end to thirty days after it', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // Months count from zero, so this is 15 June 2026, and the proposed start is the day before, 14
  // June.
  await page.clock.setSystemTime(new Date(2026, 5, 15, 12));
  await billetera.entrar('Movimientos', 'Consulta Movimientos');
  await page.getByRole('button', { name: 'Fecha inicial' }).click();
  await page.locator('ion-picker-column-option', { hasText: 'May' }).click();
  // June has no day 31, so its presence shows that the picker has moved to May before the choice
  // is accepted.
  await expect(page.locator('ion-picker-column-option', { hasText: '31' })).toBeAttached();
  await app.boton('Aceptar').click();
  await app.boton('BUSCAR').click();
  // Picking May makes the start 14 May. Thirty days later is 13 June, which replaces the end that
  // was proposed.
  await expect
    .poll(() => simulador.en('DAXCMO').peticiones)
    .toMatchObject([{ fechaInicio: '14-05-2026', fechaFin: '13-06-2026' }]);
});

test('the statement of last month is sent, and one of a month to come is not', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  const hoy = new Date(2026, 4, 15, 12);
  await page.clock.setSystemTime(hoy);
  // The simulator gets the same day as the page, 15 May 2026, so that both agree on which months
  // are over.
  simulador.banco.ponerReloj(hoy);
  await billetera.entrar('Movimientos', 'Solicitar Extracto', 'ENVIAR AL MAIL');
  await billetera.responder('El extracto se ha enviado a su correo');
  await app.elegir('Mes:', 'Junio');
  await app.boton('ENVIAR AL MAIL').click();
  await billetera.responder('El extracto de ese mes aún no está disponible.');
  await app.elegir('Año:', '2025');
  await app.boton('ENVIAR AL MAIL').click();
  await billetera.responder('El extracto se ha enviado a su correo');
  // The proposed month is April, the one before. The year is text as long as it is the proposed
  // one and a number once picked, and the comparison tells the two apart.
  expect(simulador.en('DAXGEX').peticiones).toMatchObject([
    { ano: '2026', mes: '04' },
    { ano: '2026', mes: '06' },
    { ano: 2025, mes: '06' },
  ]);
});
