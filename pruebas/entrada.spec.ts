/*
 * Checks signing in and out through the real pages against a simulated bank: where a client or a
 * merchant lands, what a refusal or a lost answer shows, and that no session is left behind. A
 * test first arranges the simulator, by changing its data or by scripting how an operation
 * answers, then drives the page through `app`, and finally compares the screen with
 * `simulador.banco.sesiones`. The arrangement has to come before the request that it is meant for.
 * The tables are looped over while the file loads, so a row becomes a test of its own, with its
 * own title.
 */
import type { Simulador } from '../simulador/simulador';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import { valentina } from '../simulador/datos/billeteras';
import { ana, carlos, tienda } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

test('a client lands on the home page, with their own menu', async ({ app, page, simulador }) => {
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.ingresar(ana);
  await expect(page).toHaveURL('/home');
  // Moves the page's clock and not the test's: a second passes for the page's timers without
  // anyone waiting for it.
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Menú' }).click();
  await expect(page.getByText('Ana María Ríos Cardona')).toBeVisible();
  await page.getByRole('button', { name: 'Mis productos' }).click();
  await expect(page).toHaveURL('/producto');
});

test('a merchant lands on their terminal’s page, with the merchants’ menu', async ({
  app,
  page,
}) => {
  await app.ingresar(tienda);
  await expect(page).toHaveURL('/ProductolumiraPage');
  await expect(app.boton('Cuenta de ventas - 0301')).toBeVisible();
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Menú' }).click();
  // Scoped to the menu's element, so that a button with the same name elsewhere on the page can
  // neither satisfy the check nor make the locator ambiguous.
  await expect(
    page.locator('app-menu-sesion').getByRole('button', { name: 'Ventas' }),
  ).toBeVisible();
});

test('whoever signs out leaves nothing behind', async ({ app, page, simulador }) => {
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await app.ingresar(ana);
  await expect(page).toHaveURL('/home');
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Cerrar sesión' }).click();
  await expect(page).toHaveURL('/login');
  await expect(page.getByLabel('Ingresa tu usuario')).toHaveValue('');
  await expect(page.getByLabel('Ingresa tu contraseña')).toHaveValue('');
  // The login page may show before the bank has closed the session, so the count is read again and
  // again until it is 0 instead of once.
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
  // The browser's history still holds the page of the ended session; going back must end on the
  // login page again.
  await page.goBack();
  await expect(page).toHaveURL('/login');
});

test('the way back to a page of an ended session takes nothing from the next sign-in', async ({
  app,
  page,
}) => {
  await app.entrar(ana);
  await irA(page, '/login');
  // Both fields are filled before going back. If the return to the old page left the login or
  // emptied them, the press on "Ingresar" below could not reach /home.
  await page.getByLabel('Ingresa tu usuario').fill(ana);
  await page.getByLabel('Ingresa tu contraseña').fill('1357');
  await page.goBack();
  await app.boton('Ingresar').click();
  await expect(page).toHaveURL('/home');
});

// A known user with 9999 and an unknown user with 1357 must read the same title, so the message
// does not tell which of the two was wrong.
for (const [caso, usuario, clave, titulo] of [
  ['a wrong password', ana, '9999', 'Credenciales inválidas'],
  ['an unknown user', '3999999999', '1357', 'Credenciales inválidas'],
] as const) {
  test(`${caso} lets nobody in and can be tried again`, async ({ app, page, simulador }) => {
    await app.ingresar(usuario, clave);
    await expect(app.mensaje(titulo)).toBeVisible();
    await app.mensaje(titulo).getByRole('button', { name: 'Regresar' }).click();
    expect(simulador.banco.sesiones.size).toBe(0);
    // The retry is made as ana in both rows, on the login page that is already open, so the second
    // row also replaces the unknown user in the form.
    await app.enviarIngreso(ana);
    await expect(page).toHaveURL('/home');
  });
}

for (const [resultado, texto] of [
  ['SR', 'Tu usuario está suspendido.'],
  ['TYC', 'Debes aceptar los términos y condiciones'],
  ['RR', 'Debes completar el registro requerido de seguridad'],
] as const) {
  test(`a member whom the bank holds back with ${resultado} reads why and is not signed in`, async ({
    app,
    page,
    simulador,
  }) => {
    // The hold is set on the member's own record and not scripted as an answer, so it is in force
    // for as long as the test runs.
    simulador.banco.socio(ana)!.pendiente = resultado;
    await app.ingresar(ana);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/login');
    await expect(page.getByLabel('Ingresa tu contraseña')).toHaveValue('');
    await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
  });
}

