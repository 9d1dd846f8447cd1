/*
 * Tops up a wallet from a bank product, through the PSE portal or with cash. A top-up from a
 * product has two halves, the debit requested as RETI and the credit requested as DAXRDE, and most
 * tests here break off, hold or refuse one of them. They then check that the money leaves the
 * product at most once, that a credit is repeated only after a clear refusal, and that the user is
 * told the amount and reference when the outcome is open. The helpers fill the form and confirm
 * the order; the simulator holds the balances and requests against which the result is measured.
 */
import { costoDelAutorizador } from '../simulador/afuera/autorizador';
import { valentina } from '../simulador/datos/billeteras';
import type { Mando } from '../simulador/intervenciones';
import type { Simulador } from '../simulador/simulador';
import type { App } from './soporte/app';
import { expect, test, type EnLaBilletera } from './soporte/billetera';
import { irA } from './soporte/direccion';

async function llenar(app: App, billetera: EnLaBilletera, monto: string): Promise<void> {
  await billetera.entrar('Recarga', 'Mi Entidad');
  // The exact name keeps Entidad apart from longer names that contain it. The product button
  // likewise has to become enabled, since its choices depend on the entity picked.
  await expect(app.page.getByRole('button', { name: 'Entidad', exact: true })).toBeEnabled();
  await app.elegir('Entidad', /velora/i);
  await expect(app.page.getByRole('button', { name: 'Producto' })).toBeEnabled();
  await app.elegir('Producto', /40100731015/);
  await app.page.getByLabel('Monto').fill(monto);
}

/** Orders a top-up of $50,000 with the code that was sent, or another one. */
async function recargar(app: App, billetera: EnLaBilletera, codigo?: string): Promise<void> {
  await llenar(app, billetera, '50000');
  await app.tocarDosVeces('RECARGAR');
  await billetera.darCodigo(codigo);
  // Returns right after the confirmation, without waiting for the result, so that callers can step
  // in while the debit or the credit is under way.
  await billetera.responder(/Punto: ZUNA.*Monto: \$50,000/, 'CONFIRMAR');
}

async function referencia(simulador: Simulador): Promise<string> {
  // Waits for the debit to be requested, and fails if there is more than one. The reference shown
  // to the user is the identifier sent with it.
  await expect.poll(() => simulador.en('RETI').peticiones).toHaveLength(1);
  return (simulador.en('RETI').peticiones[0] as { idCotizacion: string }).idCotizacion;
}

