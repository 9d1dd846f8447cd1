/*
 * Browser tests for sending money to another wallet by number, contact or favourite, and to a bank
 * account. A transfer runs from the form through a window with the quoted costs and a one-time
 * code to a receipt, and the tests interrupt it at these stages. What the partner received is read
 * from simulador.en(...).peticiones and what was booked from billetera.de(), so screen and books
 * are checked against each other. A prepared answer serves one request, after which the simulated
 * partner answers for itself again; several tests retry on the strength of that.
 */
import { mateo, valentina } from '../simulador/datos/billeteras';
import type { App } from './soporte/app';
import { expect, test } from './soporte/billetera';

/**
 * The route from the wallet's home to the page that offers contacts and favourites. Callers append
 * the list they want, unless they have to prepare stored contacts before it opens.
 */
const buscarReceptor = ['Transferencias', 'Envía entre ZUNA', 'Buscar en contactos o favoritos'];

/**
 * Leaves the recipient alone, since that comes from typing, a contact or a favourite. The amount
 * goes in as bare digits and the field formats it: 15000 becomes $15,000.
 */
async function llenar({ page }: App, monto: string): Promise<void> {
  await page.getByLabel('Monto').fill(monto);
  await page.getByLabel('Motivo').fill('Almuerzo');
}

