/*
 * Walks a member through paying, rejecting and showing QR charges in the browser, while a
 * simulated back end answers. The helpers at the top cut the way to a payment into pieces:
 * scanning up to the summary, confirming with a code, reaching the pending list, opening a charge
 * there and paying it. A test sets up failures, refusals and held answers in the simulator before
 * the step that asks for them, since the next requests use them up in order. Afterwards it
 * compares what the screen said with the simulator's charge, its requests and the change in a
 * balance.
 */
import { ana, tienda, type App } from './soporte/app';
import { cobroConQr, cobroEn, cobroParaAna, qrMostrado } from './soporte/cobros';
import { escanear } from './soporte/escaner';
import { expect, test } from './soporte/prueba';

/** Scans the shop's waiting code, and goes on to the last press. */
async function escanearYContinuar(app: App): Promise<void> {
  await app.entrar(ana, { pagina: 'CompraQR' });
  await app.boton('Registrar Compra').click();
  // The first three fields disagree with the charge that the simulator holds; the last one names
  // it. The first test then expects the simulator's date and $15,000.00 on the page, so nothing
  // shown may come from the code's other fields.
  await escanear(app, `999|ayer|1|${cobroConQr}`);
  await app.elegir('Número VELORA', 'Tivra Ágil - 40100458213');
  await app.boton('Continuar').click();
  // Callers change the charge or the balance right after this helper, so it must not return before
  // the summary stands there. Otherwise the change could slip in before the charge was first read.
  await expect(app.page.getByRole('heading', { name: 'Ahora confirma la compra' })).toBeVisible();
}

async function confirmar(app: App): Promise<void> {
  // Ends once the code has been given, not once the payment is through. The caller has to wait for
  // the message it expects.
  await app.boton('Confirmar').click();
  await app.confirmarConCodigo();
}

/** From any page to the charges that wait for Ana. */
async function verPendientes(app: App): Promise<void> {
  await app.boton('Menú').click();
  // The name is matched as a part of the whole, so outside the menu "Compras" would also fit
  // "Compras por pagar" and "Compras realizadas".
  await app.page.locator('app-menu-sesion').getByRole('button', { name: 'Compras' }).click();
  await app.boton('Compras por pagar').click();
  await expect(app.page).toHaveURL('/pendiente-compra');
}

/**
 * Finds the charge by its amount, without the fee. This works as long as one button on the page
 * bears $48,900.00.
 */
const abrirElDeAna = ({ page }: App) => page.getByRole('button', { name: '$48,900.00' }).click();

/**
 * Needs the charge to be open with no message over it. Several tests rely on that: a warning left
 * standing would block the choice of the account and fail the test here.
 */
async function pagarElAbierto(app: App): Promise<void> {
  await app.elegir('Número VELORA', /Tivra Ágil/);
  await app.boton('Continuar').click();
  await confirmar(app);
}

const enDuda = 'no sabemos si el pago se realizó';

test('a scanned charge is paid as the back end has it, whatever its code says', async ({
  app,
  page,
  simulador,
}) => {
  // Taken before anything is paid, because deAna() later gives the change since this moment.
  const deAna = app.diferencia(ana, 1);
  await escanearYContinuar(app);
  await app.boton('Editar').click();
  await app.elegir('Número VELORA', /Tivra Más/);
  // This press takes the new account back to the summary. The payment starts with confirmar below,
  // which presses the button of the same name again.
  await app.boton('Confirmar').click();
  // A list given to toHaveText fixes the number and the order of the rows too. The total is 15,000
  // + 500 + 95 = 15,595, which is also what leaves the account below.
  await expect(page.getByRole('definition')).toHaveText([
    'Tienda',
    cobroEn(simulador, cobroConQr).fechaTransferencia,
    '$15,000.00',
    '$500.00',
    '$95.00',
    '$15,595.00',
    'Tivra Más - 7440',
  ]);
  await confirmar(app);
  await app.aceptar('¡Compra Exitosa!');
  await expect(page).toHaveURL('/CompraQR');
  expect(deAna()).toBe(-15_595);

  await app.boton('Compras realizadas').click();
  await page.getByRole('button', { name: '$15,000.00' }).click();
  await expect(page.getByText('Código Transacción: 557005')).toBeVisible();
  await expect(page.getByRole('definition').last()).toHaveText('Exitosa');
  expect(await qrMostrado(app, 'ComprobanteCompraQR')).toMatchObject({ data: '557005' });
});

