/*
 * Drives the opening of a wallet in the browser, from the phone number and its code through
 * personal data or photographs to the new balance. A fixture hands tests an Apertura, whose
 * methods walk the pages in the order an applicant meets them. Tests prepare answers, holds or
 * losses in the simulator before the step that sends the request, then check both what the page
 * says and which requests the simulator recorded. The simulator's bank also supplies the codes
 * that the pages ask for, so a code has to be requested before it can be typed.
 */
import { autorizador } from '../simulador/afuera/autorizador';
import { mateo } from '../simulador/datos/billeteras';
import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { expect, test as base, type EnLaBilletera } from './soporte/billetera';
import { irA } from './soporte/direccion';

/**
 * Differs from Ana's number, so a recorded request shows which of the two the app sent.
 */
const otroCelular = '3209998877';

/** The pages of a wallet's opening, as an applicant goes through them. */
class Apertura {
  constructor(
    private readonly app: App,
    private readonly billetera: EnLaBilletera,
    private readonly simulador: Simulador,
  ) {}

  /**
   * Called without a number, it expects the message to name Ana's. A test in which Ana is not
   * signed in therefore has to pass one.
   */
  async pedirCodigo(celular = ''): Promise<void> {
    await this.app.page.getByLabel('Número celular').fill(celular);
    await this.app.boton('CONTINUAR').click();
    await this.billetera.responder(`Se ha enviado un mensaje al número ${celular || ana}.`);
  }

  /**
   * The default is worked out at call time and takes the newest code the bank has issued, so
   * pedirCodigo must come first. With no code issued, reading it throws. Tests of a wrong code
   * pass their own.
   */
  async darCodigo(codigo = this.simulador.banco.codigos.at(-1)!.codigo): Promise<void> {
    await this.app.page.getByLabel('Digita tu código').fill(codigo);
    await this.app.boton('CONTINUAR').click();
  }

  /** Brings Ana, who has no wallet, to the form of her personal data. */
  async comoSocia(celular?: string): Promise<void> {
    // The check of the address at the end makes callers wait for the form, so they can read or
    // fill its fields straight away.
    await this.app.entrar(ana, { pagina: 'lumira' });
    await this.pedirCodigo(celular);
    await this.darCodigo();
    await expect(this.app.page).toHaveURL('/informacion-personal?crearCuenta=false');
  }

  /**
   * Looks inside the personal data page because the steps for the number and the code have a
   * CONTINUAR of their own, and a locator that matches two buttons makes a click fail.
   */
  get continuar() {
    return this.app.page
      .locator('app-informacion-personal')
      .getByRole('button', { name: 'CONTINUAR' });
  }

  /** Gives what no member's record has. */
  async completar(): Promise<void> {
    const { page } = this.app;
    await page.getByLabel('Fecha expedición').fill('2008-03-14');
    await this.app.elegir('Selecciona tu género', 'Femenino');
    // The button is checked before each box is ticked, which proves that no box may be left out:
    // with three boxes it must be disabled at none, one and two ticked. The list is taken at once,
    // without waiting for boxes, so it relies on the fields filled above to show that the form is
    // there.
    for (const casilla of await page.getByRole('checkbox').all()) {
      await expect(this.continuar).toBeDisabled();
      await casilla.click();
    }
    // The click waits until the button is enabled, so it also proves that the last box was enough.
    await this.continuar.click();
  }

  /** Confirms the form, and leaves the check of the session without an answer. */
  async confirmarSinRespuesta(): Promise<void> {
    // The hold has to be in place before CONFIRMAR is pressed, or the check could be answered
    // first. Waiting for its arrival at the end means that the caller moves the clock with the
    // request surely pending.
    const comprobacion = this.simulador.en('aduser/consultar-service').retener();
    await this.completar();
    await this.app.boton('CONFIRMAR').click();
    await comprobacion.llegada;
  }
}

/**
 * Builds a new Apertura for each test that asks for it, around that test's own app, wallet and
 * simulator, so nothing carries over between tests.
 */
const test = base.extend<{ apertura: Apertura }>({
  apertura: ({ app, billetera, simulador }, use) => use(new Apertura(app, billetera, simulador)),
});