test.describe('to a wallet by its number', () => {
  // Each test in this group starts on a complete form, 15,000 to Mateo, so a tap on 'Confirma
  // Envío' is enough to get the quote.
  test.beforeEach(async ({ app, billetera, page }) => {
    await billetera.entrar('Transferencias', 'Envía entre ZUNA');
    await page.getByLabel('Celular').fill(mateo);
    await llenar(app, '15000');
  });

  test('the amount on the screen arrives, and the recipient is kept on request', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    await page.getByRole('checkbox', { name: 'Guardar como favorito' }).click();
    // Asking to keep the recipient makes the name compulsory, so a form that was ready a moment
    // ago is blocked until one is typed.
    await expect(app.boton('Confirma Envío')).toBeDisabled();
    await expect(page.getByText('Completa el nombre del receptor')).toBeVisible();
    await page.getByLabel('Nombre del receptor').fill('Teo');
    await app.boton('Confirma Envío').click();
    await expect(billetera.ventana('Destinatario').getByRole('definition')).toHaveText([
      mateo,
      '$15,000',
      '$0',
      '$0',
      '$0',
      '$0',
    ]);
    await billetera.responder('Destinatario', 'CONFIRMAR');
    // The code goes to the sender's number, not to the recipient's.
    await expect(billetera.ventana(`al número (+57)${valentina}.`)).toBeVisible();
    await billetera.darCodigo();
    // This wait is needed because the list below reads the last movement's idOperacion once, when
    // it is built. Before the transfer is booked that would be an older movement or none, and
    // retrying the text would not read it again.
    await expect(billetera.ventana('TRANSACCIÓN EXITOSA')).toBeVisible();
    await expect(billetera.ventana('TRANSACCIÓN EXITOSA').getByRole('definition')).toHaveText([
      valentina,
      mateo,
      '$15,000',
      /^\d{4}-/,
      '192.168.1.23',
      billetera.de().movimientos.at(-1)!.idOperacion,
    ]);
    await billetera.responder('TRANSACCIÓN EXITOSA');
    await expect(billetera.saldo).toHaveText('$835,000.00');
    // The recipient's own record shows that the money arrived, where the balance above shows just
    // that it left: 850,000 - 15,000 = 835,000, with no costs.
    expect(billetera.de(mateo).movimientos.at(-1)?.valor).toBe(15_000);
    // Matching an array also fixes its length, so this proves that exactly one order was sent.
    // Fields not named here are ignored.
    expect(simulador.en('DAXTDE').peticiones).toMatchObject([
      { referencia1: 'Transferencia a Sorel', guardarFavorito: 'Y', nombreReceptor: 'Teo' },
    ]);
  });

  test('whoever thinks again keeps the form, and nothing is sent', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    await app.boton('Confirma Envío').click();
    await billetera.responder('Destinatario', 'CANCELAR');
    await app.boton('Confirma Envío').click();
    await billetera.responder('Destinatario', 'CONFIRMAR');
    await billetera.responder('Se ha enviado');
    // Five digits are too few for a code, so the window must not let them through.
    await page.getByRole('textbox', { name: 'Digita tu código' }).fill('12345');
    await expect(app.boton('Continuar')).toBeDisabled();
    // The search is limited to the code window so that a 'Volver' on the page beneath cannot be
    // hit instead.
    await page.locator('app-modal-otp-lumira').getByRole('button', { name: 'Volver' }).click();

    await expect(app.boton('Confirma Envío')).toBeEnabled();
    await expect(page.getByLabel('Monto')).toHaveValue('$15,000');
    expect(simulador.en('DAXTDE').peticiones).toEqual([]);
  });

  test('money leaves once however often the member taps, and is told where they have gone', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    const retenida = simulador.en('DAXTDE').retener();
    await app.tocarDosVeces('Confirma Envío');
    await billetera.responder('Destinatario', 'CONFIRMAR');
    await billetera.darCodigo();
    // The order has left but its answer is held, which is the moment when closing the loading
    // window could tempt a member to send again. The button therefore has to stay disabled.
    await retenida.llegada;
    await expect(billetera.ventana('Cargando')).toBeVisible();
    await app.atras();
    await expect(app.boton('Confirma Envío')).toBeDisabled();
    await app.boton('Volver al Menu').click();
    await expect(page).toHaveURL('/lumira');
    // The held order is not booked yet, so the full balance is right here. It drops to $835,000.00
    // after the release, and the receipt appears even though the member is on another page.
    await expect(billetera.saldo).toHaveText('$850,000.00');

    retenida.soltar();
    await billetera.responder('TRANSACCIÓN EXITOSA');
    await expect(billetera.saldo).toHaveText('$835,000.00');
    // Tapping twice led to one DAXCCT request, so the second tap was already ignored at the first
    // step and not just at the final order.
    expect(simulador.en('DAXCCT').peticiones).toHaveLength(1);
  });

  test('a lost answer is told as an unknown result', async ({ app, billetera, simulador }) => {
    // The order reaches the partner and is booked, but its answer gets lost. That is why the
    // balance ends at 835,000 although the app can only say that it does not know the result.
    simulador.en('DAXTDE').perder();
    await app.boton('Confirma Envío').click();
    await billetera.responder('Destinatario', 'CONFIRMAR');
    await billetera.darCodigo();
    await billetera.responder('No pudimos confirmar si tu transferencia se realizó');
    await expect(billetera.saldo).toHaveText('$835,000.00');
  });

  // A refusal can come in two places. Outside, the envelope's own code says no; inside, the
  // envelope reports success and the refusal is in the JSON string in data. In the second case the
  // inner 'Sin cuenta' must be shown and not the outer 'Transacción exitosa'.
  for (const [donde, negativa] of Object.entries({
    outside: { codigoRespuesta: 'DAXTDE_201', mensaje: 'Sin cuenta' },
    inside: {
      codigoRespuesta: 'DAXTDE_200',
      mensaje: 'Transacción exitosa',
      data: '{"codigoResultado":"TDE_409","mensaje":"Sin cuenta"}',
    },
  })) {
    test(`a refusal ${donde} is told in the partner’s words`, async ({
      app,
      billetera,
      page,
      simulador,
    }) => {
      simulador.en('DAXTDE').responder(negativa);
      await app.boton('Confirma Envío').click();
      await billetera.responder('Destinatario', 'CONFIRMAR');
      await billetera.darCodigo();
      await billetera.responder('Sin cuenta');
      await expect(page).toHaveURL('/transferencias');
    });
  }

  test('a wrong code moves nothing', async ({ app, billetera, page }) => {
    await app.boton('Confirma Envío').click();
    await billetera.responder('Destinatario', 'CONFIRMAR');
    await billetera.darCodigo('erróne');
    await billetera.responder('El código no es válido.');
    await expect(page).toHaveURL('/transferencias');
    // This looks at the bank's record instead of the screen, which could still show an old figure.
    expect(billetera.de().saldo).toBe(850_000);
  });

  test('a refused quote is told over the hub', async ({ app, billetera, page }) => {
    // 900,000 is more than the 850,000 in the wallet, so the quote is refused and no code is asked
    // for.
    await page.getByLabel('Monto').fill('900000');
    await app.boton('Confirma Envío').click();
    await expect(billetera.ventana('No tienes saldo suficiente')).toBeVisible();
    await expect(page).toHaveURL('/transferencias');
  });

  test('a code that is refused for now can be asked again, one refused for good cannot be used', async ({
    app,
    billetera,
    simulador,
  }) => {
    // The two answers are used in order: the first code request gets 544, the one made by
    // 'Solicita nuevo código' gets 500. After the first, code entry stays open; after the second,
    // the way on is 'Salir', with the balance untouched.
    simulador.en('DAXGOT').responder({ codigoRespuesta: 'DAXGOT_544', mensaje: 'Ya tienes uno' });
    simulador.en('DAXGOT').responder({ codigoRespuesta: 'DAXGOT_500', mensaje: 'Sin servicio' });
    await app.boton('Confirma Envío').click();
    await billetera.responder('Destinatario', 'CONFIRMAR');
    await billetera.responder('Ya tienes uno');
    await expect.poll(() => simulador.en('DAXCSA').peticiones).toHaveLength(2);
    await expect(app.boton('Continuar')).toBeVisible();

    await app.boton('Solicita nuevo código').click();
    await billetera.responder('Sin servicio');
    await app.boton('Salir').click();
    await expect(billetera.saldo).toHaveText('$850,000.00');
  });
});