test('a pending charge shows its fee first, and is paid to the business', async ({
  app,
  page,
  simulador,
}) => {
  const deAna = app.diferencia(ana);
  await app.entrar(ana, { pagina: 'compra' });
  await app.boton('Compras por pagar').click();
  // Has to be set before the charge is opened, as opening it asks for the quote. The failure
  // serves one request, so the one sent by Reintentar is answered normally.
  simulador.en('1004').fallar(503);
  await abrirElDeAna(app);
  await app.aceptar('Lo sentimos');
  // Nobody pays what they have not seen.
  await expect(app.boton('Continuar')).toHaveCount(0);
  await app.boton('Reintentar').click();
  // The last row is the total with the fee: 48,900 + 595 = 49,495.
  await expect(page.getByRole('definition').last()).toHaveText('$49,495.00');
  await pagarElAbierto(app);
  await app.aceptar('¡Compra Exitosa!');
  expect(deAna()).toBe(-49_495);
  // One request failed and one was repeated by hand; paying does not ask for a third quote.
  expect(simulador.en('1004').peticiones).toHaveLength(2);
  // A list in toMatchObject must also agree in length, so this proves a single payment as well as
  // whom it went to.
  expect(simulador.en('8008').peticiones).toMatchObject([
    { objetoVO: { tipoIdentificacionDest: 2, identificacionDest: '900123456' } },
  ]);
  expect(cobroEn(simulador, cobroParaAna).estado).toBe('E');
});

