/*
 * Covers sending money to a person, found by mobile number or handed over as one enrolled account.
 * Both ways share the steps from the amount to the receipt, so the table pantallas describes each
 * screen and one set of tests runs over both. After that come the search for a member, wrong
 * passwords, how amounts and fees read, and broken parameters. Members are named by their mobile
 * number, which is why the same constant serves to sign in, to search and to follow a balance.
 */
import { inscritasDeAna } from '../simulador/datos/inscritas';
import { ana, carlos, tienda, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * fill replaces what the field held, so a second search can follow the first on the same page.
 */
async function consultar(app: App, celular: string): Promise<void> {
  await app.page.getByLabel('Número de Celular a Transferir').fill(celular);
  await app.boton('CONSULTAR').click();
}

const abrirPorCelular = (app: App) => app.entrar(ana, { pagina: 'transcuentasnoregistradas' });

/**
 * The page gets its account as JSON text in a route parameter. By default that is the first of
 * Ana's enrolled accounts; a test can hand over broken text instead.
 */
const abrirInscrita = (app: App, cuentaDestino = JSON.stringify(inscritasDeAna()[0])) =>
  app.entrar(ana, { pagina: 'transRealizartransaccionPage', parametros: { cuentaDestino } });

/**
 * orden is the operation that moves the money, exito the title of the success message, and
 * sinTransferir the page a member lands on when the transfer is not known to have been made. Later
 * tests pick the rows by index, so their order matters.
 */
const pantallas = [
  {
    nombre: 'a member found by mobile number',
    orden: '8010',
    exito: 'Transacción Exitosa',
    sinTransferir: 'transferenciaPage',
    elegirCuentas: async (app: App) => {
      await abrirPorCelular(app);
      await consultar(app, carlos);
      await app.elegir('Cuenta origen', 'Tivra Ágil - ******8213');
      await app.elegir('Cuenta destino', 'Tivra Ágil - ******2094');
    },
  },
  {
    nombre: 'one enrolled account',
    orden: '8009',
    exito: '¡Transacción Exitosa!',
    sinTransferir: 'home',
    // Only the source is chosen here, as the destination came with the page.
    elegirCuentas: async (app: App) => {
      await abrirInscrita(app);
      await app.elegir('Número cuenta', 'Tivra Ágil - 40100458213');
    },
  },
];

for (const { nombre, orden, exito, sinTransferir, elegirCuentas } of pantallas) {
  test.describe(`money to ${nombre}`, () => {
    // Each test starts on the confirmation page, with 50,000 quoted once and nothing sent yet.
    test.beforeEach(async ({ app, page }) => {
      await elegirCuentas(app);
      await app.boton('$50.000').click();
      await app.boton('CONTINUAR').click();
      await expect(page.getByRole('heading', { name: 'Confirma los datos' })).toBeVisible();
    });

    test('moves once on double taps, in the amount that was edited last', async ({
      app,
      page,
      simulador,
    }) => {
      const deAna = app.diferencia(ana);
      const deCarlos = app.diferencia(carlos);
      await app.boton('EDITAR').click();
      await app.boton('Otro').click();
      // Otro drops the usual amount chosen before, so there is nothing to go on with until a new
      // one is typed.
      await expect(app.boton('CONTINUAR')).toBeDisabled();
      await page.getByRole('textbox').fill('20000');
      // The form and the confirmation both have a button CONTINUAR, so a double tap on the first
      // could run on into the second and order the transfer unread.
      await app.tocarDosVeces('CONTINUAR');
      // The two screens write thousands differently, one with a point and the other with a comma,
      // so the pattern takes either.
      await expect(page.getByRole('definition').getByText(/^\$20[.,]000/)).toBeVisible();
      await app.tocarDosVeces('CONTINUAR');
      await app.confirmarConCodigo();

      await expect(app.mensaje(exito)).toContainText('$ 20.000');
      await app.aceptar(exito);
      await expect(page).toHaveURL(/\/transferenciaPage$/);
      // The 20,000, the fee of 2,500 and 475 of tax make 22,975.
      expect([deAna(), deCarlos()]).toEqual([-22_975, 20_000]);
      // One quote comes from the shared setup and one from the edited amount; a double tap that
      // counted twice would make three.
      expect(simulador.en('1006').peticiones).toHaveLength(2);
      expect(simulador.banco.codigos).toHaveLength(1);
    });

    test('is told of to those who have left the page, and can’t be sent again meanwhile', async ({
      app,
      simulador,
    }) => {
      const deCarlos = app.diferencia(carlos);
      const enCamino = simulador.en(orden).retener();
      await app.boton('CONTINUAR').click();
      await app.confirmarConCodigo();
      // The order has to be on its way before the member goes back, or there would be nothing
      // pending to be told of.
      await enCamino.llegada;
      await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
      await app.atras();
      // The same order is still under way, so the button must not offer to send it again.
      await expect(app.boton('CONTINUAR')).toBeDisabled();
      await app.boton('Volver').click();
      // Makes sure that the confirmation page is gone before the answer is released, so the
      // success is told on another page.
      await expect(app.boton('EDITAR')).toHaveCount(0);

      enCamino.soltar();
      await app.aceptar(exito);
      expect(deCarlos()).toBe(50_000);
    });

    test('is neither a success nor a failure when the answer is lost', async ({
      app,
      page,
      simulador,
    }) => {
      const deCarlos = app.diferencia(carlos);
      // Only the answer is lost: the simulator still carries out the order, as the balance below
      // shows. That is why the message may claim neither outcome.
      simulador.en(orden).perder();
      await app.boton('CONTINUAR').click();
      await app.confirmarConCodigo();
      await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si');
      await app.aceptar('Lo sentimos');
      await expect(page).toHaveURL(new RegExp(`/${sinTransferir}$`));
      expect(deCarlos()).toBe(50_000);
      // The order must not be repeated by itself after a lost answer, since the money would then
      // move twice.
      expect(simulador.en(orden).peticiones).toHaveLength(1);
    });

    test('is told as not sent when the bank did not process it', async ({
      app,
      page,
      simulador,
    }) => {
      // The result says OK, but the state of the transfer is 'E'. The result alone must not be
      // taken for success.
      simulador.en(orden).responder({ resultado: 'OK', objetoVO: { estado: 'E' } });
      await app.boton('CONTINUAR').click();
      await app.confirmarConCodigo();
      await expect(page.getByText('Su transferencia no se pudo procesar')).toBeVisible();
      await app.boton('Aceptar').click();
      await expect(page).toHaveURL(new RegExp(`/${sinTransferir}$`));
    });
  });
}

test.describe('the search of a member', () => {
  // A search uses both operations, and a late answer to either could overwrite a newer search, so
  // each is held in turn.
  for (const operacion of ['405', '8004']) {
    test(`lets no late answer of ${operacion} replace the member searched last`, async ({
      app,
      page,
      simulador,
    }) => {
      const deLaTienda = app.diferencia(tienda);
      await abrirPorCelular(app);
      // Holds the request of the first search only; the second search, for the shop, is answered
      // while this one waits.
      const tardia = simulador.en(operacion).retener();
      await consultar(app, carlos);
      await tardia.llegada;
      await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
      await app.atras();
      await consultar(app, tienda);
      await expect(page.getByText('Tienda La Esquina')).toBeVisible();

      const respuesta = page.waitForResponse(/centralizador/);
      tardia.soltar();
      // Once the late answer is fully in, the account of the shop must still be on offer and its
      // name must still be the one to confirm.
      await (await respuesta).finished();
      await app.elegir('Cuenta destino', 'Tivra Comercio - ******0127');
      await app.elegir('Cuenta origen', 'Tivra Ágil - ******8213');
      await app.boton('$10.000').click();
      await app.boton('CONTINUAR').click();
      await expect(page.getByRole('definition').getByText('Tienda La Esquina')).toBeVisible();
      await app.boton('CONTINUAR').click();
      await app.confirmarConCodigo();
      await app.aceptar('Transacción Exitosa');
      expect(deLaTienda()).toBe(10_000);
    });
  }

  test('says why nobody is found, and keeps the number', async ({ app, page, simulador }) => {
    const sinCupo = 'El usuario 3002223344 no cuenta con un cupo activo.';
    await abrirPorCelular(app);
    await consultar(app, ana);
    await expect(app.mensaje('Lo sentimos')).toContainText('a tu mismo número de celular');
    await app.aceptar('Lo sentimos');
    // The member's own number is turned down on the page itself, before anything is asked of the
    // bank.
    expect(simulador.en('405').peticiones).toEqual([]);

    // Each case pairs an answer, prepared just before the press, with the text it must lead to. A
    // 404 from 405 and an empty list from 8004 read alike: nobody with that number can receive.
    const casos: [preparar: () => void, texto: string][] = [
      [() => simulador.en('405').fallar(404, 'No se encuentran datos de la consulta'), sinCupo],
      [() => simulador.en('405').responder({ mensajeError: 'Número inválido' }), 'Número inválido'],
      [() => simulador.en('8004').responder([]), sinCupo],
      [() => simulador.en('8004').responder({ mensajeError: 'Cierre de día' }), 'Cierre de día'],
      [() => simulador.en('8004').fallar(403), 'no tenemos servicio'],
      [() => simulador.en('8004').perder(), 'solo funciona con una conexión a internet'],
    ];
    // Filled in once for all the cases. Every later press relies on the number still being there,
    // which is how the test proves that it is kept.
    await page.getByLabel('Número de Celular a Transferir').fill(carlos);
    for (const [preparar, texto] of casos) {
      preparar();
      await app.boton('CONSULTAR').click();
      await expect(page.locator('app-mensajemodal', { hasText: texto })).toBeVisible();
      await app.boton('Aceptar').click();
    }
    // No answer is prepared this time, so the same number finds the member: none of the failures
    // before has left the search stuck.
    await app.boton('CONSULTAR').click();
    await expect(page.getByText('Carlos Mejía Duque')).toBeVisible();
  });

  test('leads to the sign-in page when the session has ended', async ({ app, page, simulador }) => {
    await abrirPorCelular(app);
    simulador.en('8004').fallar(406, 'Sesión cerrada');
    await consultar(app, carlos);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/login');
  });
});

test('a member without an account to send from is told, and led back', async ({
  app,
  page,
  simulador,
}) => {
  // Set before the page opens, so that the page finds no account to send from.
  simulador.en('8002').responder([]);
  await abrirPorCelular(app);
  await expect(app.mensaje('Lo sentimos')).toContainText('No tienes productos registrados.');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/\/transferenciaPage$/);
});

