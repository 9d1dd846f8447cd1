/*
 * Drives the merchant’s side of charging in a browser, while a simulator plays the servers. The
 * tests act on the page, then compare what it shows with the requests that the simulator received
 * or the records that it holds. Services are picked by code through simulador.en, and a failed,
 * held, lost or canned answer is arranged before the click that sends the request. Some tests also
 * edit the simulator’s records directly, to play a buyer who pays or refuses while the merchant’s
 * screen is open. The groups for pending sales and for named buyers open their page in beforeEach,
 * so their tests start from there.
 */
import { cobrosDeDemostracion } from '../simulador/datos/cobros';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import { ana, carlos, tienda, type App } from './soporte/app';
import {
  abrirDesdeElMenu,
  abrirLaTienda,
  cobroEn,
  cobroParaAna,
  qrMostrado,
} from './soporte/cobros';
import { irA } from './soporte/direccion';
import { escanear } from './soporte/escaner';
import { expect, test } from './soporte/prueba';

const cobrado = 'El cobro se realizó correctamente';
/** The key that the next charge gets. */
const nuevo = 7006;

test('a sale goes from the merchant’s QR code to the buyer and back into the history', async ({
  app,
  page,
  simulador,
}) => {
  // Taken before anything is paid, because the check at the end compares Ana’s money with this
  // moment.
  const deAna = app.diferencia(ana);
  await abrirLaTienda(app);
  await app.boton('Ventas').click();
  // The amount is typed with a decimal comma, and the QR code must carry it with a point, as
  // 25000.50.
  await page.getByLabel('Monto').fill('25000,50');
  // Two taps must still make one charge: the check on 407 below matches a list of exactly one
  // request.
  await app.tocarDosVeces('GENERAR QR');
  await expect(app.mensaje(cobrado)).toContainText('El comprador todavía no ha pagado.');
  await app.aceptar(cobrado);
  const { data = '', size } = await qrMostrado(app, 'datosLumira');
  // The last field of the code is the key of the new charge, which ties what Ana scans to the
  // record just made.
  expect([data, size]).toEqual([`700100200302|02/01/2026 09:00:00|25000.50|${nuevo}`, '180x180']);
  expect(simulador.en('407').peticiones).toMatchObject([
    { objetoVO: { identificacion: null, celular: '0', productoDest: '700100200301' } },
  ]);

  await app.entrar(ana, { pagina: 'CompraQR' });
  await app.boton('Registrar Compra').click();
  await escanear(app, data);
  await app.elegir('Número VELORA', /Tivra Ágil/);
  await app.boton('Continuar').click();
  await app.boton('Confirmar').click();
  await app.confirmarConCodigo();
  await app.aceptar('¡Compra Exitosa!');
  // Ana pays more than the price: 25,000.50 plus the charges of 500 and 95 that the sale to a
  // named buyer shows as well, which makes 25,595.50.
  expect(deAna()).toBe(-25_595.5);

  await abrirDesdeElMenu(app, 'Histórico de ventas');
  await page.getByRole('button', { name: /Efectiva\s*\$25,000.50/ }).click();
  await expect(page.getByText('Código de la Transacción: 667006')).toBeVisible();
  await expect(page.getByRole('definition')).toContainText(['0', '$25,000.50', 'Exitosa']);
  // The receipt has a QR code of its own, larger than the one for paying, and it holds just the
  // transaction code that the page also shows as text.
  expect(await qrMostrado(app, 'ComprobanteCompraQR')).toMatchObject({
    data: '667006',
    size: '200x200',
  });
});

test('a sale whose answer was lost shows no code, not even the one before', async ({
  app,
  page,
  simulador,
}) => {
  // The first sale succeeds on purpose: it leaves a code on the page that could wrongly stay there
  // when the second one fails.
  await abrirLaTienda(app);
  await app.boton('Ventas').click();
  await page.getByLabel('Monto').fill('9000');
  await app.boton('GENERAR QR').click();
  await app.aceptar(cobrado);
  // The hold is placed after the first charge and before the second click, so it is the second
  // charge that waits. Its arrival is awaited before going back is tried, which proves that the
  // charge is really under way by then.
  const retenida = simulador.en('407').retener();
  await app.boton('GENERAR QR').click();
  await retenida.llegada;
  // Nobody who got away could see its code any more.
  await app.atrasEnVano();
  // The request has reached the server but its answer is dropped, so the app can’t tell whether
  // the charge exists. It has to say so, show no code and lead to the hub once the message is
  // accepted.
  retenida.perder();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si el cobro se registró');
  await expect(page.locator('app-codigo-qr')).toHaveCount(0);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/ventaPage');
});