test('a refused quote leaves the purchase on the screen, and no way to pay it', async ({
  app,
  page,
  simulador,
}) => {
  // Unlike the 503 in the test before, this is a proper answer that carries a refusal, and its own
  // text has to reach the member.
  simulador.en('1004').responder({ mensajeError: 'Sin tarifa' });
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await abrirElDeAna(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('Sin tarifa');
  await app.aceptar('Lo sentimos');
  // Without a quote the last row is the bare amount. After the retry it becomes the total of
  // $49,495.00, and Continuar appears with it.
  await expect(page.getByRole('definition').last()).toHaveText('$48,900.00');
  await expect(app.boton('Continuar')).toHaveCount(0);
  await app.boton('Reintentar').click();
  await expect(page.getByRole('definition').last()).toHaveText('$49,495.00');
  await expect(app.boton('Continuar')).toBeVisible();
});

test('accounts that are refused are not told as none', async ({ app, page, simulador }) => {
  simulador.en('8002').responder({ resultado: 'ERROR', mensajeError: 'En mantenimiento' });
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await abrirElDeAna(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('En mantenimiento');
  await app.aceptar('Lo sentimos');
  // The member is led away rather than left on a charge with an empty choice of accounts, which
  // would read as having none.
  await expect(page).toHaveURL('/home');
});

for (const [estado, texto] of [
  ['E', 'Este cobro ya fue pagado.'],
  ['R', 'Este cobro ya fue rechazado.'],
] as const) {
  test(`a charge that is opened in the state ${estado} is not offered`, async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'pendiente-compra' });
    // The list has to be read before the state changes, so that the press below meets a row that
    // is out of date.
    await expect(page.getByText('$48,900.00')).toBeVisible();
    cobroEn(simulador, cobroParaAna).estado = estado;
    await abrirElDeAna(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await expect(app.boton('Continuar')).toHaveCount(0);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/compra');
    expect(simulador.en('808').peticiones).toEqual([]);
  });

  test(`a charge that gets into the state ${estado} while its buyer confirms stays closed`, async ({
    app,
    simulador,
  }) => {
    const deAna = app.diferencia(ana);
    await escanearYContinuar(app);
    // The summary is already on the screen, so the new state can be noticed only by what happens
    // after Confirmar.
    cobroEn(simulador, cobroConQr).estado = estado;
    await confirmar(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    // For a rejected charge this shows that the attempt did not turn "R" into "E"; the balance
    // shows that no money left either.
    expect(cobroEn(simulador, cobroConQr).estado).toBe(estado);
    expect(deAna()).toBe(0);
  });
}

test('a charge whose money has moved is finished, although it was called off since', async ({
  app,
  simulador,
}) => {
  const deAna = app.diferencia(ana);
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await abrirElDeAna(app);
  // The payment itself goes through and the request after it fails, so the money has moved while
  // the charge still counts as pending.
  simulador.en('809').fallar(500);
  await pagarElAbierto(app);
  await app.aceptar('Lo sentimos');
  await verPendientes(app);
  await expect(app.page.getByRole('button', { name: '$48,900.00' })).toBeVisible();
  // Changed while the row is already listed. From here the charge looks rejected, although its
  // money left the account before.
  cobroEn(simulador, cobroParaAna).estado = 'R';
  await abrirElDeAna(app);
  await pagarElAbierto(app);
  await app.aceptar('¡Compra Exitosa!');
  // The second round finishes the first instead of paying anew: the change is -49,495 and not
  // -98,990.
  expect(deAna()).toBe(-49_495);
  expect(cobroEn(simulador, cobroParaAna).estado).toBe('E');
});

test('a payment that the end of the session has cut off stays in doubt, also after a later refusal', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await abrirElDeAna(app);
  const retenida = simulador.en('8008').retener();
  await pagarElAbierto(app);
  // The payment must be on its way before the clock moves; otherwise the session would end with
  // nothing sent and nothing in doubt.
  await retenida.llegada;
  // The page runs on a clock that the test moves: 301,000 ms are one second more than five
  // minutes.
  await page.clock.fastForward(301_000);
  await expect(page).toHaveURL('/login');
  // Let go only after the login page has come, so the answer arrives when nobody waits for it any
  // more.
  retenida.soltar();
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
  // The side menu comes late.
  await page.clock.fastForward(1000);

  // Leaves the charge open behind the accepted warning, which is why pagarElAbierto can follow
  // without opening it again.
  const abrirYLeer = async () => {
    await verPendientes(app);
    await abrirElDeAna(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(enDuda);
    await app.aceptar('Lo sentimos');
  };
  await abrirYLeer();
  simulador.en('8008').responder({ mensajeError: 'Cuenta bloqueada' });
  await pagarElAbierto(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('Cuenta bloqueada');
  await app.aceptar('Lo sentimos');
  // The refusal speaks for the second attempt alone. What became of the first is still unknown, so
  // the warning has to come back.
  await abrirYLeer();
});

test('a refusal leaves no doubt, and a charge in doubt is rejected only after a warning', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await abrirElDeAna(app);
  simulador.en('8008').responder({ mensajeError: 'Cuenta bloqueada' });
  await pagarElAbierto(app);
  await app.aceptar('Lo sentimos');
  await verPendientes(app);
  await abrirElDeAna(app);
  // A lost answer, unlike the refusal above, leaves the result open. From here on the charge is in
  // doubt.
  simulador.en('8008').perder();
  // A warning would stand in the way.
  await pagarElAbierto(app);
  await app.aceptar('Lo sentimos');

  await app.boton('Compras por pagar').click();
  await app.eliminarFila('$48,900.00');
  await expect(page.getByText(enDuda)).toBeVisible();
  await app.boton('Cancelar').click();
  await app.eliminarFila('$48,900.00');
  // Read while the second warning waits for its answer: neither the cancelled warning nor this one
  // may have sent the rejection yet.
  expect(simulador.en('810').peticiones).toEqual([]);
  await app.boton('Aceptar').click();
  await app.aceptar('Cancelación de compra');
});

test('a charge that was paid but not marked is not paid a second time', async ({
  app,
  simulador,
}) => {
  const deAna = app.diferencia(ana);
  await escanearYContinuar(app);
  simulador.en('809').fallar(500);
  await confirmar(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('El pago salió de tu cuenta');
  await app.aceptar('Lo sentimos');
  // Confirmed again from the same summary. The change stays at -15,595 where a second payment
  // would make it -31,190, and this time the charge is marked with its operation number.
  await confirmar(app);
  await app.aceptar('¡Compra Exitosa!');
  expect(deAna()).toBe(-15_595);
  expect(cobroEn(simulador, cobroConQr)).toMatchObject({ estado: 'E', numOpDestino: 667005 });
});

test('a charge whose money has moved can’t be rejected any more', async ({
  app,
  page,
  simulador,
}) => {
  await escanearYContinuar(app);
  simulador.en('809').fallar(500);
  await confirmar(app);
  await app.aceptar('Lo sentimos');
  await app.boton('Cancelar').click();
  await app.boton('Compras por pagar').click();
  await expect(page).toHaveURL('/pendiente-compra');
  await app.eliminarFila('$15,000.00');
  await expect(app.mensaje('Lo sentimos')).toContainText('Ya pagaste este cobro.');
  // The failed 809 left the charge in "C", so its state alone does not tell that it has been paid.
  // The refusal to reject it must rest on something else.
  expect(cobroEn(simulador, cobroConQr).estado).toBe('C');
});

test('nobody gets away from a payment before its end, and a lost answer is told as unknown', async ({
  app,
  page,
  simulador,
}) => {
  await escanearYContinuar(app);
  const retenida = simulador.en('8008').retener();
  await app.tocarDosVeces('Confirmar');
  await app.confirmarConCodigo();
  await retenida.llegada;
  await expect(app.mensaje('Un momento por favor')).toContainText('Estamos realizando el pago.');
  await app.atrasEnVano('Un momento por favor');
  retenida.perder();
  await expect(app.mensaje('Lo sentimos')).toContainText(enDuda);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/compra');
  expect(simulador.en('8008').peticiones).toHaveLength(1);
  // With the outcome unknown, the charge must not be marked as paid.
  expect(simulador.en('809').peticiones).toHaveLength(0);
});

test('no money moves for a charge that has changed under the buyer, or beyond the balance', async ({
  app,
  page,
  simulador,
}) => {
  const deLaTienda = app.diferencia(tienda);
  await escanearYContinuar(app);
  // Each attempt starts from the summary and, but for the last, ends there again, so they can
  // follow one another without a new scan.
  const intentar = async (texto: string) => {
    await confirmar(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
  };
  // Enough for the charge of 15,000 but not for the 15,595 that it costs with its fee.
  simulador.banco.socio(ana)!.cuentas[0]!.saldo = 15_000;
  await intentar('La cuenta no permite sobregiro');

  /** What is read once the account has been named. */
  const cambiar = (cambio: object) => {
    const objetoVO = cobroEn(simulador, cobroConQr);
    // The two answers are used in order: the first reading gives the charge as it was shown, the
    // second the altered one. The change thus falls inside a single attempt, for example 150,000
    // in place of the 15,000 on the screen.
    simulador.en('804').responder({ objetoVO });
    simulador.en('804').responder({ objetoVO: { ...objetoVO, ...cambio } });
  };
  for (const cambio of [{ productoOrigen: '4010077440' }, { montoTransferir: 150_000 }]) {
    cambiar(cambio);
    await intentar('No es posible realizar la Compra');
  }
  cambiar({ estado: 'R' });
  await intentar('Este cobro ya fue rechazado.');
  await expect(page).toHaveURL('/compra');
  // One request for four attempts: at least three of them stopped before any payment was asked
  // for.
  expect(simulador.en('8008').peticiones).toHaveLength(1);
  expect(deLaTienda()).toBe(0);
});

test('a scan that was given up does nothing, and a foreign code finds no charge', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'CompraQR' });
  await app.boton('Registrar Compra').click();
  await app.boton('Cancelar').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page).toHaveURL('/CompraQR');

  await app.boton('Registrar Compra').click();
  await escanear(app, 'https://carta.example');
  await expect(app.mensaje('Lo sentimos')).toContainText('No encontramos ese cobro');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/CompraQR');
  // The foreign text is turned down without asking the back end for a charge.
  expect(simulador.en('804').peticiones).toHaveLength(0);
});