test.describe('from a product', () => {
  test('the money leaves the product once, with its cost, and reaches the wallet', async ({
    app,
    billetera,
    simulador,
  }) => {
    // Taken before anything happens; the function it returns gives the change in the product's
    // balance since then.
    const enLaCuenta = app.diferencia(valentina);
    await llenar(app, billetera, '50000');
    await app.boton('RECARGAR').click();
    await billetera.darCodigo();
    await billetera.responder('Costo Transacción: $500', 'CANCELAR');
    // The code alone moves no money. Cancelling when the cost is shown leaves the product as it
    // was, and the form filled for a second try.
    expect(enLaCuenta()).toBe(0);

    await app.tocarDosVeces('RECARGAR');
    await billetera.darCodigo();
    await billetera.responder('Monto: $50,000', 'CONFIRMAR');
    await billetera.responder('¡Transacción exitosa!');
    await expect(billetera.saldo).toHaveText('$900,000.00');
    // The product pays 50,000 plus the cost, while the wallet gains the full 50,000 and goes from
    // 850,000 to 900,000.
    expect(enLaCuenta()).toBe(-50_000 - costoDelAutorizador);
    expect(simulador.en('ENAS').peticiones).toEqual([]);
    const { cBpartnerIdentification, cBpartnerName } = simulador.banco.socio(valentina)!.usuario;
    expect(simulador.en('DAXRDE').peticiones).toMatchObject([
      { identificador: cBpartnerIdentification, nombreConvenio: cBpartnerName },
    ]);
  });

  test('the back button neither calls a confirmed top-up off nor parts its debit from the credit', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    simulador.ajustar({ appSorel: 'Y' });
    // Held before the order is given, in the sequence expected: the check of the session, the
    // debit, the credit.
    const pasos = ['aduser/consultar-service', 'RETI', 'DAXRDE'].map((operacion) =>
      simulador.en(operacion).retener(),
    );
    await recargar(app, billetera);
    for (const paso of pasos) {
      await paso.llegada;
      await expect(billetera.ventana('Estamos realizando la recarga')).toBeVisible();
      // Goes back twice at every stage, then lets the timers run for half a second. The waiting
      // window must outlast both, or the user could leave between the debit and the credit.
      await app.atras();
      await app.atras();
      await page.clock.runFor(500);
      await expect(billetera.ventana('Estamos realizando la recarga')).toBeVisible();
      paso.soltar();
    }
    await expect(billetera.ventana('¡Transacción exitosa!')).toBeVisible();
    await expect(page).toHaveURL('/recarga-entidad');
    expect(billetera.de().saldo).toBe(900_000);
    expect(simulador.en('ENAS').peticiones).toHaveLength(1);
  });

  test('without the authorizer only the partner is asked', async ({
    app,
    billetera,
    simulador,
  }) => {
    // With this setting the top-up has to succeed without a single request to sign in at the
    // authorizer.
    simulador.ajustar({ activoFerrox: 'N' });
    await recargar(app, billetera);
    await expect(billetera.ventana('¡Transacción exitosa!')).toBeVisible();
    expect(billetera.de().saldo).toBe(900_000);
    expect(simulador.en('autenticarCognito').peticiones).toEqual([]);
  });

  test('a debit whose answer is lost is not credited, nor told as failed', async ({
    app,
    billetera,
    simulador,
  }) => {
    simulador.en('RETI').perder();
    await recargar(app, billetera);
    await expect(billetera.ventana('no pudimos confirmar si el dinero salió')).toContainText(
      `$50,000, referencia ${await referencia(simulador)}`,
    );
    // Whether the money left is unknown, so no credit may follow. The window gives the amount and
    // reference instead of calling it a failure.
    expect(simulador.en('DAXRDE').peticiones).toEqual([]);
  });

  // Two ways in which the session cannot be confirmed, with the message and page each leads to. A
  // session known to have ended goes to the login, while one in doubt stays on the form.
  for (const [caso, intervenir, dicho, pagina] of [
    [
      'that another phone has ended',
      ({ banco }) => banco.abrirSesion(banco.socio(valentina)!),
      'Tu sesión ha finalizado',
      '/login',
    ],
    [
      'of which nobody knows',
      (simulador) => simulador.en('aduser/consultar-service').perder(),
      'No pudimos comprobar tu sesión',
      '/recarga-entidad',
    ],
  ] satisfies [string, (simulador: Simulador) => unknown, string, string][]) {
    test(`in a session ${caso} no money leaves the product`, async ({
      app,
      billetera,
      page,
      simulador,
    }) => {
      const enLaCuenta = app.diferencia(valentina);
      await llenar(app, billetera, '50000');
      await app.boton('RECARGAR').click();
      await billetera.darCodigo();
      // The session must still be good while the code is given. Waiting for CONFIRMAR places the
      // interference between the code and the debit, which is the check under test.
      await expect(app.boton('CONFIRMAR')).toBeVisible();
      intervenir(simulador);
      await app.boton('CONFIRMAR').click();
      await billetera.responder(dicho);
      await expect(page).toHaveURL(pagina);
      expect(enLaCuenta()).toBe(0);
    });
  }

  test('after a refusal, whatever its words, only the credit is repeated', async ({
    app,
    billetera,
    simulador,
  }) => {
    const enLaCuenta = app.diferencia(valentina);
    // The words speak of a wrong code, but the answer's code is what counts: it is a refusal, so
    // the credit may be tried again.
    simulador.en('DAXRDE').responder({ codigoRespuesta: 'DAXRDE_500', mensaje: 'OTP errado' });
    await recargar(app, billetera);
    await expect(billetera.ventana('OTP errado').getByRole('definition')).toHaveText([
      '$50,000',
      await referencia(simulador),
    ]);
    await billetera.responder('no se descontará otra vez', 'CONFIRMAR');
    await billetera.darCodigo();
    await billetera.responder('¡Transacción exitosa!');
    await expect(billetera.saldo).toHaveText('$900,000.00');
    // The credit was asked for twice, yet the product paid 50,000 and the cost only once.
    expect(enLaCuenta()).toBe(-50_000 - costoDelAutorizador);
  });

  test('only "CANCELAR" gives a debit up, and is told whom to call about it', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    // The wrong code lets the debit through and has the credit refused, which brings up the offer
    // to repeat it.
    await recargar(app, billetera, 'abcdef');
    await billetera.responder('no se descontará otra vez', 'CONFIRMAR');
    await billetera.responder('Se ha enviado un mensaje');
    // The first step back leaves the new code and returns to the offer; the second must not
    // dismiss it, because the money has already left the product.
    await app.atras();
    await expect(app.boton('CANCELAR')).toBeVisible();
    await app.atras();
    await billetera.responder('no se descontará otra vez', 'CANCELAR');
    const fin = /El código no es válido\..*no llegó a tu billetera.*601 555 0100/;
    await expect(billetera.ventana(fin)).toContainText(
      `$50,000, referencia ${await referencia(simulador)}`,
    );
    await billetera.responder(fin);
    await expect(page).toHaveURL('/recargas');
    // The second credit was never sent, as it was given up before its code was typed.
    expect(simulador.en('DAXRDE').peticiones).toHaveLength(1);
  });

  test('a refusal inside a success is no success, and is not repeated', async ({
    app,
    billetera,
    simulador,
  }) => {
    // The outer code says success and the data say otherwise. Unlike the refusal with DAXRDE_500,
    // this one ends the matter without an offer to repeat.
    const data = JSON.stringify({ codigoResultado: 'RDE_409', mensaje: 'Tope superado' });
    simulador
      .en('DAXRDE')
      .responder({ codigoRespuesta: 'DAXRDE_200', mensaje: 'Transacción exitosa', data });
    await recargar(app, billetera);
    await billetera.responder(/Tope superado.*no llegó a tu billetera/);
    expect(simulador.en('DAXRDE').peticiones).toHaveLength(1);
  });

  // Each row names a moment, the request to interfere with, how to do so, the window on view when
  // the session ends, and what must be said after signing in again. REF stands for a reference
  // known only while the test runs.
  for (const [momento, operacion, intervenir, aLaVista, dicho] of [
    [
      'while the debit is on its way',
      'RETI',
      (debito) => debito.retener(),
      'Estamos realizando la recarga',
      /no pudimos confirmar si el dinero salió.*\$50,000, referencia REF.*601 555 0100/,
    ],
    [
      'while the credit is on its way',
      'DAXRDE',
      (abono) => abono.retener(),
      'Estamos realizando la recarga',
      /El dinero ya salió.*\$50,000, referencia REF.*si no llega a tu billetera.*601 555 0100/,
    ],
    [
      'over the offer to repeat the credit',
      'DAXRDE',
      (abono) => abono.responder({ codigoRespuesta: 'DAXRDE_500', mensaje: 'OTP errado' }),
      'OTP errado',
      /OTP errado.*El dinero ya salió.*\$50,000, referencia REF.*no llegó a tu billetera.*601 555 0100/,
    ],
    [
      'over its end',
      'DAXRDE',
      () => undefined,
      '¡Transacción exitosa!',
      /Recarga de \$50,000. ¡Transacción exitosa!/,
    ],
  ] satisfies [string, string, (mando: Mando) => unknown, string, RegExp][]) {
    test(`a session that ends ${momento} is followed by word of the money`, async ({
      app,
      billetera,
      page,
      simulador,
    }) => {
      intervenir(simulador.en(operacion));
      await recargar(app, billetera);
      // The session may end only after the request has arrived and the expected window is on view;
      // otherwise a different moment would be tested.
      await expect.poll(() => simulador.en(operacion).peticiones).toHaveLength(1);
      await expect(billetera.ventana(aLaVista)).toBeVisible();
      await page.clock.fastForward('05:02');
      await billetera.volver();
      // Puts the real reference into the pattern's source. The last row has no REF, so its text
      // stays as it is.
      const texto = dicho.source.replace('REF', await referencia(simulador));
      await billetera.responder(new RegExp(texto));
      await expect(billetera.saldo).toContainText('$');
    });
  }

  test('without a compensating account nothing is begun', async ({ app, billetera, simulador }) => {
    simulador.ajustar({ cuentaCompensatoriaSorel: '' });
    await llenar(app, billetera, '50000');
    await app.boton('RECARGAR').click();
    await billetera.responder('no es posible recargar desde esta entidad');
    // The refusal comes before any code is sent, so the user is not asked to confirm something
    // that cannot be done.
    expect(simulador.banco.codigos).toEqual([]);
  });

  test('products that are refused are not told as none', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    simulador.ajustar({ activoFerrox: 'N' });
    // Answers this way however often the products are asked for. The user must read the refusal
    // itself and not be told that there are no products.
    simulador.en('3002').responderSiempre({ resultado: 'ERROR', mensajeError: 'En mantenimiento' });
    await billetera.entrar('Recarga', 'Mi Entidad');
    await app.elegir('Entidad', /velora/i);
    await billetera.responder('En mantenimiento');
    await expect(page).toHaveURL('/recargas');
  });

  test('a credit whose answer is lost is not repeated', async ({ app, billetera, simulador }) => {
    // The credit is carried out and only its answer is lost. Repeating it could credit the wallet
    // twice, so one request is all that may be recorded.
    simulador.en('DAXRDE').perder();
    await recargar(app, billetera);
    await billetera.responder(/No pudimos confirmar si tu recarga.*El dinero ya salió/);
    await expect(billetera.saldo).toHaveText('$900,000.00');
    expect(simulador.en('DAXRDE').peticiones).toHaveLength(1);
  });

  test('no code is sent for nothing, or for more than the product has', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    // Sets the limits tried below: 0 leaves the button disabled, 20,001 is refused without a code,
    // and exactly 20,000 gets one.
    simulador.banco.socio(valentina)!.cuentas[0]!.saldo = 20_000;
    await llenar(app, billetera, '0');
    await expect(app.boton('RECARGAR')).toBeDisabled();
    await page.getByLabel('Monto').fill('20001');
    await app.boton('RECARGAR').click();
    await expect(app.mensaje('Mensaje')).toContainText(
      'El producto no tiene fondos para cubrir esta recarga',
    );
    await app.boton('OK').click();
    expect(simulador.banco.codigos).toEqual([]);
    await page.getByLabel('Monto').fill('20000');
    await app.boton('RECARGAR').click();
    await expect(billetera.ventana('Se ha enviado un mensaje')).toBeVisible();
  });
});

