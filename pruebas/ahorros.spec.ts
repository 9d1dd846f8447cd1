/*
 * Drives the forms that ask for a savings account, contributions, contractual savings or a term
 * deposit, in a browser against the simulated bank. The helpers sign a member in and fill a form;
 * the tests then compare what the page tells with what the bank has filed or been asked. Answers
 * that a test wants changed, held back or lost are arranged on `simulador` before the tap that
 * requests them. Where an answer is held, the test waits for its request to arrive, acts in
 * between, and then lets it go.
 */
import { libroSolicitudes } from '../simulador/areas/solicitudes';
import type { Simulador } from '../simulador/simulador';
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * Parts of the back end's addresses, by which `simulador.en` picks the calls: the one that files a
 * request, the check of the member, and the amount of a savings account.
 */
const guardar = 'wflproceso/guardar-service';
const validar = 'ibktrnsolicitudcredito/validaciones-sol-credito';
const montos = 'csol-core/conppaho-service';
const exitosa = '¡Solicitud Exitosa!';

/**
 * Reads the bank's own book, so a test learns what was really filed even when the page was told
 * nothing.
 */
const radicadas = ({ banco }: Simulador) => banco.libro(libroSolicitudes).radicadas;
const casilla = ({ page }: App, name: RegExp) => page.getByRole('checkbox', { name });
/**
 * The dot matches "leído" as well as "leido", since the pages spell it both ways. It is a click,
 * not a setting: a second call takes the tick away again.
 */
const aceptarTerminos = (app: App) => casilla(app, /He le.do y acepto/i).click();

/** Opens a form and waits until it can be used. */
async function abrir(app: App, pagina: string, socio = ana): Promise<void> {
  await app.entrar(socio, { pagina });
  // The page stands before its data do. Filling it in earlier would race with the lists and the
  // applicant's details that are still on their way.
  await expect(app.page.locator('.texto')).not.toBeEmpty();
  // A loading window waits for one of these two.
  await expect(
    app.page.locator('app-elegir-opcion').first().locator('ion-select-option'),
  ).toHaveCount(2);
  // Passes at once on a page without the applicant's details; elsewhere it waits until none of
  // them is blank.
  await expect(app.page.locator('app-solicitante dd:empty')).toHaveCount(0);
}

/** What a list field offers. */
async function opciones(app: App, campo: string, esperadas: string[]): Promise<void> {
  // The forced click below skips Playwright's own wait for an uncovered field, so any window must
  // be gone first.
  await expect(app.page.locator('ion-modal, ion-alert')).toHaveCount(0);
  await app.page.getByRole('button', { name: campo }).click({ force: true });
  // With a list, `toHaveText` demands the same number of entries in the same order: one option too
  // many fails as well.
  await expect(app.page.getByRole('radio')).toHaveText(esperadas);
  // Leaves by cancelling, so that looking at the list does not change the field.
  await app.page.locator('ion-alert').getByRole('button', { name: 'Cancelar' }).click();
  await expect(app.page.locator('ion-alert')).toHaveCount(0);
}

test('the hub offers what the build has switched on', async ({ app, page, simulador }) => {
  // Set before signing in, so that the menu is built from it. A fourth tile for credit would break
  // the exact list below.
  simulador.ajustar({ menuGeneral: { credito: false } });
  await app.entrar(ana);
  await app.boton('Solicitudes').click();
  await expect(page.locator('app-solicitudes app-mosaico')).toHaveText([
    'Ahorro Programado',
    'Ahorro a la Vista',
    'Ahorro CDAT',
  ]);
  await app.boton('Ahorro CDAT').click();
  await expect(page.getByRole('heading', { name: /APERTURA DE AHORRO CDAT/ })).toBeVisible();
});

for (const pagina of [
  'ahorrovista',
  'apertura-aportes',
  'soliahorrocontraactual',
  'solicitudCDAT',
]) {
  test(`who opens ${pagina} where no product is offered is told`, async ({ app, simulador }) => {
    // An "OK" that brings no list at all, which the page has to treat like an empty one.
    simulador.en('prdproducto/listar-service').responder({ resultado: 'OK' });
    await app.entrar(ana, { pagina });
    await expect(app.mensaje('Lo sentimos')).toContainText('No se listan productos.');
  });
}