test('a contact is found by name, and paid at its number however that is written', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await billetera.entrar(...buscarReceptor);
  // The contacts have to be stored before the list is opened, because it reads them then. Without
  // this key the list offers Mateo Salazar, which other tests rely on.
  await page.evaluate(
    (contactos) => localStorage.setItem('contactos', JSON.stringify(contactos)),
    [
      { nombre: 'Rosa', numero: '3200000000' },
      { nombre: 'Mateo sin número' },
      { nombre: 'Don Mateo', numero: '(+57) 310-555-0102' },
    ],
  );
  await app.boton('Listar contactos').click();
  const filas = page.getByRole('button', { name: 'Número:' });
  // Three contacts are stored but two rows appear, as the one without a number cannot be paid and
  // is left out.
  await expect(filas).toHaveCount(2);
  await app.boton('CONTINUAR').click();
  await billetera.responder('Debe seleccionar un contacto.');
  // Three lower-case letters find 'Don Mateo', so the search ignores case and also looks inside
  // the name.
  await page.getByRole('searchbox').fill('mat');
  await expect(filas).toHaveCount(1);
  await filas.click();

  await llenar(app, '20000');
  await app.boton('Confirma Envío').click();
  // The member sees the number as the contact has it, while the order further down carries it
  // reduced to (+57) and ten digits without spaces or dashes.
  await billetera.responder('(+57) 310-555-0102', 'CONFIRMAR');
  await billetera.darCodigo();
  await billetera.responder('TRANSACCIÓN EXITOSA');
  expect(simulador.en('DAXTDE').peticiones).toMatchObject([
    {
      numeroCelularDestino: `(+57)${mateo}`,
      referencia1: 'Transferencia a ZUNA',
      guardarFavorito: 'N',
      nombreReceptor: 'Don Mateo',
    },
  ]);
});

test('who steps back from the code keeps the contact and the amount', async ({
  app,
  billetera,
  page,
}) => {
  await billetera.entrar(...buscarReceptor, 'Listar contactos');
  await page.getByRole('button', { name: 'Mateo Salazar' }).click();
  await llenar(app, '20000');
  await app.boton('Confirma Envío').click();
  await billetera.responder('Destinatario', 'CONFIRMAR');
  await billetera.responder('Se ha enviado');
  await page.locator('app-modal-otp-lumira').getByRole('button', { name: 'Volver' }).click();

  await expect(app.boton('Confirma Envío')).toBeEnabled();
  // Form and list share one address, so stepping back from the code must bring back the filled
  // form and not the list.
  await expect(page).toHaveURL('/listar-contactos');
  await expect(page.getByLabel('Monto')).toHaveValue('$20,000');
});

test('contacts that cannot be read are not told as none', async ({ app, billetera, page }) => {
  await billetera.entrar(...buscarReceptor);
  // The stored text is not valid JSON. The page must say that reading failed, because an empty
  // list would suggest that the member has no contacts.
  await page.evaluate(() => localStorage.setItem('contactos', 'ilegible'));
  await app.boton('Listar contactos').click();
  await expect(page.getByText('No pudimos leer tus contactos')).toBeVisible();
  await page.evaluate(() => localStorage.removeItem('contactos'));
  await app.boton('Reintentar').click();
  await expect(page.getByText('Mateo Salazar')).toBeVisible();
});