test('the PSE portal knows the member, and what is paid there reaches the wallet', async ({
  billetera,
  context,
}) => {
  // Waiting for the new tab starts before the menu opens it, or the event could be missed.
  const abierta = context.waitForEvent('page');
  await billetera.entrar('Recarga', 'PSE');
  const portal = await abierta;
  await expect(portal).toHaveURL(/marca=billeteradigital&celular=3105550101&nombres=Valentina%20/);
  await portal.getByLabel('Valor').fill('30000');
  await portal.getByRole('button', { name: 'Pagar' }).click();
  await expect(portal.getByRole('heading')).toHaveText('Recarga aprobada');
  // The 30,000 paid in the portal are added to the 850,000 already there.
  expect(billetera.de().saldo).toBe(880_000);
});

/** Fills the PSE form for Valentina's number, which is repeated as given. */
async function llenarPse(app: App, repetido: string): Promise<void> {
  await irA(app.page, '/recarga-pse');
  // Exact labels are needed because Número Celular is also contained in Confirmar Número Celular,
  // and a locator that fits two fields cannot be filled.
  const escribir = (campo: string, texto: string) =>
    app.page.getByLabel(campo, { exact: true }).fill(texto);
  await escribir('Número Celular', valentina);
  await escribir('Confirmar Número Celular', repetido);
  await app.elegir('Tipo documento', 'Cedula de Extranjeria');
  await escribir('Número de Identificación', '445566');
  await escribir('Confirmar Número de Identificación', '445566');
  await escribir('Monto a Recargar', '25000');
}