test.describe('a pending sale', () => {
  test.beforeEach(({ app }) => abrirDesdeElMenu(app, 'Ventas pendientes por cobrar'));

  test('has no receipt yet, and can be called off', async ({ app, page, simulador }) => {
    await page.getByRole('button', { name: '$48,900.00' }).click();
    await expect(page.getByText('Pago pendiente')).toBeVisible();
    // An unpaid sale has no transaction to prove, so its detail must show no QR code at all.
    await expect(page.locator('app-codigo-qr')).toHaveCount(0);
    await app.atras();
    await expect(page).toHaveURL('/consultarventapendiente');
    await app.eliminarFila('$48,900.00');
    await expect(page.getByText('El cobro se elimino correctamente.')).toBeVisible();
    await app.boton('Aceptar').click();
    await expect(page).toHaveURL('/ProductolumiraPage');
    // The charge stays in the simulator’s records with the state R, the same state that stands for
    // a buyer’s refusal further down.
    expect(cobroEn(simulador, cobroParaAna).estado).toBe('R');
  });

  test('that was paid meanwhile stays paid', async ({ app, page, simulador }) => {
    // The row has to be on the page before the record changes. Otherwise the list could already be
    // read with the sale as paid, and the test would no longer cover a page that is out of date.
    await expect(page.getByText('$48,900.00')).toBeVisible();
    cobroEn(simulador, cobroParaAna).estado = 'E';
    await app.eliminarFila('$48,900.00');
    await expect(app.mensaje('Lo sentimos')).toContainText('El pago ya se realizo');
    // The app must notice the payment before it asks for the removal, so 401 gets no request.
    expect(simulador.en('401').peticiones).toHaveLength(0);
  });

  test('that can’t be read again leads back to the hub', async ({ app, page, simulador }) => {
    // When the charge can’t be read again, its state is unknown, so the app must not go on to 401
    // but return to the hub.
    simulador.en('404').fallar(500, 'Sin servicio');
    await app.eliminarFila('$48,900.00');
    await expect(page.getByRole('heading', { name: /eliminar la Compra/ })).toBeVisible();
    await expect(page).toHaveURL('/ventaPage');
    expect(simulador.en('401').peticiones).toHaveLength(0);
  });
});