test('a member opens a wallet with her own number, and can use it at once', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  await apertura.comoSocia();
  await expect(page.getByLabel('Número documento')).toHaveValue('52112233');
  await expect(page.getByLabel('Número documento')).not.toBeEditable();
  // A count of zero would also hold on a page that has not loaded. The document number checked
  // above proves that the form is there and simply asks a member for no password.
  await expect(page.getByLabel('Contraseña')).toHaveCount(0);
  await apertura.completar();
  await expect(page.locator('app-modal-registro')).toContainText(
    /Hola Ana María.*52112233.*2008-03-14/,
  );
  // Two taps must create one deposit. The list of requests compared below has a single element,
  // and toMatchObject demands arrays of equal length, so a second creation would fail the test.
  await app.tocarDosVeces('CONFIRMAR');
  await billetera.responder('Ya eres parte del equipo ZUNA');
  await expect(billetera.saldo).toHaveText('$0.00');

  // Shows how the form's values travel: 2008-03-14 becomes 14-03-2008, Femenino becomes F, and the
  // number gains the prefix (+57).
  expect(simulador.en('DAXCDE').peticiones).toMatchObject([
    {
      identificador: simulador.banco.socio(ana)!.usuario.cBpartnerIdentification,
      celular: `(+57)${ana}`,
      fechaExpedicion: '14-03-2008',
      sexo: 'F',
    },
  ]);
  expect([...simulador.banco.libro(autorizador).registradas]).toEqual([ana]);
  // Ana kept her own number, so there is nothing to update in her record. The next test covers the
  // opposite case.
  expect(simulador.en('aduser/actualizar-service').peticiones).toEqual([]);
});

test('another number becomes the member’s own, and nobody can leave before it is', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  await apertura.comoSocia(otroCelular);
  // All three requests are held before the form is sent, and stand in the order in which the app
  // is expected to make them: the check of the session, the creation, the change of number. Each
  // is paired with the text shown while it is pending.
  const pasos = [
    ['Estamos realizando el registro', simulador.en('aduser/consultar-service').retener()],
    ['Estamos realizando el registro', simulador.en('DAXCDE').retener()],
    ['Estamos validando información', simulador.en('aduser/actualizar-service').retener()],
  ] as const;
  await apertura.completar();
  await app.boton('CONFIRMAR').click();
  for (const [espera, paso] of pasos) {
    await paso.llegada;
    await expect(billetera.ventana(espera)).toBeVisible();
    // Going back must not close the waiting window. Running the clock for a second fires the
    // timers due in that time, so a window that was closing would be gone by the second look.
    await app.atras();
    await page.clock.runFor(1000);
    await expect(billetera.ventana(espera)).toBeVisible();
    paso.soltar();
  }
  await billetera.responder('Ya eres parte del equipo ZUNA');
  await expect(billetera.saldo).toHaveText('$0.00');
  expect(simulador.en('DAXCSA').peticiones).toMatchObject([
    { numeroCelular: `(+57)${otroCelular}` },
  ]);
  const { socioNegocio, puntoVenta } = simulador.banco.socio(ana)!.usuario;
  // Polled because nothing on the page tells when this request has been sent. The number goes here
  // without the prefix that DAXCSA gets.
  await expect
    .poll(() => simulador.en('DAXAMT').peticiones)
    .toMatchObject([{ persona: { celular: otroCelular }, usuario: { socioNegocio, puntoVenta } }]);
  expect(simulador.en('aduser/actualizar-service').peticiones).toMatchObject([
    { objetoVO: { mobile: otroCelular } },
  ]);
});

test('nothing is opened in a session that has ended, and the form outlasts a doubt about it', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  await apertura.comoSocia();
  await apertura.confirmarSinRespuesta();
  // Moves the page's clock 20 seconds on, without really waiting, so that the app gives up on the
  // check still held.
  await page.clock.fastForward(20_000);
  await billetera.responder('No pudimos comprobar tu sesión');

  // Opening another session for Ana in the bank ends the one the page holds, so the next check
  // gets a definite no instead of silence.
  simulador.banco.abrirSesion(simulador.banco.socio(ana)!);
  // Nothing is filled in again: the click works only if the form kept its values and ticked boxes
  // after the first failure.
  await apertura.continuar.click();
  await app.boton('CONFIRMAR').click();
  await billetera.responder('Tu sesión ha finalizado');
  await expect(page).toHaveURL('/login');
  // Covers both tries, the one in doubt and the one refused: neither got as far as creating a
  // deposit.
  expect(simulador.en('DAXCDE').peticiones).toEqual([]);
});

test('whoever was signed out while the session was checked hears no more of it', async ({
  app,
  apertura,
  page,
}) => {
  await apertura.comoSocia();
  await apertura.confirmarSinRespuesta();
  // Five minutes and two seconds without activity are enough for the app to sign Ana out while the
  // check is still pending.
  await page.clock.fastForward('05:02');
  await expect(page).toHaveURL('/login');
  // Gives a late message about the abandoned check time to appear. If one did, it would stand in
  // the way of signing in again.
  await page.clock.runFor(1000);
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
});