test('the fifth wrong password sends nothing and leads to the transactions', async ({
  app,
  page,
  simulador,
}) => {
  // Makes the confirmation ask for the password on a keypad instead of a code.
  simulador.ajustar({ metodoValClave: 'clave' });
  await pantallas[0]!.elegirCuentas(app);
  await app.boton('$10.000').click();
  await app.boton('CONTINUAR').click();
  // EDITAR is found on the confirmation page only, so the next CONTINUAR cannot hit the button of
  // the form again.
  await expect(app.boton('EDITAR')).toBeVisible();
  await app.boton('CONTINUAR').click();
  // The keys go to whatever holds the focus, so typing has to wait for the keypad.
  await expect(page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
  for (let intento = 1; intento <= 5; intento++) {
    await page.keyboard.type('9999');
    await page.keyboard.press('Enter');
    await expect.poll(() => simulador.en('6003').peticiones.length).toBe(intento);
    // The keypad must be empty again before the next attempt, or new digits would mix with the old
    // ones. After the fifth there is no further attempt to wait for.
    if (intento < 5) await expect(page.getByRole('img', { name: '0 dígitos' })).toBeAttached();
  }
  await expect(app.mensaje('Lo sentimos')).toContainText('Excedió el número de intentos.');
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/\/transferenciaPage$/);
  // The order itself must never have gone out; the attempts went to 6003 alone.
  expect(simulador.en('8010').peticiones).toEqual([]);
});