test('nobody is sent to finish paying in a portal that has not opened', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  // Both ways to the portal, the menu and the form, must report that it did not open, and the form
  // must stay where it is.
  simulador.ajustar({ UrlSorelPSE: 'http://sin-certificado.test/?marca=a' });
  await billetera.entrar('Recarga', 'PSE');
  await billetera.responder('No pudimos abrir la página de PSE.');
  await llenarPse(app, valentina);
  await app.boton('RECARGAR').click();
  await billetera.responder('No pudimos abrir la página de PSE.');
  await expect(page).toHaveURL('/recarga-pse');
});

test('the PSE form hands over only numbers that were typed twice alike', async ({
  app,
  billetera,
  context,
  page,
}) => {
  await billetera.entrar();
  // Differs from Valentina's number in the last digit. The only page open afterwards must be the
  // app itself.
  await llenarPse(app, '3105550109');
  await app.boton('RECARGAR').click();
  await billetera.responder('Los números de celular no coinciden.');
  expect(context.pages()).toHaveLength(1);

  // Correcting the repeated number is enough, since the form kept the rest.
  await page.getByLabel('Confirmar Número Celular').fill(valentina);
  const abierta = context.waitForEvent('page');
  await app.boton('RECARGAR').click();
  // The chosen document type travels as CE, and the pattern's end makes sure that nothing follows
  // the amount.
  await expect(await abierta).toHaveURL(
    /celular=3105550101&tipoId=CE&numeroId=445566&valor=25000$/,
  );
  await billetera.responder('Termina el pago en el portal de PSE');
  await expect(page).toHaveURL('/recargas');
});

test('the instructions for cash are those of the chosen network, or of the picked point', async ({
  app,
  billetera,
  page,
}) => {
  await billetera.entrar('Recarga', 'Efectivo', 'Puntos Tivra');
  await expect(page.getByText('RECARGAS EFECTIVO TIVRA')).toBeVisible();
  await app.boton('Siguiente').click();
  await expect(page).toHaveURL('/lumira');
  // The address names one network as the point and another as its type. The instructions must
  // follow the type, which comes wrapped in quotes.
  await irA(page, '/instrucciones-recargas?punto=Tivra&tipoLocalizacion="baloto"');
  await expect(page.getByText('RECARGAS EFECTIVO BALOTO')).toBeVisible();
  await expect(page.getByText('Acércate a un punto vía Baloto')).toBeVisible();
});