test('the phone’s scanner that fails is told, and one that was closed is not', async ({
  app,
  page,
}) => {
  await app.entrar(ana, { pagina: 'CompraQR' });
  // The phone's bridge, whose scanner is first closed by the member and then denied the camera.
  const finales = await page.evaluateHandle(() => {
    const finales = ['OS-PLUG-BARC-0006', 'OS-PLUG-BARC-0007'];
    const methods = [{ name: 'scanBarcode', rtype: 'promise' }];
    const Capacitor = {
      isNativePlatform: () => true,
      PluginHeaders: [{ name: 'CapacitorBarcodeScanner', methods }],
      nativePromise: () => Promise.reject(Object.assign(new Error(), { code: finales.shift() })),
    };
    Object.assign(window, { Capacitor, androidBridge: {} });
    return finales;
  });
  await app.boton('Registrar Compra').click();
  // One code left means the first scan has been turned away as closed. The second press then
  // proves that no message covers the button.
  await expect.poll(() => finales.jsonValue()).toHaveLength(1);
  // A window would take this tap.
  await app.boton('Registrar Compra').click();
  await expect(app.mensaje('Lo sentimos')).toContainText(
    'El lector de código QR no esta disponible',
  );
  expect(await finales.jsonValue()).toEqual([]);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/CompraQR');
});