test.describe('a sale to a named buyer', () => {
  // One button serves two steps: the first press quotes the sale and looks up the buyer, and the
  // next one charges. EDITAR appears in between and leads back to the form.
  const cobrar = (app: App) => app.boton('REALIZAR COBRO VENTA');
  const numero = ({ page }: App) => page.getByRole('textbox', { name: 'Número' });

  test.beforeEach(async ({ app, page, simulador }) => {
    simulador.ajustar({ metodoComercio: 'producto' });
    await abrirLaTienda(app);
    await app.boton('Ventas').click();
    await page.getByLabel('Monto').fill('30000');
  });

  test('is charged to the holder of the last number typed, and verified until it is paid', async ({
    app,
    page,
    simulador,
  }) => {
    // Gives Carlos the first complete number, so that it has a holder too. If the app kept that
    // buyer after the edit, the charge would carry Carlos’s identification instead of 52112233.
    simulador.banco.socio(carlos)!.cuentas[0]!.numeroProducto = '4010061209';
    await page.getByRole('radio', { name: 'Número Producto' }).check();
    // Nine digits are not enough to enable the button; the tenth, typed next, is.
    await numero(app).fill('401006120');
    await expect(cobrar(app)).toBeDisabled();
    await numero(app).fill('4010061209');
    await cobrar(app).click();
    await app.boton('EDITAR').click();
    await numero(app).fill('4010077440');
    await cobrar(app).click();
    const filas = ['4010077440', '$ 30.000', '$500.00', '$95.00'];
    await expect(page.getByRole('definition')).toHaveText(filas);

    // The commission is asked for again at the moment of charging. With this answer the press ends
    // in a message and sends no charge, which the single request to 407 below confirms; the press
    // after it charges.
    simulador.en('1004').responder({ resultado: 'NO', sedpeComisionesDTO: { montoComision: 0 } });
    await cobrar(app).click();
    await app.aceptar('Información');
    await cobrar(app).click();
    await app.aceptar(cobrado);
    // The total joins the rows once the charge is made: 30,000 + 500 + 95 = 30,595.
    await expect(page.getByRole('definition')).toHaveText([...filas, '$30,595.00']);
    expect(simulador.en('407').peticiones).toMatchObject([
      { objetoVO: { identificacion: '52112233', celular: '4010077440' } },
    ]);

    await app.boton('VERIFICAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('pendiente por aprobación');
    await app.aceptar('Lo sentimos');
    // Plays the buyer’s payment straight in the simulator’s record. The number 42 given here is
    // what the receipt must show as the transaction code.
    Object.assign(cobroEn(simulador, nuevo), { estado: 'E', numOpDestino: 42 });
    await app.boton('VERIFICAR').click();
    await expect(page.getByText('¡Compra Exitosa!')).toBeVisible();
    await app.boton('Aceptar').click();
    await expect(page.getByText('Código de la Transacción: 42')).toBeVisible();
  });

  test('can’t be changed while it is quoted and its buyer is looked up', async ({
    app,
    page,
    simulador,
  }) => {
    await page.getByRole('radio', { name: 'Número Producto' }).check();
    await numero(app).fill('4010077440');
    // Both services are held before the click, so neither can answer before the form has been
    // checked.
    const esperas = ['1004', 'producto/consultar-service'].map((una) =>
      simulador.en(una).retener(),
    );
    await cobrar(app).click();
    // The order matters: the quote arrives first, and each hold is released before the next
    // arrival is awaited. Waiting for both at once would hang if the lookup is sent only after the
    // quote is answered.
    for (const espera of esperas) {
      await espera.llegada;
      await expect(numero(app)).not.toBeEditable();
      await expect(page.getByLabel('Monto')).not.toBeEditable();
      await expect(page.getByRole('radio', { name: 'Código QR' })).toBeDisabled();
      espera.soltar();
    }
    await app.boton('EDITAR').click();
    await expect(numero(app)).toBeEditable();
  });

  test('can’t be charged before the end of the one before it', async ({ app, page, simulador }) => {
    // Fills in the whole form, the amount included, because it also runs on a page opened afresh.
    // It ends when EDITAR is enabled, that is, when the quote is finished and the next press would
    // charge.
    const preparar = async () => {
      await page.getByRole('radio', { name: 'Número Producto' }).check();
      await numero(app).fill('4010077440');
      await page.getByLabel('Monto').fill('30000');
      await cobrar(app).click();
      await expect(app.boton('EDITAR')).toBeEnabled();
    };
    await preparar();
    const retenida = simulador.en('407').retener();
    await cobrar(app).click();
    await retenida.llegada;
    // The merchant leaves while the first charge is still unanswered, and then prepares a second
    // one.
    await app.atrasDuranteLaEspera();
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await app.atras();
    await app.boton('Ventas').click();
    await preparar();
    // The form is complete and quoted, so the only thing that keeps the button disabled is the
    // first charge. Once its answer is released and its message accepted, the button comes back.
    await expect(cobrar(app)).toBeDisabled();
    retenida.soltar();
    await app.aceptar(cobrado);
    await expect(cobrar(app)).toBeEnabled();
  });

  test('whose answer was lost leads to where it can be looked for', async ({
    app,
    page,
    simulador,
  }) => {
    await page.getByRole('radio', { name: 'Número Producto' }).check();
    await numero(app).fill('4010077440');
    await cobrar(app).click();
    // Without this wait the next click could land while the quote is still running and never send
    // the charge whose answer is to be lost.
    await expect(app.boton('EDITAR')).toBeEnabled();
    simulador.en('407').perder();
    await cobrar(app).click();
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/ventaPage');
  });

  test('takes the buyer from their QR code, and hears of their refusal', async ({
    app,
    page,
    simulador,
  }) => {
    await page.getByRole('radio', { name: 'Código QR' }).check();
    await app.boton('ESCANEAR').click();
    // The fifth field, 52223344, is the identification that the charge must end up with.
    await escanear(app, `057:${carlos}:0001:Carlos:52223344:0A`);
    // Scanning alone is not enough to charge; a number has to be typed as well.
    await expect(cobrar(app)).toBeDisabled();
    await page.getByRole('radio', { name: 'Número Producto' }).check();
    await numero(app).fill(carlos);
    await cobrar(app).click();
    await expect(app.boton('EDITAR')).toBeEnabled();
    await cobrar(app).click();
    await app.aceptar(cobrado);
    expect(cobroEn(simulador, nuevo).identificacion).toBe('52223344');
    // The scanned code has already told who the buyer is, so typing the same buyer’s number must
    // not cause a lookup.
    expect(simulador.en('producto/consultar-service').peticiones).toHaveLength(0);

    cobroEn(simulador, nuevo).estado = 'R';
    await app.boton('VERIFICAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('El Cliente ha rechazado la venta.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/ventaPage');
  });
});

test('a history that can’t be read is told on the hub', async ({ app, page, simulador }) => {
  simulador.en('403').fallar(500, 'Sin servicio');
  await abrirDesdeElMenu(app, 'Histórico de ventas');
  await expect(app.mensaje('Lo sentimos')).toContainText('Sin servicio');
  await expect(page).toHaveURL('/ventaPage');
  await app.aceptar('Lo sentimos');
});

test('a history whose list is null has no sales', async ({ app, page, simulador }) => {
  // The list is null rather than empty, and the page must treat both as no sales instead of
  // failing.
  simulador.en('403').responder({ resultadosList: { resultado: null } });
  await abrirDesdeElMenu(app, 'Histórico de ventas');
  await expect(page.getByText('Al momento no tienes ventas registradas')).toBeVisible();
});

test('the next member finds none of the merchant’s accounts', async ({ app, page, simulador }) => {
  await abrirLaTienda(app);
  await app.boton('Cerrar Sesion').click();
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
  // Counted once Ana is in, so that the merchant’s own requests to 202 don’t disturb the
  // comparison at the end.
  const pedidas = simulador.en('202').peticiones.length;
  await irA(page, '/ProductolumiraPage');
  await expect(page.getByText('Última vista:')).toBeVisible();
  // Waits until nothing on the page is loading. Counting earlier could miss a request that was
  // about to be sent, and the test would pass for the wrong reason.
  await expect(page.locator('page-productolumirapage [aria-busy=true]')).toHaveCount(0);
  expect(simulador.en('202').peticiones).toHaveLength(pedidas);
  await expect(app.boton('Cuenta de ventas - 0301')).toHaveCount(0);
});

test('an account shows the paid sales of the last 30 days', async ({ app, page, simulador }) => {
  await abrirLaTienda(app);
  await app.boton('Cuenta de ventas - 0301').click();
  await app.boton('BUSCAR').click();
  const movimientos = [/\$23500\s*TIVRA AGIL-8213/, /\$86400/];
  await expect(page.getByRole('listitem')).toHaveText(movimientos);

  // Empties the ledger in place, so the simulator itself now finds no sales. Its answer brings a
  // message, and the rows of the earlier search stay.
  simulador.banco.libro(cobrosDeDemostracion).length = 0;
  await app.boton('BUSCAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('No reportas movimientos');
  await app.aceptar('Lo sentimos');
  await expect(page.getByRole('listitem')).toHaveText(movimientos);

  // Here the answer is OK with an empty list. The message is accepted in the same way, but this
  // time the old rows must go.
  simulador.en('301').responder({ resultado: 'OK', resultadosList: { resultado: [] } });
  await app.boton('BUSCAR').click();
  await app.aceptar('Lo sentimos');
  await expect(page.getByRole('listitem')).toHaveCount(0);
});

test('an agent’s home shows the limit and the agent’s operations', async ({
  app,
  page,
  simulador,
}) => {
  // The role is changed before signing in, since the home page that opens depends on it.
  simulador.banco.socio(carlos)!.usuario.defaultRol = 140001;
  simulador.en('1002').responder({
    sedpeCupoCorrespDTO: { cupoTotal: 5_000_000, cupoDisponible: 5_000_000, cupoUtilizado: 0 },
  });
  await app.entrar(carlos, { pagina: 'ProductolumiraPage' });
  await expect(page.getByRole('definition')).toHaveText([
    '$5,000,000.00',
    '$5,000,000.00',
    '$0.00',
  ]);
  await expect(
    page.getByRole('navigation', { name: 'Operaciones' }).getByRole('button'),
  ).toHaveText(['Enviar Giro', 'Cargar Cuenta', 'Cobro Giro']);
});

test('the point home finds out that its session has ended', async ({ app, page, simulador }) => {
  // The app shows its own wording for this failure rather than the server’s text, and then goes to
  // the sign-in page.
  simulador.en('3002').fallar(406, 'Sin sesión');
  await app.ingresar(tienda);
  await expect(app.mensaje('Lo sentimos')).toContainText('No se encontró sesión activa');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
});

test.describe('a phone that is no terminal', () => {
  test('becomes one with the right codes, and opens the app only at the next sign-in', async ({
    app,
    page,
    simulador,
  }) => {
    const consultar = async (comercio: string, punto: string) => {
      await page.getByLabel('Código comercio').fill(comercio);
      await page.getByLabel('Código punto de venta').fill(punto);
      await app.boton('CONSULTAR').click();
    };
    // CONTINUAR is pressed twice: the first press locks the code, the second sends it. The wait
    // between them makes sure that the second press meets the locked form.
    const activar = async (codigo: string) => {
      await page.getByLabel('Código de seguridad').fill(codigo);
      await app.boton('CONTINUAR').click();
      await expect(page.getByLabel('Código de seguridad')).not.toBeEditable();
      await app.boton('CONTINUAR').click();
    };
    // Removes the terminal registered for this browser’s device, so the merchant’s sign-in is met
    // with a message and the registration form.
    delete simulador.banco.datafonos[equipoDelNavegador.uuid];
    await app.ingresar(tienda);
    await app.aceptar('Lo sentimos');

    await consultar('1001', '99');
    await expect(app.mensaje('Lo sentimos')).toContainText('Valida la información ingresada');
    await app.aceptar('Lo sentimos');
    // A refused query empties the form, so the codes have to be typed again.
    await expect(page.getByLabel('Código comercio')).toHaveValue('');

    await consultar('1001', '01');
    await expect(page.getByText('Completa los datos')).toBeVisible();
    await app.elegir('Datáfono', 'Domicilios');
    await activar('0000');
    await expect(app.mensaje('Lo sentimos')).toContainText('El datáfono no quedó activado.');
    await app.aceptar('Lo sentimos');
    await activar('2468');
    await app.aceptar('¡Registro Exitoso!');
    await expect(page).toHaveURL('/login');
    // Polled because the session may be closed a moment after the page has changed.
    await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
    // Two codes were tried and CONTINUAR was pressed four times, yet 107 got two requests: one for
    // the wrong code and one for the right one.
    expect(simulador.en('107').peticiones).toHaveLength(2);
    expect(simulador.banco.datafonos[equipoDelNavegador.uuid]?.ibktrnDatafonoId).toBe(9002);

    await app.enviarIngreso(tienda);
    await expect(page).toHaveURL('/ProductolumiraPage');
  });

  test('is not registered by a client', async ({ app, page }) => {
    await app.entrar(ana);
    // Goes straight to the address, because the page must be closed to a client even without a
    // menu entry that leads there.
    await irA(page, '/registrar-datafono');
    await expect(page).toHaveURL('/login');
    await expect(page.locator('page-registrar-datafono')).toHaveCount(0);
  });
});