test.describe('a savings account', () => {
  const confirmar = 'CONFIRMAR APERTURA DEL PRODUCTO';

  // Goes as far as the tap that has the member checked. What follows it, the confirmation or a
  // refusal, is left to the test.
  async function llenar(app: App, socio = ana): Promise<void> {
    await abrir(app, 'ahorrovista', socio);
    await app.elegir('Producto en Línea', 'Tivra Ágil');
    await app.elegir('solicitar tarjeta', 'Sí');
    await aceptarTerminos(app);
    await app.boton('ABRIR PRODUCTO').click();
  }

  test('is filed with its card, its amount and the code', async ({ app, page, simulador }) => {
    await llenar(app);
    // The last of the four is the amount that the bank sets for this product; the form never asks
    // for it.
    await expect(page.getByRole('definition')).toHaveText([
      'Cédula de ciudadanía',
      '52112233',
      'Ana María Ríos Cardona',
      '$ 50.000',
    ]);
    await expect(app.boton(confirmar)).toBeEnabled();
    await app.boton('Términos y Condiciones').click();
    await expect(page.locator('app-texto-html')).toContainText(
      'Condiciones de la cuenta de ahorros',
    );
    await app.boton('OK').click();

    // The record says that the terms are accepted.
    await aceptarTerminos(app);
    // The tap above was the second one and cleared the box, which must block the confirmation; the
    // next tap ticks it again.
    await expect(app.boton(confirmar)).toBeDisabled();
    await aceptarTerminos(app);
    await app.boton(confirmar).click();
    await app.confirmarConCodigo();
    await expect(app.mensaje(exitosa)).toContainText('en estudio. Nº Solicitud:20481.');
    // The code issued last is the one just typed. It has to reach both the record and the content
    // filed with it.
    const otp = simulador.banco.codigos.at(-1)!.codigo;
    // `toMatchObject` ignores fields not named here, but the list's length must fit: exactly one
    // request was filed.
    expect(radicadas(simulador)).toMatchObject([
      {
        registro: {
          otp,
          formaPago: 'CAJA',
          snSolicitartarjeta: true,
          prdProductoId: 9101,
          socioNegocio: '01',
          puntoVenta: '14',
        },
        contenido: { ahoAlaVistaData: { otp, monto: 50_000, snSolicitarTarjetaSi: 'Y' } },
      },
    ]);
    await app.aceptar(exitosa);
    await expect(page).toHaveURL(/solicitudes$/);
  });

  // Tivra Ágil is chosen, then Ahorro Semilla, whose amount is held back, then Tivra Ágil again.
  // The late amount arrives last and must not replace that of the product on the screen.
  test('is the product chosen last, whatever answers last', async ({ app, page, simulador }) => {
    simulador.ajustar({ metodoValClave: 'clave' });
    await llenar(app);
    await expect(app.boton(confirmar)).toBeEnabled();
    const tardia = simulador.en(montos).retener();
    await app.elegir('Producto en Línea', 'Ahorro Semilla');
    // Without this wait the next choice could be made before the request had left, and there would
    // be no late answer to test.
    await tardia.llegada;
    await expect(app.boton(confirmar)).toBeDisabled();
    await app.elegir('Producto en Línea', 'Tivra Ágil');
    await expect(app.boton(confirmar)).toBeEnabled();
    // Starts listening before the answer is let go; afterwards it could already have gone by.
    const respuesta = page.waitForResponse(/conppaho/);
    tardia.soltar();
    // Waits for the whole body, so that the page has received the late answer before the test
    // confirms.
    await (await respuesta).finished();
    await app.boton(confirmar).click();
    await app.confirmarConClave();
    await expect(app.mensaje(exitosa)).toBeVisible();
    // Ahorro Semilla would show here as product 111.
    expect(radicadas(simulador)[0]!.registro).toMatchObject({
      codigoProducto: '101',
      prdProductoId: 9101,
    });
  });

  test('asks for no card once the product has none, and needs its amount', async ({
    app,
    simulador,
  }) => {
    await llenar(app);
    await expect(app.boton(confirmar)).toBeEnabled();
    // An "OK" with an empty list of amounts. It serves one request: choosing the same product
    // again below gets the bank's usual answer.
    simulador.en(montos).responder({ resultado: 'OK', resultadosList: { resultado: [] } });
    await app.elegir('Producto en Línea', 'Ahorro Semilla');
    await expect(app.mensaje('Lo sentimos')).toContainText('No existe monto.');
    await app.aceptar('Lo sentimos');
    await expect(app.boton(confirmar)).toBeDisabled();

    await app.elegir('Producto en Línea', 'Ahorro Semilla');
    await app.boton(confirmar).click();
    await app.confirmarConCodigo();
    await expect(app.mensaje(exitosa)).toBeVisible();
    const [radicada] = radicadas(simulador);
    // `llenar` answered "Sí" to the card for the first product. That answer must not travel along
    // with a product that has no card.
    expect(radicada!.registro).toMatchObject({ codigoProducto: '111', snSolicitartarjeta: false });
    expect(radicada!.contenido).not.toHaveProperty('ahoAlaVistaData.snSolicitarTarjetaSi');
  });

  test('is not for a member whom the back end turns down', async ({ app, simulador }) => {
    // The bank's own check turns this member down, and its reason is shown as it came.
    await llenar(app, carlos);
    await expect(app.mensaje('Lo sentimos')).toContainText('debes actualizar tus datos');
    await app.aceptar('Lo sentimos');
    // An answer with neither a result nor a reason must count as a refusal too, told in the page's
    // own words.
    simulador.en(validar).responder({});
    await app.boton('ABRIR PRODUCTO').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('No es posible realizar la solicitud');
    // The ways to pay are asked for after the check, so no request for them shows that the form
    // stopped there.
    expect(simulador.en('congen/consultarFormaPago-service').peticiones).toEqual([]);
  });

  test('is not refused by a code beside the "OK" of the check', async ({ app, simulador }) => {
    // A code of "0" stands beside a good result here. Taking any code at all for an error would
    // turn the member away.
    const objetoVO = { resultadoValidacion: true };
    simulador.en(validar).responder({ resultado: 'OK', codigoError: '0', objetoVO });
    await llenar(app);
    await expect(app.boton(confirmar)).toBeEnabled();
  });

  test('can’t be left before its number has been told', async ({ app, simulador }) => {
    await llenar(app);
    // The request number comes with this answer, so leaving meanwhile would hide from the member
    // that something was filed.
    const retenida = simulador.en(guardar).retener();
    await app.boton(confirmar).click();
    await app.confirmarConCodigo();
    await retenida.llegada;
    await app.atrasEnVano('Un momento por favor');
    retenida.soltar();
    await expect(app.mensaje(exitosa)).toContainText('20481');
  });

  test('can be confirmed again after a refusal, but not after a lost answer', async ({
    app,
    page,
    simulador,
  }) => {
    simulador.ajustar({ metodoValClave: 'clave' });
    await llenar(app);
    // The two answers are used up in turn. The first request is refused and files nothing; the
    // second is filed, but its answer never reaches the page.
    simulador.en(guardar).responder({ resultado: 'ERROR' });
    simulador.en(guardar).perder();
    for (const texto of ['No es posible realizar', 'no sabemos si tu solicitud quedó radicada']) {
      await expect(app.boton(confirmar)).toBeEnabled();
      // Two quick taps must open one confirmation, not two.
      await app.tocarDosVeces(confirmar);
      await app.confirmarConClave();
      await expect(app.mensaje('Lo sentimos')).toContainText(texto);
      await app.aceptar('Lo sentimos');
    }
    // After a lost answer the form is closed, because another try could file the same request
    // twice. The one entry in the book is from the second request.
    await expect(page).toHaveURL(/solicitudes$/);
    expect(radicadas(simulador)).toHaveLength(1);
  });
});

