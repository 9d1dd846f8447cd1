/*
 * Takes payments and deposits from the choice of products to their reference, and then looks them
 * up in the history. Helpers bring the app to a certain screen, and a test goes on from there with
 * a channel and an answer of its choosing. Two operations carry the flow: one registers the
 * payment and gives the reference, the other files it afterwards. Many tests make one of them
 * fail, wait or lose its answer, and check both what the person is told and what was sent.
 * Balances are compared as differences counted from the start of a test.
 */
import { libroSolicitudes } from '../simulador/areas/solicitudes';
import type { Mando } from '../simulador/intervenciones';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * Sent first. Its answer carries the reference and, for PSE, the address of the page to pay on.
 */
const confeccion = 'pagos/registrar-confeccion-pago';
/**
 * Sent after the registration. A refused registration holds it back, a lost answer does not.
 */
const radicacion = 'wflproceso/guardar-service';
const textos = 'admtextodet/listarAdmTextoDetPublico-service';
const busquedaDeSocio = 'aduser/consultar-nu-service';
const portal = '/Pagos-Y-Consignaciones';
/**
 * Title of the window that tells the reference, for payments and deposits alike.
 */
const hecha = 'Confección de pago';

async function asignar(app: App, producto: string, valor: string): Promise<void> {
  await app.page.getByRole('button', { name: producto }).click();
  await app.page.getByLabel('Ingresa el valor a').fill(valor);
  await app.boton('Aceptar').click();
  // The next product can be pressed only when the window for the amount has gone.
  await expect(app.page.locator('ion-popover')).toHaveCount(0);
}

/** Up to the choice of a channel, with two products for 323.500,50 in all unless told otherwise. */
async function empezarPago(app: App, credito = '285000'): Promise<void> {
  await app.entrar(ana, { pagina: 'pagos' });
  await asignar(app, 'CONVENIO EXEQUIAL', '38500,50');
  await asignar(app, 'CREDITO EDUCATIVO', credito);
  await app.boton('PAGAR').click();
  await app.boton('Aceptar').click();
  // The products' page and the summary both have a "PAGAR". Waiting for the heading keeps the
  // second press from landing on the first button.
  await expect(app.page.getByRole('heading', { name: 'Resumen Pagos' })).toBeVisible();
  await app.boton('PAGAR').click();
  await expect(app.page.getByRole('heading', { name: 'DATOS DEPÓSITANTE' })).toBeVisible();
  // The ways to pay are loaded apart from the page, so a channel can be chosen only when the four
  // are there.
  await expect(app.page.locator('app-elegir-opcion ion-select-option')).toHaveCount(4);
}

async function pagarEnCaja(app: App): Promise<void> {
  await empezarPago(app);
  // Starts listening before the channel is chosen, because the choice may bring the answer before
  // a later wait would begin.
  const texto = app.page.waitForResponse(/admtextodet/);
  await app.elegir('Forma de pago', 'Caja en oficina');
  // Waits for the whole body, so that the closing text is at hand when the payment is sent.
  await (await texto).finished();
  await app.boton('PAGAR').click();
}

/**
 * Deposits have no summary: one confirmation leads straight to the depositor's data.
 */
async function irAConsignar(app: App): Promise<void> {
  await app.boton('IR A CONSIGNAR').click();
  await app.boton('Aceptar').click();
  await expect(app.page.getByRole('heading', { name: 'DATOS DEPÓSITANTE' })).toBeVisible();
}

/** Names Carlos by his document, which fills in the rest. */
async function nombrarACarlos(app: App, tipo: string, numero: string): Promise<void> {
  await app.elegir(tipo, 'Cédula de ciudadanía');
  // As it stands on his card.
  await app.page.getByLabel(numero).fill('52.223.344 ');
  // Leaving the field starts the search. Dots and the trailing space don't count: the payment
  // through PSE later carries 52223344.
  await app.page.getByLabel(numero).blur();
  await expect(app.page.getByLabel(/^Nombre/)).toHaveValue('Carlos');
  // The search's loading window has to be gone before the caller presses anything.
  await expect(app.page.locator('ion-modal')).toHaveCount(0);
}