test('a usual amount comes into view on a small phone, and a fee that is left out reads as none', async ({
  app,
  page,
  simulador,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await pantallas[0]!.elegirCuentas(app);
  // click would scroll the page by itself. A dispatched event does not, so the field can only have
  // come into view through the app.
  await app.boton('$10.000').dispatchEvent('click');
  await expect(page.getByLabel('Monto a enviar')).toBeInViewport({ ratio: 1 });

  // The answer carries the tax but no fee, and the missing fee must read as $0.00 rather than as
  // an empty or broken amount.
  simulador.en('1006').responder({ resultado: 'OK', sedpeComisionesDTO: { montoIva: 475 } });
  await app.boton('CONTINUAR').click();
  await expect(page.getByRole('definition')).toContainText(['$10,000.00', '$0.00', '$475.00']);
});

test('an amount with cents is quoted, shown and sent as it was typed', async ({
  app,
  page,
  simulador,
}) => {
  await pantallas[1]!.elegirCuentas(app);
  await app.boton('Otro').click();
  // The point groups thousands and the comma sets off the cents. The screen shows the amount as
  // typed, while the requests carry '10000.50'.
  await page.getByLabel('Plata a enviar').fill('10.000,50');
  await app.boton('CONTINUAR').click();
  await expect(page.getByRole('definition').getByText('$10.000,50')).toBeVisible();
  await app.boton('CONTINUAR').click();
  await app.confirmarConCodigo();
  await expect(app.mensaje('¡Transacción Exitosa!')).toBeVisible();
  // Quote and order are joined into one list, so its length also proves that each was sent once.
  expect([...simulador.en('1006').peticiones, ...simulador.en('8009').peticiones]).toMatchObject([
    { sedpeComisionesDTO: { montoGiro: '10000.50' } },
    { objetoVO: { montoTransferir: '10000.50' } },
  ]);
});

// Cut-off JSON, an account without its ibktrnInsCuentasId, and one whose number is not a string:
// text that parses is not enough, the fields are checked as well.
for (const cuenta of [
  '{"numeroCuentaDest":',
  '{"numeroCuentaDest":"0088123407"}',
  '{"numeroCuentaDest":123456,"ibktrnInsCuentasId":1}',
]) {
  test(`a page that was handed ${cuenta} leads to where an account is chosen`, async ({
    app,
    page,
  }) => {
    await abrirInscrita(app, cuenta);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/\/transCuentasRegistradasPage$/);
  });
}