test.describe('contributions', () => {
  async function llenar(app: App): Promise<void> {
    await abrir(app, 'apertura-aportes');
    await app.elegir('Producto/Linea', 'Aportes Sociales');
    await app.elegir('Periodicidad', 'Mensual');
    await aceptarTerminos(app);
  }

  // Answers the question that comes before filing, and waits until it has closed so that the next
  // call does not meet the old one.
  async function confirmar(app: App, respuesta = 'Aceptar'): Promise<void> {
    await app.boton('Confirmar Apertura').click();
    const pregunta = app.page.locator('app-pregunta');
    await expect(pregunta.getByRole('heading')).toHaveText('Confirmar Apertura');
    await pregunta.getByRole('button', { name: respuesta }).click();
    await expect(pregunta).toHaveCount(0);
  }

  test('are filed with the amounts on the screen and the account to debit', async ({
    app,
    page,
    simulador,
  }) => {
    await llenar(app);
    // Unlike `toHaveText`, `toContainText` with a list lets other entries stand between or around
    // these, as long as the order holds.
    await expect(page.getByRole('definition')).toContainText(['$120,000.00', '$60,000.00']);
    await casilla(app, /Débito Automático/).click();
    // Automatic debit needs an account to take the money from, so ticking it blocks the form until
    // one is chosen.
    await expect(app.boton('Abrir Producto')).toBeDisabled();
    await opciones(app, 'Cuentas internas', ['40200007719']);
    await app.elegir('Cuentas internas', '40200007719');
    await app.boton('Abrir Producto').click();
    // Once the form is submitted its fields are locked, so what is confirmed is what was entered.
    await expect(casilla(app, /Débito Automático/)).toBeDisabled();

    // Cancelling the question must file nothing and leave the form ready to be confirmed. The
    // single record below proves both.
    await confirmar(app, 'Cancelar');
    await confirmar(app);
    await expect(app.mensaje(exitosa)).toContainText('Nº Solicitud:20481.');
    expect(radicadas(simulador)).toMatchObject([
      {
        registro: { monto: 120_000, cuotaAhorro: 60_000, cuentaDebitoAutomatico: true },
        contenido: { cuentaDebitoAutomatico: '40200007719', productoDebitoAutomatico: '102' },
      },
    ]);
  });

  test('are not filed without the screen check, and cancelling empties the form', async ({
    app,
    page,
    simulador,
  }) => {
    await llenar(app);
    await app.boton('Abrir Producto').click();
    // This call comes between the question and the filing. Its refusal must stop the request,
    // hence no call to `guardar` at the end.
    simulador.en('admpantalla/listar-service').responder({ resultado: 'ERROR' });
    await confirmar(app);
    await app.aceptar('Lo sentimos');
    await app.boton('Cancelar').click();
    await expect(app.boton('Abrir Producto')).toBeDisabled();
    // Cancelling clears more than the fields: the amounts that came with the product go back to
    // zero and the terms must be accepted anew.
    await expect(page.getByRole('definition')).toContainText(['$0.00', '$0.00']);
    await expect(casilla(app, /He leido/)).not.toBeChecked();
    expect(simulador.en(guardar).peticiones).toEqual([]);
  });
});