test('a favourite wallet fills the number, and is paid at its ten digits', async ({
  app,
  billetera,
  page,
}) => {
  // The favourite is stored with the country code and no plus sign, twelve digits in all. The
  // field shows it that way, and the movement in Mateo's record at the end proves that the payment
  // still found his wallet.
  billetera.de().favoritos[0]!.celular = `57${mateo}`;
  await billetera.entrar(...buscarReceptor, 'Listar mis favoritos');
  // The records also hold a bank favourite, Rosa Arango, which must not turn up among the wallets.
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Mateo']);
  await page.getByRole('button', { name: 'Mateo' }).click();
  await expect(page.getByRole('textbox', { name: 'Celular' })).toHaveValue(`57${mateo}`);
  await expect(app.boton('Confirma Envío')).toBeDisabled();
  await llenar(app, '15000');
  await app.boton('Confirma Envío').click();
  await billetera.responder('Destinatario', 'CONFIRMAR');
  await billetera.darCodigo();
  await billetera.responder('TRANSACCIÓN EXITOSA');
  expect(billetera.de(mateo).movimientos.at(-1)?.valor).toBe(15_000);
});

test('a favourite is gone only when the partner has deleted it', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  await billetera.entrar(...buscarReceptor, 'Listar mis favoritos');
  simulador.en('DAXEFV').responder({ codigoRespuesta: 'DAXEFV_500', mensaje: 'Ahora no' });
  await app.eliminarFila();
  await billetera.responder('Ahora no');
  // This works only if the refused deletion left the row in place. The second attempt meets no
  // prepared refusal and goes through.
  await app.eliminarFila();
  await expect(page.getByText('Al momento no tienes cuentas registradas')).toBeVisible();
  // The list says there are no accounts, yet the bank favourite is still on record: wallets and
  // bank accounts are listed apart, and just the wallet was deleted.
  expect(billetera.de().favoritos).toMatchObject([{ nombreReceptor: 'Rosa Arango' }]);
});

test('lists that the partner refuses are not told as empty', async ({
  app,
  billetera,
  page,
  simulador,
}) => {
  simulador.en('DAXCFV').responder({ codigoRespuesta: 'DAXCFV_500', mensaje: 'Ahora no' });
  await billetera.entrar(...buscarReceptor, 'Listar mis favoritos');
  await billetera.responder('Ahora no');
  // The refusal was used up by the first request, so the retry gets the real list.
  await app.boton('Reintentar').click();
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Mateo']);

  simulador.en('DAXCPA').responder({ codigoRespuesta: 'DAXCPA_500', mensaje: 'Sin bancos' });
  await billetera.entrar('Transferencias', 'Envía otros bancos');
  await billetera.responder('Sin bancos');
  // Without the list of banks the form cannot be filled in, so here the app goes back to /home
  // instead of offering a retry.
  await expect(page).toHaveURL('/home');
});