test('the hub shows the doors that are switched on', async ({ app, page, simulador }) => {
  simulador.ajustar({ menuGeneral: { pagos: false } });
  await app.entrar(ana);
  await app.boton('Pagos y Consig.').click();
  // A list of texts also fixes number and order, so this proves that the door for payments is
  // missing.
  await expect(page.locator('app-portal app-mosaico')).toHaveText(['Consignaciones', 'Historial']);
});

test.describe('a payment', () => {
  test('is added up and looked over before it goes on', async ({ app, page }) => {
    await app.entrar(ana, { pagina: 'pagos' });
    await expect(app.boton('PAGAR')).toBeDisabled();
    // Eighteen nines are far above 9,007,199,254,740,991, the largest whole number up to which
    // JavaScript counts exactly.
    await asignar(app, 'CUPO ROTATIVO', '9'.repeat(18));
    await expect(app.mensaje('Información')).toContainText('no es valido');
    await app.aceptar('Información');
    await asignar(app, 'CUPO ROTATIVO', '2000');
    await asignar(app, 'CREDITO EDUCATIVO', '1500,50');
    await app.boton('PAGAR').click();
    // 2,000 and 1,500.50 make 3,500.50. The question writes it with a decimal comma and without
    // the last zero, unlike the total on the page.
    await expect(page.locator('app-pregunta')).toContainText('por un valor de $ 3.500,5?');
    await expect(page.locator('app-pregunta ion-button')).toHaveText(['Cancelar', 'Aceptar']);
    await app.boton('Aceptar').click();
    // Only the two products with an amount are listed, and not in the order in which they got it.
    await expect(page.locator('app-ficha-producto')).toHaveText([
      /CREDITO EDUCATIVO.*\$1,500\.50/,
      /CUPO ROTATIVO.*\$2,000\.00/,
    ]);
    await app.boton('CANCELAR').click();
    await expect(page.locator('app-ficha-producto')).toHaveCount(4);
    // Cancelling the summary brings the four products back with their amounts kept.
    await expect(page.getByText('Total a Pagar')).toContainText('$3,500.50');
  });

  test('from an own account moves the total once', async ({ app, page, simulador }) => {
    const [ahorro, credito] = [app.diferencia(ana), app.diferencia(ana, 6)];
    await empezarPago(app);
    await app.elegir('Forma de pago', 'Desde una de mis cuentas');
    await expect(app.boton('PAGAR')).toBeDisabled();
    // The options of a closed select are in the page without being visible, so the test waits for
    // them to be attached.
    await expect(page.locator('ion-select-option', { hasText: 'TIVRA AGIL' })).toBeAttached();
    await app.elegir('Cuenta origen', 'TIVRA AGIL 40100458213');
    await expect(app.boton('PAGAR')).toBeEnabled();
    // The second tap must have no effect, which the balances and the single filing below confirm.
    await app.tocarDosVeces('PAGAR');
    await expect(app.mensaje(hecha)).toContainText('730104');
    await app.aceptar(hecha);
    await expect(page).toHaveURL(portal);

    // The account pays 285,000 + 38,500.50 = 323,500.50, while the credit goes down by its own
    // share only. A payment made twice would double both.
    expect([ahorro(), credito()]).toEqual([-323_500.5, -285_000]);
    // Members left out here are not compared, but the number of filings is: there has to be
    // exactly one.
    expect(simulador.banco.libro(libroSolicitudes).radicadas).toMatchObject([
      {
        registro: { wflTipoProcesoId: 7, monto: 323_500.5, nota: 'Pago de productos' },
        contenido: {
          productos: [
            { descripcion: 'CREDITO EDUCATIVO - 50200008841' },
            { montoAPagar: 38_500.5 },
          ],
          depositanteData: {
            primerNombre: 'Ana',
            segundoNombre: 'María',
            canalRecaudo: 'PROD_INTER',
          },
        },
      },
    ]);
  });

  test('that the account can’t pay registers nothing, and can go another way', async ({
    app,
    page,
    simulador,
  }) => {
    // With the other product the total is 900,038,500.50, more than the account holds.
    await empezarPago(app, '900000000');
    await app.elegir('Forma de pago', 'Desde una de mis cuentas');
    await expect(page.locator('ion-select-option', { hasText: 'TIVRA AGIL' })).toBeAttached();
    await app.elegir('Cuenta origen', /TIVRA AGIL/);
    await app.boton('PAGAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('no tiene saldo suficiente');
    await app.aceptar('Lo sentimos');
    // The balance is looked at before anything is sent, so neither operation has seen a request.
    expect([
      ...simulador.en(confeccion).peticiones,
      ...simulador.en(radicacion).peticiones,
    ]).toEqual([]);

    // The page keeps the payment after the refusal, so another channel can be taken without
    // starting again.
    await app.elegir('Forma de pago', 'Red de pagos');
    await app.boton('PAGAR').click();
    await app.aceptar(hecha);
    // One request in all, the one for the second channel.
    expect(simulador.en(confeccion).peticiones).toMatchObject([
      { objetoVO: { canalRecaudo: 'BALOTO', nroRefExterna: null } },
    ]);
  });

  test('through PSE is paid on its page, and shows in the history', async ({
    app,
    page,
    simulador,
    context,
  }) => {
    const credito = app.diferencia(ana, 6);
    await empezarPago(app);
    await app.elegir('Forma de pago', /PSE/);
    await expect(app.boton('PAGAR')).toBeDisabled();
    await expect(page.getByText('Falta: Tipo de Documento')).toBeVisible();
    await nombrarACarlos(app, 'Tipo de Documento', 'Número de Documento');
    // Waiting has to begin before the press that opens the page, or the event could pass unseen.
    const abierta = context.waitForEvent('page');
    await app.boton('PAGAR').click();
    const pse = await abierta;
    await expect(pse.getByRole('heading', { name: '$323,500.50' })).toBeVisible();
    // Registering a payment through PSE moves no money; the credit changes only after the approval
    // on its page.
    expect(credito()).toBe(0);
    await pse.getByRole('button', { name: 'Pagar' }).click();
    await expect(pse.getByText('Pago aprobado')).toBeVisible();
    await pse.close();
    expect(credito()).toBe(-285_000);
    // The document goes out as a number without dots, and the second name that Carlos doesn't have
    // goes out as null.
    expect(simulador.en(confeccion).peticiones).toMatchObject([
      {
        objetoVO: {
          tipoIdentificacionPagador: '1',
          identificacionPagador: 52223344,
          segundoNombre: null,
          segundoApellido: 'Duque',
        },
      },
    ]);

    // The window with the reference has been waiting in the app while the payment was made on the
    // other page.
    await app.aceptar(hecha);
    await app.boton('Historial').click();
    await app.boton('BUSCAR').click();
    await app.boton('DETALLES').first().click();
    await expect(page.locator('app-alert-datos-pagador')).toContainText(
      /Carlos.*Datos del Pago.*Transacción aprobada/,
    );
    await app.boton('VOLVER').click();
    await expect(page.locator('ion-popover')).toHaveCount(0);
  });

  test('that is refused says why, and is filed only once it goes through', async ({
    app,
    simulador,
  }) => {
    simulador.en(confeccion).responder({ resultado: 'ERROR', mensajeError: 'Caja cerrada.' });
    await pagarEnCaja(app);
    await expect(app.mensaje('Lo sentimos')).toContainText('Caja cerrada.');
    await app.aceptar('Lo sentimos');
    // A refused registration has nothing to file.
    expect(simulador.en(radicacion).peticiones).toEqual([]);
    // Codes beside an "OK" refuse nothing.
    simulador.en(radicacion).responder({ resultado: 'OK', codigoError: '0' });
    // A prepared answer serves one request, so this press gets the simulator's usual one and goes
    // through.
    await app.boton('PAGAR').click();
    // The text has to end with the reference and the button. A warning added because of the code
    // would break the match.
    await expect(app.mensaje(hecha)).toContainText(
      /una de nuestras oficinas con esta referencia:\s730104Aceptar$/,
    );
    expect(simulador.en(radicacion).peticiones).toHaveLength(1);
  });

  test('can’t be left before the end of its filing', async ({ app, simulador }) => {
    // Both operations are held. The list has to follow the order in which the app sends them, or
    // the loop would wait for a request that can't come yet.
    const pasos = [confeccion, radicacion].map((una) => simulador.en(una).retener());
    await pagarEnCaja(app);
    for (const paso of pasos) {
      await paso.llegada;
      // The back button is tried while the request is in the air, and only then is the answer let
      // go.
      await app.atrasEnVano('Pagos');
      paso.soltar();
    }
    await expect(app.mensaje(hecha)).toContainText('730104');
  });

  test('whose answer is lost is filed, and told as unknown', async ({ app, page, simulador }) => {
    // Without an answer the app can't know whether the payment was registered. It files it all the
    // same and sends the person to the history instead of claiming success or failure.
    simulador.en(confeccion).perder();
    await pagarEnCaja(app);
    await expect(app.mensaje('Lo sentimos')).toContainText(/búscala en "Historial"\.Aceptar$/);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(portal);
    expect(simulador.en(radicacion).peticiones).toHaveLength(1);
  });

  test('whose answer and filing are lost names an adviser', async ({ app, simulador }) => {
    simulador.en(confeccion).perder();
    simulador.en(radicacion).perder();
    await pagarEnCaja(app);
    // With neither answer the history may not settle the matter, so the text asks to look there
    // before repeating and names an adviser.
    await expect(app.mensaje('Lo sentimos')).toContainText(
      /Antes de repetirla.*Si está en "Historial", comunícate con uno de nuestros asesores/,
    );
  });

  test('whose PSE address is lost can be repeated', async ({ app, simulador, context }) => {
    await empezarPago(app);
    await app.elegir('Forma de pago', /PSE/);
    await nombrarACarlos(app, 'Tipo de Documento', 'Número de Documento');
    simulador.en(confeccion).perder();
    await app.boton('PAGAR').click();
    // No page to pay on was opened, so nothing can have been paid and repeating is allowed, unlike
    // with the cash desk above.
    await expect(app.mensaje('Lo sentimos')).toContainText('puedes repetir tu solicitud');
    expect(context.pages()).toHaveLength(1);
  });

  // Three ways for the filing to go wrong, with one outcome: the payment is registered, so the
  // reference is told together with the advice not to repeat it.
  for (const [caso, estropear] of Object.entries<(mando: Mando) => void>({
    fails: (mando) => mando.fallar(500, 'El sistema central no responde'),
    'is lost': (mando) => mando.perder(),
    'is refused': (mando) => mando.responder({ resultado: 'ERROR' }),
  })) {
    test(`whose filing ${caso} still tells its reference`, async ({ app, simulador }) => {
      estropear(simulador.en(radicacion));
      await pagarEnCaja(app);
      await expect(app.mensaje(hecha)).toContainText(/730104.*No la repitas/);
    });
  }

  // The first address lacks the token; the second has one but uses http where https is wanted.
  for (const [caso, direccion] of Object.entries({
    'has no token': { url: 'https://pse.example/' },
    'is not allowed': { url: 'http://pse.example/', token: 'abc' },
  })) {
    test(`whose PSE address ${caso} says that the page did not open`, async ({
      app,
      simulador,
      context,
    }) => {
      // The reference 77 differs from the simulator's usual 730104, so finding it in the message
      // shows that it was taken from this answer.
      simulador
        .en(confeccion)
        .responder({ resultado: 'OK', objetoVO: { nroReferencia: 77, ...direccion } });
      await empezarPago(app);
      await app.elegir('Forma de pago', /PSE/);
      await nombrarACarlos(app, 'Tipo de Documento', 'Número de Documento');
      await app.boton('PAGAR').click();
      await expect(app.mensaje(hecha)).toContainText(/77.*No pudimos abrir la página de PSE\./);
      // Only the app's own page is there: no empty one was left behind for PSE.
      expect(context.pages()).toHaveLength(1);
    });
  }

  test('does not take refused ways to pay for none', async ({ app, page, simulador }) => {
    simulador.en('ibktrnpagoelec/listarFormasPago-service').responder({ resultado: 'ERROR' });
    // The steps of empezarPago are written out, because that helper waits for four ways to pay,
    // which don't come here.
    await app.entrar(ana, { pagina: 'pagos' });
    await asignar(app, 'CREDITO EDUCATIVO', '1000');
    await app.boton('PAGAR').click();
    await app.boton('Aceptar').click();
    await expect(page.getByRole('heading', { name: 'Resumen Pagos' })).toBeVisible();
    await app.boton('PAGAR').click();
    // The refusal is told in the page itself, not in a window.
    await expect(page.getByText('No pudimos cargar las formas de pago.')).toBeVisible();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('does not take refused accounts for none', async ({ app, page, simulador }) => {
    simulador.en('8002').responder({ resultado: 'ERROR', mensajeError: 'Cierre del día.' });
    await empezarPago(app);
    await app.elegir('Forma de pago', 'Desde una de mis cuentas');
    await expect(app.mensaje('Lo sentimos')).toContainText('Cierre del día.');
    // A refusal is no proof that there are no accounts, so the text for somebody without them must
    // not show.
    await expect(page.getByText('No tienes cuentas')).toHaveCount(0);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(portal);
  });

  test('can’t start without something pending, or without its products', async ({
    app,
    page,
    simulador,
  }) => {
    // An "OK" without a list of products means that nothing is pending.
    simulador.en('producto/listar-productos-service').responder({ resultado: 'OK' });
    // Opens the payment's data directly, past the choice of products, so there is nothing to pay
    // for and the person is sent back to choose.
    await app.entrar(ana, { pagina: 'informacion-pago' });
    await expect(app.mensaje('Lo sentimos')).toContainText('Elige de nuevo los productos');
    await app.aceptar('Lo sentimos');
    await expect(page.getByText('No existen productos a pagar')).toBeVisible();
    await app.boton('CONTINUAR').click();
    await expect(page).toHaveURL(portal);
  });
});

test.describe('a deposit', () => {
  test('holds only what was confirmed last, and moves it', async ({ app, page, simulador }) => {
    // One difference for each of the accounts 0 to 3, in the order that the final comparison uses.
    const cuentas = [0, 1, 2, 3].map((cuenta) => app.diferencia(ana, cuenta));
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await expect(page.getByText('Toca cada producto')).toBeVisible();
    await asignar(app, 'APORTES SOCIALES', '70000');
    await irAConsignar(app);
    await app.boton('CANCELAR').click();
    // Cancelling has cleared the 70,000, so the button is off until another amount is given.
    await expect(app.boton('IR A CONSIGNAR')).toBeDisabled();

    await asignar(app, 'AHORRO NAVIDAD', '20,5');
    await asignar(app, 'TIVRA MAS', '100');
    await irAConsignar(app);
    await app.elegir('Forma de Pago', 'Desde una de mis cuentas');
    await expect(page.locator('ion-select-option', { hasText: 'TIVRA AGIL' })).toBeAttached();
    await app.elegir('Cuenta origen', /TIVRA AGIL/);
    await app.boton('CONSIGNAR').click();
    await expect(app.mensaje(hecha)).toContainText('Tu referencia es: 730104');
    await app.aceptar(hecha);
    await expect(page).toHaveURL(portal);

    // 20.5 and 100 leave the first account as 120.5 and reach the other two. The 0 at the end
    // shows that nothing of the cancelled deposit was moved.
    expect(cuentas.map((diferencia) => diferencia())).toEqual([-120.5, 100, 20.5, 0]);
    // Deposits are filed as process 8, where the payment above went out as 7.
    expect(simulador.banco.libro(libroSolicitudes).radicadas).toMatchObject([
      {
        registro: { wflTipoProcesoId: 8, monto: 120.5, nota: 'Consignacion productos' },
        contenido: {
          productos: [{ identificador: 4010077440 }, { numeroProducto: '40300011872' }],
        },
      },
    ]);
  });

  test('by somebody else names them, and is told without its closing text', async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await expect(page.getByText('Toca cada producto')).toBeVisible();
    await asignar(app, 'TIVRA AGIL', '50000');
    await irAConsignar(app);
    await app.elegir('Forma de Pago', 'Caja en oficina');
    await expect(page.locator('app-datos-pagador ion-select-option')).toHaveText([
      /ciudadanía/,
      'NIT',
      /extranjería/,
    ]);
    await nombrarACarlos(app, 'Tipo documento', 'Número documento');
    // The closing text can't be had from here on. The deposit goes through all the same, and the
    // message falls back to a plainer wording with the reference.
    simulador.en(textos).fallar(500);
    await app.boton('CONSIGNAR').click();
    await expect(app.mensaje(hecha)).toContainText('registrado con referencia N° 730104');
    // Two persons are kept apart: the filing belongs to Ana, while the depositor is Carlos.
    expect(simulador.banco.libro(libroSolicitudes).radicadas).toMatchObject([
      {
        registro: { identificacion: '52112233' },
        contenido: {
          depositanteData: {
            identificacion: '52223344',
            nombres: 'Carlos',
            apellidos: 'Mejía Duque',
          },
        },
      },
    ]);
  });

  test('never mixes two persons when the document is corrected', async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await asignar(app, 'TIVRA AGIL', '50000');
    await irAConsignar(app);
    await app.elegir('Forma de Pago', 'Caja en oficina');
    await nombrarACarlos(app, 'Tipo documento', 'Número documento');

    await app.elegir('Tipo documento', 'NIT');
    // The same number under another type is another document, so the name found before must not
    // stay.
    await expect(page.getByLabel('Nombre *')).toHaveValue('');
    await app.elegir('Tipo documento', 'Cédula de ciudadanía');
    // Going back to the first type searches again without the number being typed anew.
    await expect(page.getByLabel('Nombre *')).toHaveValue('Carlos');
    await expect(page.locator('ion-modal')).toHaveCount(0);

    // Holds the search, so that "CONSIGNAR" is pressed while the fields don't yet belong to the
    // new number.
    const busqueda = simulador.en(busquedaDeSocio).retener();
    await page.getByLabel('Número documento').fill('52112233');
    await app.boton('CONSIGNAR').click();
    busqueda.soltar();
    await expect(page.getByLabel('Segundo nombre')).toHaveValue('María');
    await expect(page.locator('ion-modal')).toHaveCount(0);
    // Typed by hand, not found by the search, so it has to outlive the next change of document.
    await page.getByLabel('telefono').fill('3105550000');

    // On some phones a press leaves the cursor in the field.
    await page.getByLabel('Número documento').fill('41000111');
    await app.tocarDosVeces('CONSIGNAR');
    // The second name found for the earlier number goes, while the telephone stays.
    await expect(page.getByLabel('Segundo nombre')).toHaveValue('');
    await expect(page.getByLabel('telefono')).toHaveValue('3105550000');
    // None of the presses made while document and names disagreed has registered a deposit.
    expect(simulador.en(confeccion).peticiones).toEqual([]);
  });

  test('keeps its loading window when that takes the cursor out of the document field', async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await asignar(app, 'TIVRA AGIL', '50000');
    await irAConsignar(app);
    await app.elegir('Forma de Pago', 'Caja en oficina');
    await nombrarACarlos(app, 'Tipo documento', 'Número documento');

    // Held so that the loading window stays up long enough to be looked at.
    const registro = simulador.en(confeccion).retener();
    // The cursor is put in the document field so that the loading window has to take it out, which
    // counts as leaving the field.
    await page.getByLabel('Número documento').focus();
    await app.tocarDosVeces('CONSIGNAR');
    await registro.llegada;
    await expect(page.locator('app-datos-pagador input:focus')).toHaveCount(0);
    // Lets a second of the page's own clock go by, so that a late timer would have had its chance
    // to replace the window.
    await page.clock.runFor(1000);
    await expect(app.mensaje('Consignaciones')).toContainText('Estamos registrando');
    registro.soltar();
    await app.aceptar(hecha);
    // Just the search from naming Carlos: leaving the field with an unchanged number starts no
    // other.
    expect(simulador.en(busquedaDeSocio).peticiones).toHaveLength(1);
  });

  test('of nothing is not begun by a second tap on "CANCELAR"', async ({ app, page }) => {
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await asignar(app, 'TIVRA AGIL', '50000');
    await irAConsignar(app);
    await app.boton('CANCELAR').click();
    // It comes up under the finger, and takes a tap until it has been drawn as disabled.
    await page.locator('ion-button', { hasText: 'IR A CONSIGNAR' }).dispatchEvent('click');

    await asignar(app, 'TIVRA AGIL', '100');
    await app.boton('IR A CONSIGNAR').click();
    // The amount is the new 100, not the cancelled 50,000, and the question appears only after a
    // real press.
    await expect(page.locator('app-pregunta')).toContainText('$ 100 ?');
  });

  test('can ask again for products that could not be read', async ({ app, page, simulador }) => {
    simulador.en('producto/listar-productos-service').fallar(500);
    await app.entrar(ana, { pagina: 'Consignaciones' });
    await app.aceptar('Lo sentimos');
    // The failure was prepared for one request only, so the second attempt finds the four
    // products.
    await app.boton('Reintentar').click();
    await expect(page.locator('app-ficha-producto')).toHaveCount(4);
  });
});