test('a wallet whose number was not stored is told of, and not taken for a failure later', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  // Starts from signing in, so the same walk can be made twice, before and after the wallet
  // exists.
  const abrir = async () => {
    await apertura.comoSocia(otroCelular);
    await apertura.completar();
    await app.boton('CONFIRMAR').click();
  };
  // Refuses the change of number, which comes after the creation. The applicant must hear of both:
  // first that the number was not stored, then that the wallet is open.
  simulador.en('aduser/actualizar-service').responder({ resultado: 'ERROR' });
  await abrir();
  await billetera.responder(new RegExp(`${otroCelular}.*601 555 0100`));
  await billetera.responder('Ya eres parte del equipo ZUNA');
  await expect(billetera.saldo).toHaveText('$0.00');

  // The deposit exists by now, so the second walk must end with that news and lead home.
  await abrir();
  await billetera.responder(/Ya existe un depósito.*601 555 0100/);
  await expect(page).toHaveURL('/home');
});

test('a customer without a deposit is led to open one, also without a number on file', async ({
  app,
  page,
  simulador,
}) => {
  // Changes the member's record before signing in, so that the app loads it without a number.
  Object.assign(simulador.banco.socio(ana)!.usuario, { mobile: null });
  await app.entrar(ana);
  // Three shapes of data under a successful code, none of which holds a deposit; the last has a
  // client and nothing else. Each must lead to the opening, and CANCELAR returns to where the next
  // round can begin.
  for (const data of ['', '[]', '{"cliente":{"id":"9"}}']) {
    simulador.en('DAXCCL').responder({ codigoRespuesta: 'DAXCCL_200', data });
    await app.boton('ZUNA').click();
    await expect(page).toHaveURL('/crear-cuenta');
    await app.boton('CANCELAR').click();
  }
  // Without a number the identifier is the bare prefix, not the prefix followed by the word null.
  expect(simulador.en('DAXCCL').peticiones[0]).toMatchObject({ identificador: '(+57)' });
});

test('a newcomer gets a wallet and a user, and signs in with it', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  simulador.ajustar({ appSorel: 'Y', esCoreExterno: 'Y' });
  await page.goto('/');
  await app.boton('Crea tu cuenta').click();
  await expect(app.boton('CONTINUAR')).toBeDisabled();
  // Nobody is signed in here, so the number has to be given: the message must name it and not
  // Ana's.
  await apertura.pedirCodigo(otroCelular);
  await apertura.darCodigo();
  await page.getByLabel('Número documento').fill('1020304050');
  await page.getByLabel('Fecha Nacimiento').fill('1990-01-31');
  await page.getByLabel('Correo Electrónico').fill('nueva@correo.com');
  await page.getByLabel('Contraseña(mínimo 6)').fill('246810');
  // Differs from the password in its last digit, so the form must stop before the confirmation.
  // Correcting this one field is then enough to go on.
  await page.getByLabel('Confirmar contraseña').fill('246811');
  await apertura.completar();
  await billetera.responder('Contraseñas no coinciden');
  await page.getByLabel('Confirmar contraseña').fill('246810');
  await apertura.continuar.click();
  // Waiting starts before the click, since a request sent earlier would be missed. Requests
  // without a body give null, which the double negation turns into false.
  const creacion = page.waitForRequest((peticion) => !!peticion.postData()?.includes('DAXCDE'));
  await app.boton('CONFIRMAR').click();
  expect((await creacion).postDataJSON()).not.toHaveProperty('usuario');
  await billetera.responder('Ya eres parte del equipo ZUNA');
  await expect(page).toHaveURL('/login');
  // The birth date is turned round like the date of issue: 1990-01-31 travels as 31-01-1990.
  expect(simulador.en('DAXCDE').peticiones).toMatchObject([{ fechaNacimiento: '31-01-1990' }]);
  expect(simulador.en('RBIL').peticiones).toEqual([]);

  // Signing in with the number and password typed above proves that a user was created along with
  // the wallet.
  await app.enviarIngreso(otroCelular, '246810');
  await expect(billetera.saldo).toHaveText('$0.00');
});

test('a wrong code keeps its step, and a partner out of reach leads home', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'crear-cuenta' });
  await apertura.pedirCodigo();
  await apertura.darCodigo('abcdef');
  await billetera.responder('El código no es válido.');
  await expect(page.getByLabel('Digita tu código')).toHaveValue('abcdef');
  // Cut off only now, because the first code had to be sent and refused while the partner could
  // still be reached.
  await page.route(simulador.ajustes.UrlSorel, (peticion) => peticion.abort());
  await app.boton('Solicita nuevo código').click();
  await billetera.responder('Los servicios de ZUNA no estan disponibles, intente más tarde');
  await expect(page).toHaveURL('/home');
});

test('after a lost answer the second try finds the deposit, and creates no other', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  simulador.en('DAXCDE').perder();
  // The partner does not list the deposit yet.
  const sinBilletera = { codigoRespuesta: 'DAXCCL_404' };
  // Both rounds take the same steps. The first ends in doubt because the answer to the creation is
  // lost; the second must end well although the partner still lists no deposit.
  for (const fin of ['No pudimos confirmar si tu depósito se creó', 'Ya eres parte del equipo']) {
    simulador.en('DAXCCL').responder(sinBilletera);
    await apertura.comoSocia();
    await apertura.completar();
    await app.boton('CONFIRMAR').click();
    await billetera.responder(fin);
  }
  await expect(page).toHaveURL('/lumira');
  expect(simulador.en('RBIL').peticiones).toEqual([]);
});