// Whatever breaks on the way, the member reads it and nobody stays half signed in.
for (const operacion of ['publicocd/lav-service', '601', '602', 'aduserper/omapp-service', '609']) {
  test(`a sign-in whose ${operacion} is lost ends with a message`, async ({
    app,
    page,
    simulador,
  }) => {
    // Fails on each call, unlike `fallar`, which serves one call, so a second request for the same
    // operation could not rescue the sign-in.
    simulador.en(operacion).fallarSiempre(503);
    await app.ingresar(ana);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/login');
    await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
  });
}

test('an empty answer leaves nobody halfway in', async ({ app, page, simulador }) => {
  await page.goto('/');
  // The four failures follow one another on the same page, so each pass also shows that the one
  // before left the form usable. A scripted answer serves once: the pass for '601' gets through
  // 'publicocd/lav-service', which had answered null a pass earlier, and the sign-in after the
  // loop meets no scripted answer at all.
  for (const operacion of ['publicocd/lav-service', '601', '602', 'aduserper/omapp-service']) {
    await test.step(operacion, async () => {
      simulador.en(operacion).responder(null);
      await app.enviarIngreso(ana);
      await app.aceptar('Lo sentimos');
      await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
    });
  }
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
});

// The last two rows differ only in `mensaje`: an ERROR without one is told as a new version, an
// ERROR with one is told in the bank's words.
for (const [respuesta, titulo, texto] of [
  [{ mensajeError: 'Vencida' }, '¡Nueva Versión!', 'Actualiza la nueva versión'],
  [{ resultado: 'ERROR' }, '¡Nueva Versión!', 'Actualiza la nueva versión'],
  [{ resultado: 'ERROR', mensaje: 'En mantenimiento' }, 'Lo sentimos', 'En mantenimiento'],
] as const) {
  // The answer is part of the title because two rows share the same message, and Playwright
  // refuses two tests with the same title in a file.
  test(`a version that is answered ${JSON.stringify(respuesta)} goes no further, and says why`, async ({
    app,
    simulador,
  }) => {
    simulador.en('publicocd/lav-service').responder(respuesta);
    await app.ingresar(ana);
    await expect(app.mensaje(titulo)).toContainText(texto);
    // '601' must not have been requested at all: the version is settled before the sign-in goes
    // on.
    expect(simulador.en('601').peticiones).toEqual([]);
  });
}

/**
 * The declared type gives `simulador` its type inside the arrow functions. Two of them return the
 * value they assign, which a `void` return type allows and the loop ignores.
 */
const rechazosDeComercio: [
  caso: string,
  preparar: (simulador: Simulador) => void,
  texto: string,
][] = [
  [
    'whose phone is another merchant’s terminal',
    ({ banco }) => (banco.datafonos[equipoDelNavegador.uuid]!.celular = '3009999999'),
    'no corresponde a la información asignada',
  ],
  [
    'whose terminal can’t be looked up',
    (simulador) => simulador.en('106').perder(),
    'Al parecer se ha presentado un error',
  ],
  [
    'whose products are not copied',
    (simulador) =>
      simulador.en('producto/copiarProductosCoreAlAutorizador').responder({ codigoError: 'IBK1' }),
    'Error copiando productos del comercio.',
  ],
  [
    'of the mixed role',
    ({ banco }) => (banco.socio(tienda)!.rolConsultado = 140002),
    'El usuario no tiene el rol por defecto',
  ],
];
for (const [caso, preparar, texto] of rechazosDeComercio) {
  test(`a merchant ${caso} is signed out before they read it`, async ({ app, page, simulador }) => {
    preparar(simulador);
    await app.ingresar(tienda);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    // Checked while the message is still open. After `aceptar` the same check would pass even if
    // the session ended only when the message was closed.
    await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/login');
    await expect(page.getByLabel('Ingresa tu contraseña')).toHaveValue('');
  });
}

test('a merchant’s password opens nothing on a phone that is no terminal', async ({
  app,
  page,
  simulador,
}) => {
  // Terminals are kept by the device's uuid, so removing this entry makes the browser a phone that
  // the bank doesn't know as a terminal.
  delete simulador.banco.datafonos[equipoDelNavegador.uuid];
  await app.ingresar(tienda);
  await expect(app.mensaje('Lo sentimos')).toContainText('registrar este equipo como comercio');
  // The message is left in two ways, here by going back and further down by accepting it. Only the
  // second leads to the registration of the terminal, and neither may leave a session open.
  await app.atras();
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
  await expect(page).toHaveURL('/login');

  await app.enviarIngreso(tienda);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/registrar-datafono/);
  // `exact` is needed because Playwright otherwise accepts any button whose name contains the
  // text.
  await page.getByRole('button', { name: 'Volver', exact: true }).click();
  await expect(page).toHaveURL('/login');
  await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
});

