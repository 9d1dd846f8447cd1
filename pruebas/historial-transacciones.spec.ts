/*
 * Checks the search in a member's transfer history: the range of dates it asks for, how a row is
 * shown, and what happens to the rows when a later search fails. Before each test the clock is
 * fixed, one transfer is put into the simulated bank and the history is opened, with no search
 * made yet.
 */
import type { Simulador } from '../simulador/simulador';
import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

const historial = 'transferencia/listar-service';

function transferir(simulador: Simulador, fechaTransferencia: string): void {
  // The destination number ends in a space, yet the row must show 2094, so the last four digits
  // have to be counted without it.
  simulador.banco.socio(ana)!.transferencias.push({
    fechaTransferencia,
    cuentaOrigenIdR: 'TIVRA AGIL',
    productoOrigen: '40100458213',
    cuentaDestinoIdR: 'Carlos',
    productoDest: '40100612094 ',
    montoTransferir: 1500,
    estadoR: 'Procesada',
  });
}

test.beforeEach(async ({ app, page, simulador }) => {
  // Half past eight in the evening at this offset is already 1 June in UTC. A range reckoned in
  // UTC would end a day late.
  await page.clock.setSystemTime(new Date('2026-05-31T20:30:00-05:00'));
  transferir(simulador, '31/05/2026 20:15:00');
  await app.entrar(ana, { pagina: 'transferenciaPage' });
  await page.getByRole('button', { name: 'Historial' }).click();
});

test('a member finds their transfers of the last 91 days, with one request for a double tap', async ({
  page,
  simulador,
}) => {
  const buscar = page.getByRole('button', { name: 'BUSCAR' });
  await expect(buscar).toBeVisible();
  // Opening the history sends nothing. The first request comes from the button.
  expect(simulador.en(historial).peticiones).toHaveLength(0);
  await buscar.dblclick();
  const fila = page.getByRole('listitem');
  await expect(fila).toHaveCount(1);
  for (const texto of [
    '31-05-2026',
    'Tx desde la cuenta TIVRA AGIL ***8213 hacia la cuenta Carlos *** 2094',
    '$1,500.00',
    'Procesada',
  ]) {
    await expect(fila).toContainText(texto);
  }
  // A list of one also proves that the double tap sent a single request. 91 days back from 31 May
  // is 1 March, and both days are covered in full.
  expect(simulador.en(historial).peticiones).toMatchObject([
    { objetoVO: { fechaInicial: '01/03/2026 00:00:00', fechaFinal: '31/05/2026 23:59:59' } },
  ]);
});

test('only a search that found nothing clears the transfers shown before', async ({
  app,
  page,
  simulador,
}) => {
  const buscar = page.getByRole('button', { name: 'BUSCAR' });
  const fila = page.getByRole('listitem');
  await buscar.click();
  await expect(fila).toHaveCount(1);

  // The four answers are used up in this order, one per search. The last has an empty list but no
  // OK, so it counts as a failure and not as nothing found.
  simulador.en(historial).responder({ resultado: 'ERROR', mensajeError: 'Consulta no permitida' });
  simulador.en(historial).fallar(503);
  simulador.en(historial).responder({ mensaje: 'Servicio en mantenimiento' });
  simulador.en(historial).responder({ resultadosList: { resultado: [] } });
  for (const texto of [
    'Consulta no permitida',
    'no tenemos servicio',
    'Servicio en mantenimiento',
    'no tenemos servicio',
  ]) {
    await buscar.click();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    // The row from the first search must survive each failure.
    await expect(fila).toHaveCount(1);
  }

  // With no prepared answers left, the simulator answers from the member's own data, which is now
  // a genuine empty result.
  simulador.banco.socio(ana)!.transferencias = [];
  await buscar.click();
  await expect(page.getByText('No hay transferencias entre estas fechas.')).toBeVisible();
  await expect(fila).toHaveCount(0);
});