test('a charge is told as rejected only when it is', async ({ app, page, simulador }) => {
  simulador.en('803').fallar(503);
  await app.entrar(ana, { pagina: 'pendiente-compra' });
  await app.aceptar('Lo sentimos');
  await app.boton('Reintentar').click();

  simulador.en('810').responder({ resultado: 'ERROR', mensajeError: 'Cobro bloqueado' });
  // The refused rejection must leave the row in place, since the next attempt below deletes it
  // again.
  await app.eliminarFila('$48,900.00');
  await expect(app.mensaje('Lo sentimos')).toContainText('Cobro bloqueado');
  await app.aceptar('Lo sentimos');

  await app.eliminarFila('$48,900.00');
  await app.aceptar('Cancelación de compra');
  await expect(page).toHaveURL('/compra');
  await app.boton('Compras por pagar').click();
  await expect(page.getByText('No hay compras para mostrar')).toBeVisible();
});

test('the buyer’s own code reaches its painter whole', async ({ app, page, simulador }) => {
  simulador.ajustar({ CodigoCoop: '0009' });
  // Unless it is encoded, "&" would split an address parameter, "#" would cut it off and "+" would
  // turn into a blank. The name has to arrive with all three.
  simulador.banco.socio(ana)!.usuario.nombre = 'Ríos & Cía #1 + Ana';
  await app.entrar(ana, { pagina: 'compra' });
  await app.boton('Comprar').click();
  expect(await qrMostrado(app, 'datosLumira')).toMatchObject({
    data: `057:${ana}:0001:Ríos & Cía #1 + Ana:52112233:${simulador.ajustes.OrgUUID}`,
    size: '180x180',
    color: 'FF6600',
    bgcolor: 'FFFFFF',
  });
  // The text on the page ends in the CodigoCoop set above, while the data of the picture carries
  // 0001.
  await expect(page.getByText(`057${ana}0009`)).toBeVisible();
});