test.describe('the history', () => {
  test('is searched by state, and stays as it was behind the products of a slip', async ({
    app,
    page,
  }) => {
    // Bound to the history's own element, so cards of other pages are not counted.
    const fichas = page.locator('app-historial-pagos-consignaciones app-ficha');
    await app.entrar(ana, { pagina: 'historial-pagos-consignaciones' });
    await expect(page.locator('ion-select-option')).toHaveCount(4);
    await app.elegir('Estado', 'Pendiente');
    await app.boton('BUSCAR').click();
    // One pattern in the list means exactly one card, the pending one.
    await expect(fichas).toHaveText([/730103.*\d\d-\d\d-\d{4}.*\$285,000\.00/]);
    // A slip still pending offers its products but no details of a payment.
    await expect(app.boton('DETALLES')).toHaveCount(0);
    await app.boton('PRODUCTOS').click();
    await expect(page.getByText('CREDITO LIBRE INVERSION - 50100031284')).toBeVisible();
    await app.boton('CERRAR').click();
    await expect(app.boton('CERRAR')).toHaveCount(0);
    // Closing the products leaves the filtered result as it was, without a new search.
    await expect(fichas).toHaveCount(1);

    await app.elegir('Estado', 'Sin selección');
    await app.boton('BUSCAR').click();
    // Taking the filter away brings the three slips, so the single card before was the filter's
    // doing.
    await expect(fichas).toHaveCount(3);
  });

  test('keeps its cards after a failure, and drops them after a refusal', async ({
    app,
    page,
    simulador,
  }) => {
    const busqueda = simulador.en('pagos/consultar-confeccion-pagos');
    await app.entrar(ana, { pagina: 'historial-pagos-consignaciones' });
    await expect(page.locator('ion-select-option')).toHaveCount(4);
    await app.boton('BUSCAR').click();
    await expect(page.locator('app-ficha')).toHaveCount(3);
    // A failed request says nothing about the slips, so the three cards found before stay.
    busqueda.fallar(500);
    await app.boton('BUSCAR').click();
    await app.aceptar('Lo sentimos');
    await expect(page.locator('app-ficha')).toHaveCount(3);
    // This is an answer to the search, so the old cards no longer fit it and go. Text and code are
    // joined in the message.
    busqueda.responder({ mensajeError: 'Rango muy largo.', codigoError: 'PG01' });
    await app.boton('BUSCAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('Rango muy largo. Código Error: PG01');
    await expect(page.locator('app-ficha')).toHaveCount(0);
    await app.aceptar('Lo sentimos');
    // Holds neither an error text nor a code, and its plain message still has to reach the person.
    busqueda.responder({ mensaje: 'Servicio en mantenimiento' });
    await app.boton('BUSCAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('Servicio en mantenimiento');
  });
});