test('a refusal of the authorizer is told, and the wallet that was opened is found all the same', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  // The refusal comes after the deposit has been created, so the message is about the authorizer
  // alone and Mi Entidad must still show a balance.
  simulador.en('RBIL').responder({ codigo: '500', mensaje: 'Medio de pago inválido' });
  await apertura.comoSocia();
  await apertura.completar();
  await app.boton('CONFIRMAR').click();
  await billetera.responder('Medio de pago inválido');
  await expect(page).toHaveURL('/recargas');
  await app.boton('Mi Entidad').click();
  await expect(billetera.saldo).toHaveText('$0.00');
});

test('the personal data are not asked of somebody whose number is not proved', async ({
  app,
  billetera,
  page,
}) => {
  // Goes straight to the form, skipping the number and its code, so the page has to turn Ana away.
  await app.entrar(ana, { pagina: 'informacion-personal' });
  await billetera.responder('Faltan datos para abrir tu cuenta');
  await expect(page).toHaveURL('/home');
});

test('photographs that match open the deposit', async ({
  app,
  apertura,
  billetera,
  page,
  simulador,
}) => {
  // Needed although the photographs have their own address: the code given on the way proves the
  // number, without which the personal data page sends people home.
  await apertura.comoSocia();
  const datos = {
    tipoDocumento: 'C',
    numeroDocumento: '52112233',
    fechaExpedicion: '2008-03-14T00:00:00',
    genero: 'F',
    email: 'ana@correo.com',
    check1: true,
    check2: true,
    check3: true,
  };
  // The data travel as JSON in the address, and are encoded so that quotes and braces survive
  // there.
  await irA(page, `/validacion-identidad?datos=${encodeURIComponent(JSON.stringify(datos))}`);
  const pagina = page.locator('app-validacion-identidad');
  const fotografiar = async (paso: string) => {
    // Waiting for the file chooser starts before the click that opens it. The preview carries the
    // name of the step as its alternative text, which shows that the picture was taken in.
    const selector = page.waitForEvent('filechooser');
    await app.boton(`Tomar ${paso}`).click();
    await (await selector).setFiles('src/assets/img/avatar/1.png');
    await expect(pagina.getByAltText(paso)).toBeVisible();
  };

  await fotografiar('Foto frontal de documento');
  await pagina.getByRole('button', { name: 'CONTINUAR' }).click();
  await billetera.responder('Las fotos no coinciden. Vuelve a intentar');
  // A failed comparison also discards the picture, so the front of the document has to be
  // photographed again before the personal one is added.
  await expect(pagina.getByAltText('Foto frontal de documento')).toHaveCount(0);
  expect(simulador.en('DAXCDE').peticiones).toEqual([]);

  await fotografiar('Foto frontal de documento');
  await pagina.getByText('Foto Personal').click();
  await fotografiar('Foto Personal');
  await pagina.getByRole('button', { name: 'CONTINUAR' }).click();
  await expect(billetera.ventana('Ya eres parte del equipo LUMIRA')).toBeVisible();
  expect(billetera.de(ana).cliente.nombre).toBe('Ana María Ríos Cardona');
});

test.describe('on another phone', () => {
  test('the holder registers it with a code, and gets to the balance', async ({
    app,
    billetera,
    simulador,
  }) => {
    await billetera.abrir(mateo);
    await app.boton('SI').click();
    await billetera.darCodigo();
    await billetera.responder('Tu nuevo dispositivo quedó registrado.');
    await expect(billetera.saldo).toHaveText('$63,600.00');
    const { ahorroId } = billetera.de(mateo).ahorro;
    expect(simulador.en('DAXRHU').peticiones).toMatchObject([{ ahorroId }]);
  });

  test('a wrong code registers nothing', async ({ app, billetera, page, simulador }) => {
    // Makes the device on record differ from the one the test runs on, which is what brings up the
    // question answered with SI.
    billetera.de().huella = 'otro-equipo';
    await billetera.abrir();
    await app.boton('SI').click();
    await billetera.darCodigo('abcdef');
    await billetera.responder('El código no es válido.');
    await expect(page).toHaveURL('/home');
    expect(billetera.de().huella).toBe('otro-equipo');
    // A request was made, since toHaveProperty does not accept undefined, but it named no deposit.
    // The accepted code above sends ahorroId.
    expect(simulador.en('DAXRHU').peticiones[0]).not.toHaveProperty('ahorroId');
  });
});