test('terminals that were refused are not told as a point of sale without any', async ({
  app,
  page,
  simulador,
}) => {
  delete simulador.banco.datafonos[equipoDelNavegador.uuid];
  // The refusal comes with a reason, which must be shown as such and not be taken for an empty
  // list of terminals.
  simulador.en('105').responder({ resultado: 'ERROR', mensajeError: 'En mantenimiento' });
  await app.ingresar(tienda);
  await app.aceptar('Lo sentimos');
  await page.getByLabel('Código comercio').fill('1001');
  await page.getByLabel('Código punto de venta').fill('01');
  await app.boton('CONSULTAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('En mantenimiento');
  await app.aceptar('Lo sentimos');
  // The codes 1001 and 01 are not typed again, so they must have outlived the refusal for this
  // second query to get its answer.
  await app.boton('CONSULTAR').click();
  await expect(page.getByText('Completa los datos')).toBeVisible();
});

test('a sign-in goes on without the wallet and the switches', async ({ app, page, simulador }) => {
  // Reading system variables fails throughout the test, and the sign-in must still reach /home.
  simulador.en('util/getSystemVariable-service').fallarSiempre(500);
  await app.ingresar(ana);
  await expect(page).toHaveURL('/home');
});

test('two taps on the button are one sign-in', async ({ app, page, simulador }) => {
  await page.goto('/');
  await page.getByLabel('Ingresa tu usuario').fill(ana);
  await page.getByLabel('Ingresa tu contraseña').fill('1357');
  await app.tocarDosVeces('Ingresar');
  await expect(page).toHaveURL('/home');
  // Counted once /home has been reached; a second sign-in from the second tap would make the
  // length 2.
  expect(simulador.en('602').peticiones).toHaveLength(1);
  await expect(app.mensaje('Danos un momento por favor')).toHaveCount(0);
});

test('a password that is accepted after the page was left signs nobody in', async ({
  app,
  page,
  simulador,
}) => {
  // `retener` holds back the answer to '602': `llegada` resolves when the request has arrived, and
  // `soltar` lets the answer go. The page can thus be left at a moment when the password is sent
  // but not yet accepted.
  const clave = simulador.en('602').retener();
  await app.ingresar(carlos);
  await clave.llegada;
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await page.getByRole('button', { name: '¿Olvidaste tu contraseña?' }).click();
  await expect(page).toHaveURL('/recuperarclave');
  clave.soltar();
  // Waiting for this request shows that the page has dealt with the late acceptance. Counting
  // sessions straight after `soltar` could pass before the answer had even reached the page.
  await expect.poll(() => simulador.en('segu/cs').peticiones).toHaveLength(1);
  expect(simulador.banco.sesiones.size).toBe(0);
  await expect(page).toHaveURL('/recuperarclave');
});

test('newcomers register with the bank, and in the wallet’s own app with the wallet', async ({
  app,
  page,
  simulador,
}) => {
  const conElBanco = page.getByRole('button', { name: 'Regístrate aquí' });
  const conLaBilletera = page.getByRole('button', { name: 'Crea tu cuenta' });
  simulador.banco.variables['URL_REGISTRO_USUARIO'] = 'https://registro.example';
  await page.goto('/');
  await expect(conElBanco).toBeVisible();
  await expect(conLaBilletera).toHaveCount(0);

  // The login page is loaded anew after the change, so that it starts with the new settings and
  // offers the wallet's button.
  simulador.ajustar({ appSorel: 'Y', esCoreExterno: 'Y' });
  await page.goto('/');
  await conLaBilletera.click();
  await expect(page).toHaveURL('/crear-cuenta?crearCuenta=true');
  await app.ingresar(valentina);
  await expect(page).toHaveURL('/lumira');
});

test('a registration page that can’t be opened is told of', async ({ app, page, simulador }) => {
  // The address differs from the one in the previous test only in its scheme, http in place of
  // https. The press has to end in a message and not in silence.
  simulador.banco.variables['URL_REGISTRO_USUARIO'] = 'http://registro.example';
  await page.goto('/');
  await app.boton('Regístrate aquí').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('No pudimos abrir la página de registro');
});

test('the legal terms come from the bank, and are there without it', async ({
  app,
  page,
  simulador,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Términos Legales' }).click();
  await expect(page.getByText('reglamento de la Sucursal')).toBeVisible();
  await app.atras();
  // The second round starts from a fresh load, so the text it expects can't be what the first
  // round had fetched; it is the wording the app shows when the bank's text fails.
  simulador.en('admtextodet/listarAdmTextoDetPublico-service').fallarSiempre(500);
  await page.goto('/');
  await page.getByRole('button', { name: 'Términos Legales' }).click();
  await expect(page.getByText('aplica los mismos términos legales')).toBeVisible();
});
