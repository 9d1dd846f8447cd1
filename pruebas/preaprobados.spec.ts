import { libroCreditos } from '../simulador/datos/creditos';
import { ana, type App } from './soporte/app';
import { aceptarMarco, aviso, contestar, dato, elegir, respuestasDeAna } from './soporte/creditos';
import { expect, test } from './soporte/prueba';

const abrirOferta = (app: App) =>
  app.entrar(ana, { pagina: 'pre-aprobados', parametros: { entidadId: '14' } });

async function solicitarEnCuenta(app: App): Promise<void> {
  await elegir(app, 'Forma desembolso', 'Abono cuenta propia');
  await expect(app.boton('SOLICITAR')).toBeDisabled();
  await elegir(app, 'Cuenta destino', '40100458213-TIVRA AGIL');
  await app.boton('SOLICITAR').click();
  await app.confirmarConCodigo();
}

test('an announced offer is taken for less, and paid into the chosen account', async ({
  app,
  page,
  simulador,
}) => {
  test.slow();
  const abonado = app.diferencia(ana);
  await app.entrar(ana, { anuncios: true });
  await app.boton('Anuncio siguiente').click();
  await app.boton('Aceptar').click();
  await expect(page).toHaveURL(/marco-legal-preaprobado/);
  await expect(page.locator('app-anuncios')).toHaveCount(0);
  await aceptarMarco(app);

  await page.getByLabel('Monto Aprobado').fill('1500000,01');
  await app.boton('SIMULAR CRÉDITO').click();
  await expect(app.mensaje('Crédito')).toContainText('superior al aprobado');
  await app.boton('OK').click();
  await page.getByLabel('Monto Aprobado').fill('1200000');
  await app.boton('SIMULAR CRÉDITO').click();
  await expect(dato(app, 'Tasa E.A.:')).toHaveText('16.9%');
  await app.boton('CONFIRMAR').click();
  await app.confirmarConCodigo();
  await contestar(app, respuestasDeAna);
  await solicitarEnCuenta(app);

  await expect(aviso(app, 'Solicitud de Crédito')).toContainText('Tu crédito fue aprobado');
  await expect(page).toHaveURL(/home$/);
  expect(abonado()).toBe(1_200_000);
  expect(simulador.banco.libro(libroCreditos).solicitudes).toMatchObject([
    {
      plazo: 12,
      entidadIdPreaprobado: '14',
      complementoRuta: 'Sol_Cre_7301',
      desembolso: { cuentaDestinoId2: '40100458213' },
    },
  ]);
});

test('a revolving offer takes a payment day and no account, and the way back skips a proof that asked nothing', async ({
  app,
  page,
  simulador,
}) => {
  const { ofertas, identidad, solicitudes } = simulador.banco.libro(libroCreditos);
  Object.assign(ofertas.get(ana)!, { tipoCredito: 'R', prdProductoId: 279 });
  identidad.activo = false;
  await abrirOferta(app);
  await expect(app.boton('SIMULAR CRÉDITO')).toBeDisabled();
  await elegir(app, 'Día de pago', '20');
  await app.boton('SIMULAR CRÉDITO').click();
  await expect(dato(app, 'Monto:')).toHaveText('$1,500,000.00');
  await app.boton('CONFIRMAR').click();
  await expect(app.boton('SOLICITAR')).toBeEnabled();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await app.atras();
  await expect(page).toHaveURL(/pre-aprobados\?entidadId=14/);

  await app.boton('CONFIRMAR').click();
  await app.boton('SOLICITAR').click();
  await app.confirmarConCodigo();
  await expect(aviso(app, 'Solicitud de Crédito')).toContainText('Tu crédito fue aprobado');
  expect(solicitudes).toMatchObject([{ plazo: 36, cpoPeriodicidadId: 2 }]);
  expect(solicitudes[0]!['desembolso']).toEqual({
    transferencia: 'N',
    transferenciaTerceros: 'N',
    cancelacionCreditos: 'N',
    valor: 1_500_000,
  });
});

test('a member without an offer is told so, and led home', async ({ app, page, simulador }) => {
  simulador.banco.libro(libroCreditos).ofertas.clear();
  await abrirOferta(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('no tienes un crédito pre-aprobado');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/home$/);
});

test("the payment days' failure does not take the offer's away", async ({
  app,
  page,
  simulador,
}) => {
  simulador.en('ibktrnsolicitudcredito/consultaCredito-por-entidad-service').fallar(500, 'Caído.');
  const dias = simulador.en('cpoperiodicidad/listar-service').retener();
  await abrirOferta(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('Caído.');
  const respuesta = page.waitForResponse(/cpoperiodicidad/);
  dias.fallar(503);
  await (await respuesta).finished();
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/solicitudes$/);
});

test('the fixed offer is requested for the amount and the instalments that were simulated', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'credito-preaprobado' });
  await page.getByLabel('Monto Asignado').fill('800000');
  await page.getByLabel('Número de cuotas').fill('10');
  simulador
    .en('ibktrnsolicitudcredito/simulacionCredito-service')
    .responder({ resultado: 'ERROR' });
  await app.boton('SIMULAR CRÉDITO').click();
  await app.aceptar('Lo sentimos');
  await app.boton('SIMULAR CRÉDITO').click();
  await expect(dato(app, 'Cuotas:')).toHaveText('10');
  await app.boton('CONFIRMAR').click();
  await solicitarEnCuenta(app);
  await expect(aviso(app, 'Solicitud de Crédito')).toContainText('en estudio');
  expect(simulador.banco.libro(libroCreditos).solicitudes).toMatchObject([
    { monto: 800_000, plazo: 10, tasa: 28.58, ibkadmLineaId: 179, desembolso: { valor: 800_000 } },
  ]);
});