test.describe('to a bank', () => {
  // The arrow returns the promise, so the tests wait until the form is open.
  test.beforeEach(({ billetera }) => billetera.entrar('Transferencias', 'Envía otros bancos'));

  test('the account that was typed is paid, and what was chosen outlasts a look at the favourites', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    // Listening starts before the form is filled in and is awaited at the end, since a request
    // that has already gone by would be missed. The raw body is needed to check usuario, which
    // belongs to the envelope.
    const orden = page.waitForRequest((peticion) => !!peticion.postData()?.includes('DAXTBA'));
    await page.getByLabel('Nombre del receptor').fill('Julián Soto');
    await app.elegir('Tipo documento', 'Pasaporte');
    await page.getByLabel('N° cédula del receptor').fill('778899');
    await app.elegir('Banco', 'Banco Altamira');
    await app.elegir('Tipo de Cuenta', 'Cuenta Corriente');
    await page.getByLabel('Monto').fill('100000');
    // Four digits are too short for an account number and five are enough, which sets the lower
    // limit.
    await page.getByLabel('N° de cuenta').fill('1234');
    await expect(app.boton('Confirma Envío')).toBeDisabled();
    await page.getByLabel('N° de cuenta').fill('12345');
    // Opening the favourites and returning without a pick must leave the form as it was, including
    // the choices made from lists.
    await app.boton('Ver favoritos').click();
    await expect(page.getByText('Rosa Arango')).toBeVisible();
    await app.boton('Volver').click();

    await app.boton('Confirma Envío').click();
    // The costs come as a total followed by its parts: 3,000 + 570 + 400 = 3,970. Bank and account
    // type appear in the partner's capitals, not as they were picked.
    await expect(billetera.ventana('antes de las 2:00 pm').getByRole('definition')).toHaveText([
      'Julián Soto',
      '778899',
      'BANCO ALTAMIRA',
      'CORRIENTE',
      '12345',
      '$100,000',
      '$3,970',
      '$3,000',
      '$570',
      '$400',
    ]);
    await expect(page).toHaveURL('/transferencias');
    await billetera.responder('antes de las 2:00 pm', 'CONFIRMAR');
    await billetera.darCodigo();
    await billetera.responder(/Valor transferido:\s*\$100,000/);
    // Amount and costs leave together: 850,000 - 100,000 - 3,970 = 746,030.
    await expect(billetera.saldo).toHaveText('$746,030.00');
    expect(JSON.parse((await orden).postData()!)).toMatchObject({ usuario: '201' });
    expect(simulador.en('DAXTBA').peticiones).toMatchObject([
      { tipoDocumento: 'PA', guardarFavorito: 'N' },
    ]);
  });

  test('each pick replaces the whole recipient, and only a pick does', async ({
    app,
    billetera,
    page,
  }) => {
    const { favoritos } = billetera.de();
    // A copy of Rosa's favourite under another id and name, with the account number blanked out.
    // Picking it after hers shows whether any of her details stay behind.
    favoritos.push({
      ...favoritos[1]!,
      favoritoId: '3',
      nombreReceptor: 'Luis Mora',
      numeroCuenta: undefined,
    });
    const elegir = async (nombre: string) => {
      await app.boton('Ver favoritos').click();
      await page.getByRole('button', { name: nombre }).click();
      // Waiting for the name makes sure that the pick has reached the form before a test looks at
      // the other fields.
      await expect(page.getByRole('textbox', { name: 'Nombre del receptor' })).toHaveValue(nombre);
    };
    const nombre = page.getByLabel('Nombre del receptor');
    await page.getByLabel('Monto').fill('30000');
    await elegir('Rosa Arango');
    await elegir('Luis Mora');
    // Rosa's account must not remain under Luis's name, or the money would go to her. The empty
    // field also blocks the button, although the amount of 30,000 is still there.
    await expect(page.getByLabel('N° de cuenta')).toHaveValue('');
    await expect(app.boton('Confirma Envío')).toBeDisabled();

    // A name corrected by hand has to outlast a look at the favourites, so returning without a
    // pick must not apply the previous one again.
    await nombre.fill('Luisa Mora');
    await app.boton('Ver favoritos').click();
    await expect(page.getByText('Rosa Arango')).toBeVisible();
    await app.boton('Volver').click();
    await expect(app.boton('Ver favoritos')).toBeVisible();
    await expect(nombre).toHaveValue('Luisa Mora');
    // Luis was also the previous pick. Choosing him again must still replace the edited name, so
    // the form may not skip a favourite because it is the same as last time.
    await elegir('Luis Mora');
  });

  test('a favourite fills the account and leaves the amount, also at a bank that is not listed', async ({
    app,
    billetera,
    page,
  }) => {
    // The favourite names a bank that is missing from the list on offer. The form has to show and
    // send that name as it stands instead of leaving the bank empty.
    billetera.de().favoritos[1]!.nombreBanco = 'BANCO ANTIGUO';
    await page.getByLabel('Monto').fill('30000');
    await app.boton('Ver favoritos').click();
    await page.getByRole('button', { name: 'Rosa Arango' }).click();
    await expect(page.getByRole('button', { name: 'Banco, BANCO ANTIGUO' })).toBeVisible();
    await app.boton('Confirma Envío').click();
    // With a list, toContainText accepts further entries after these six, so the cost lines are
    // not checked here.
    await expect(billetera.ventana('Nombre:').getByRole('definition')).toContainText([
      'Rosa Arango',
      '43555012',
      'BANCO ANTIGUO',
      'AHORROS',
      '20455871003',
      '$30,000',
    ]);
  });
});