test.describe('contractual savings', () => {
  async function llenar(app: App, socio = ana): Promise<void> {
    await abrir(app, 'soliahorrocontraactual', socio);
    await app.elegir('Producto / Línea', 'Ahorro Navidad');
    // The comma is the decimal mark: this is filed as 1500000.5 and shown in the field as
    // 1.500.000,50.
    await app.page.getByLabel('Valor ahorro programado').fill('1500000,50');
    await app.elegir('Perioricidad cuota', 'Quincenal');
    await app.page.getByLabel('Plazo *').fill('12');
    await casilla(app, /renovación/).click();
    await aceptarTerminos(app);
  }

  test('are confirmed, shown once more and filed once', async ({ app, page, simulador }) => {
    await llenar(app);
    await opciones(app, 'Perioricidad cuota', ['Quincenal', 'Mensual']);
    await casilla(app, /débito automático/).click();
    await expect(app.boton('ABRIR PRODUCTO')).toBeDisabled();
    await opciones(app, 'Cuentas internas', ['TIVRA AGIL - 40100458213', 'TIVRA MAS - 4010077440']);
    await app.elegir('Cuentas internas', /TIVRA AGIL/);
    await app.boton('ABRIR PRODUCTO').click();
    await app.confirmarConCodigo();

    // Neither the code nor the session stands in the address.
    await expect(page).toHaveURL(/confiraperahorrocontraactual$/);
    await expect(page.getByRole('definition')).toHaveText([
      'Ahorro Navidad',
      '1500000.5',
      'Quincenal',
      '12',
      '40100458213',
    ]);
    // The button files without another question, so two quick taps are the likeliest way to file
    // twice; the book must hold one record.
    await app.tocarDosVeces('CONFIRMAR');
    await expect(app.mensaje(exitosa)).toContainText('en estudio. N° Solicitud: 20481.');
    // These values are expected twice, in the record and in its content. The product's identifier
    // is a text here, while the savings account files a number.
    const radicado = {
      monto: 1_500_000.5,
      prdProductoId: '103',
      renovacionAuto: 'Y',
      cuentaDebitoAutomatico: '40100458213',
      formaPago: 'CAJA',
      otp: simulador.banco.codigos.at(-1)!.codigo,
    };
    expect(radicadas(simulador)).toMatchObject([{ registro: radicado, contenido: radicado }]);
    await app.aceptar(exitosa);
    await expect(page).toHaveURL(/solicitudes$/);
  });

  test('cannot be filed by typing the address of the last page', async ({ app, page }) => {
    // The page takes its request from the form before it. Opened directly it has none, and must
    // say so instead of filing a blank one.
    await app.entrar(ana, { pagina: 'confiraperahorrocontraactual' });
    await expect(app.mensaje('Lo sentimos')).toContainText('No hay una solicitud por confirmar.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/solicitudes$/);
  });

  test('keep their form for who cancels, and renew only what can be renewed', async ({
    app,
    page,
    simulador,
  }) => {
    await llenar(app);
    await app.boton('ABRIR PRODUCTO').click();
    await app.confirmarConCodigo();
    await expect(app.boton('CONFIRMAR')).toBeVisible();
    // The form waits hidden beneath the confirmation, which is how its entries survive a
    // cancellation. The confirmation itself is removed.
    await expect(page.locator('app-soliahorrocontraactual')).toBeHidden();
    await app.boton('CANCELAR').click();
    await expect(page.locator('app-confiraperahorrocontraactual')).toHaveCount(0);
    await expect(page.getByLabel('Valor ahorro programado')).toHaveValue('1.500.000,50');

    // Whether a product can be renewed is known only from this answer. Until it comes the form
    // stays blocked, or the previous product's tick could be sent.
    const configuracion = simulador.en('producto/consultarConfiguracion-service').retener();
    await app.elegir('Producto / Línea', 'Ahorro Educativo');
    await configuracion.llegada;
    await expect(app.boton('ABRIR PRODUCTO')).toBeDisabled();
    configuracion.soltar();
    await expect(casilla(app, /renovación/)).toHaveCount(0);
    await app.boton('ABRIR PRODUCTO').click();
    await app.confirmarConCodigo();
    await app.boton('CONFIRMAR').click();
    await expect(app.mensaje(exitosa)).toBeVisible();
    // Renewal was ticked for Ahorro Navidad. The new product does not offer it, so the old tick
    // must end up as "N".
    expect(radicadas(simulador)).toMatchObject([
      { registro: { codigoProducto: '113', renovacionAuto: 'N', debitoAuto: 'N' } },
    ]);
  });

  test('go no further for a member who is turned down', async ({ app, page }) => {
    // For this product the refusal comes after the code, unlike the savings account, where the
    // check runs before the confirmation appears.
    await llenar(app, carlos);
    await app.boton('ABRIR PRODUCTO').click();
    await app.confirmarConCodigo();
    await expect(app.mensaje('Lo sentimos')).toContainText('validar los datos de usuario.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/solicitudes$/);
  });
});

test.describe('a term deposit', () => {
  const solicitar = 'SOLICITAR APERTURA PRODUCTO';

  async function simular(app: App, monto = '1000000,12'): Promise<void> {
    await app.elegir('Producto/Línea', 'CDAT Inversión');
    await app.page.getByLabel('Monto *').fill(monto);
    await app.page.getByLabel('Plazo *').fill('12');
    await app.elegir('Periodicidad pago', 'Trimestral');
    await app.boton('SIMULAR').click();
  }

  test('is filed as it was simulated', async ({ app, page, simulador }) => {
    await abrir(app, 'solicitudCDAT');
    await opciones(app, 'Periodicidad pago', ['Mensual', 'Trimestral', 'Al vencimiento']);
    // The back end's help speaks of another organisation's products.
    await app.boton('Ayuda sobre el producto').click();
    await expect(page.locator('app-texto-html')).toContainText('no se encuentra información');
    await app.boton('OK').click();
    await simular(app);
    // The figures hang together: 9 % of 1,000,000.12 is 90,000.01 once rounded, and a quarter of
    // it, for "Trimestral", is 22,500.00.
    await expect(page.getByRole('definition')).toContainText([
      'Cédula de ciudadanía',
      'CDAT Inversión',
      '$1,000,000.12',
      'Trimestral',
      '9 %',
      '360',
      '$22,500.00',
      '$3,600.00',
      '$90,000.01',
    ]);
    await app.boton(solicitar).click();
    await app.elegir('Destino de los intereses', '40100458213 -TIVRA AGIL-');
    await app.boton('Ayuda sobre la renovación').click();
    await expect(page.locator('app-texto-html')).toContainText('se renueva por el mismo plazo');
    await app.boton('OK').click();
    await casilla(app, /renovación/).click();
    await expect(app.boton('ABRIR PRODUCTO')).toBeDisabled();
    await aceptarTerminos(app);
    await app.boton('ABRIR PRODUCTO').click();
    // Submitting locks the fields, so the confirmation that follows cannot differ from what was
    // accepted.
    await expect(casilla(app, /renovación/)).toBeDisabled();
    await app.boton('CONFIRMAR APERTURA').click();
    await app.confirmarConCodigo();

    await expect(app.mensaje(exitosa)).toContainText('Nº Solicitud:20481.');
    // Expected in the record and in its content alike. The interest is the total that the
    // simulation showed, and "T" is the chosen "Trimestral".
    const simulado = {
      monto: 1_000_000.12,
      plazo: 12,
      periodoCapitalizacion: 'T',
      montoTotalPagarIntereses: 90_000.01,
      formaPago: 'CAJA',
      otp: simulador.banco.codigos.at(-1)!.codigo,
    };
    expect(radicadas(simulador)).toMatchObject([
      {
        registro: { ...simulado, renovacionAutomatica: true, cuentaDestinoInteres: '40100458213' },
        contenido: simulado,
      },
    ]);
  });

  test('that is refused stays in the form; a new one starts from nothing', async ({
    app,
    page,
    simulador,
  }) => {
    await abrir(app, 'solicitudCDAT');
    // Below the bank's minimum. The amount can then be corrected in place, without filling in the
    // other fields again.
    await simular(app, '20000');
    await expect(app.mensaje('Lo sentimos')).toContainText('El monto mínimo de un CDAT');
    await app.aceptar('Lo sentimos');
    await page.getByLabel('Monto *').fill('600000');
    await app.boton('SIMULAR').click();

    // The check of the first simulation is held while a second one is made. Its late verdict must
    // not carry the new simulation on to the request.
    const veredicto = simulador.en(validar).retener();
    await app.boton(solicitar).click();
    await veredicto.llegada;
    await app.boton('NUEVA SIMULACIÓN').click();
    await expect(page.getByLabel('Monto *')).toHaveValue('');
    await simular(app);
    await expect(app.boton(solicitar)).toBeVisible();
    const respuesta = page.waitForResponse(/validaciones/);
    veredicto.soltar();
    await (await respuesta).finished();
    // The member's document number appears once the check has passed. Its absence shows that the
    // old verdict was dropped.
    await expect(page.getByText('52112233')).toHaveCount(0);
    await app.boton(solicitar).click();
    await expect(page.getByText('52112233')).toBeVisible();
  });

  test('is given up after the fifth wrong password', async ({ app, page, simulador }) => {
    simulador.ajustar({ metodoValClave: 'clave' });
    await abrir(app, 'solicitudCDAT');
    await simular(app);
    await app.boton(solicitar).click();
    await app.elegir('Destino de los intereses', /TIVRA MAS/);
    await aceptarTerminos(app);
    await app.boton('ABRIR PRODUCTO').click();
    await app.boton('CONFIRMAR APERTURA').click();
    // The digits below are typed on the keyboard, and would go nowhere if the pad did not hold the
    // focus.
    await expect(page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
    for (let intento = 1; intento <= 5; intento++) {
      // The pad empties itself after a wrong password. Typing before that would mix the new digits
      // with the old ones.
      await expect(page.getByRole('img', { name: '0 dígitos' })).toBeAttached();
      await page.keyboard.type('9999');
      await page.keyboard.press('Enter');
      // Counts the attempts that reached the bank: exactly one more each round, five in the end.
      await expect.poll(() => simulador.en('6003').peticiones).toHaveLength(intento);
    }
    await expect(app.mensaje('Lo sentimos')).toContainText('Excedió el número de intentos.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/solicitudes$/);
    expect(radicadas(simulador)).toEqual([]);
  });

  test('is not for a member who is turned down', async ({ app, page }) => {
    await abrir(app, 'solicitudCDAT', carlos);
    // Simulating is open to this member as well; the check runs when the product is asked for.
    await simular(app);
    await app.boton(solicitar).click();
    await expect(app.mensaje('Advertencia!')).toContainText('debes actualizar tus datos');
    await app.aceptar('Advertencia!');
    await expect(page).toHaveURL(/solicitudes$/);
  });

  test('can be simulated by a member who has no account for the interest', async ({
    app,
    page,
    simulador,
  }) => {
    // An "OK" without accounts. The simulation must still work, and the notice appears at the next
    // step, where an account for the interest is needed.
    simulador.en('producto/listar-productos-service').responder({ resultado: 'OK' });
    await abrir(app, 'solicitudCDAT');
    await simular(app);
    await app.boton(solicitar).click();
    await expect(page.getByText('No encontramos una cuenta tuya')).toBeVisible();
  });

  test('is given up when its products are refused', async ({ app, page, simulador }) => {
    simulador
      .en('prdproducto/listar-service')
      .responder({ resultado: 'ERROR', mensajeError: 'Estamos en mantenimiento.' });
    await app.entrar(ana, { pagina: 'solicitudCDAT' });
    await expect(app.mensaje('Lo sentimos')).toContainText('Estamos en mantenimiento.');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/solicitudes$/);
  });

  test('tells of a list that failed, whichever answers after it', async ({
    app,
    page,
    simulador,
  }) => {
    // Two lists load side by side. One fails while the other is held, so the good answer comes
    // after the message and must not wipe it away.
    const productos = simulador.en('prdproducto/listar-service').retener();
    simulador.en('admperiodicidad/listar-service').fallar(503);
    await app.entrar(ana, { pagina: 'solicitudCDAT' });
    await expect(app.mensaje('Lo sentimos')).toContainText('No fue posible listar los periodos.');
    const respuesta = page.waitForResponse(/prdproducto/);
    productos.soltar();
    await (await respuesta).finished();
    // Finds the message still open after the late answer, and accepting it must still lead out of
    // the form.
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/solicitudes$/);
  });
});
