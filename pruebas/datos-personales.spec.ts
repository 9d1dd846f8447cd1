/*
 * Browser tests drive a step-by-step personal data form against a simulated bank and check both
 * what the member sees and what is sent or stored. Small helpers find fields, walk the steps, use
 * the list pickers and press the save button. The tests set up the simulator's replies first, then
 * act on the page, and finally read the recorded requests or the bank's record. Outcomes that may
 * come late are polled or awaited by locator.
 */
import type { Locator } from '@playwright/test';
import { billeteras } from '../simulador/datos/billeteras';
import { datosDe } from '../simulador/datos/datos-personales';
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const guardado = 'condaper/adpcore-service';
const textos = 'admtextodet/listarAdmTextoDetPublico-service';

/**
 * The match is exact, so the asterisk and spacing in labels such as 'Email *' count.
 */
const campo = ({ page }: App, name: string): Locator =>
  page.getByRole('textbox', { name, exact: true });
/**
 * Part of a label is enough here, and case is ignored.
 */
const casilla = ({ page }: App, name: string): Locator => page.getByRole('checkbox', { name });

/**
 * Waiting for the first heading matters because irA looks at headings without waiting.
 */
async function abrir(app: App, socio = ana): Promise<void> {
  await app.entrar(socio, { pagina: 'datos-personales' });
  await expect(app.page.getByRole('heading', { name: 'Información básica' })).toBeVisible();
}

/** Goes step by step to the one with this heading. */
async function irA(app: App, titulo: string, flecha = 'Siguiente'): Promise<void> {
  // The step counter tells irA when a click has taken effect. The target must lie in the direction
  // of the button; a walk the wrong way ends in a timeout.
  const paso = app.page.getByText(/^Paso \d/);
  while (!(await app.page.getByRole('heading', { name: titulo }).isVisible())) {
    const antes = await paso.innerText();
    await app.boton(flecha).click();
    // Without this wait the loop could look again before the step changes, and click past the
    // target.
    await expect(paso).not.toHaveText(antes);
  }
}

/** Touches a field, and skips the pause before its picker. */
async function abrirLista(app: App, etiqueta: string): Promise<void> {
  await campo(app, etiqueta).click();
  await expect
    .poll(async () => {
      // Each try moves the page's clock four seconds, so a timer started after one jump is still
      // caught by the next.
      await app.page.clock.fastForward(4000);
      return app.boton('Cancelar').isVisible();
    })
    .toBe(true);
}

async function buscar(app: App, etiqueta: string, opcion: string): Promise<void> {
  await abrirLista(app, etiqueta);
  await app.page.locator('ion-modal').getByText(opcion, { exact: true }).click();
  await app.boton('Aceptar').click();
  await expect(campo(app, etiqueta)).toHaveValue(opcion);
  // The old picker must be gone before the next one opens, or the modal locator could match both.
  await expect(app.page.locator('ion-modal')).toHaveCount(0);
}

/**
 * Returns right after the click, so each test can check its own outcome: success, doubt, refusal
 * or a save still running. It walks forward only.
 */
async function guardar(app: App): Promise<void> {
  await irA(app, 'Negocios internacionales');
  await app.boton('GUARDAR').click();
}

test('a member corrects some data, and the rest goes back as it came', async ({
  app,
  page,
  simulador,
}) => {
  const { banco } = simulador;
  // Taken before the form opens, as the base for the full comparison at the end.
  const antes = datosDe(banco, banco.socio(ana)!);
  const billetera = banco.libro(billeteras).abrir(ana, 'Ana María Ríos Cardona');
  await abrir(app);
  // Other requests may be present, in any order; one for this screen is enough.
  await expect
    .poll(() => simulador.en(textos).peticiones)
    .toContainEqual(
      expect.objectContaining({
        objetoVO: expect.objectContaining({ patalla: '/informacion-general' }),
      }),
    );
  await expect(page.locator('section:visible')).toContainText(/Cédula de ciudadanía.*1990-03-07$/);
  await expect(app.boton('Anterior')).toHaveCount(0);

  await irA(app, 'Información personal');
  await expect(campo(app, 'Ocupación')).toHaveValue('EMPLEADO');
  await buscar(app, 'Profesión', 'DERECHO');
  await app.elegir('Nivel de estudios', 'Posgrado');
  await campo(app, 'Número de hijos*').fill('2');

  await irA(app, 'dirección residencia');
  await expect(campo(app, 'Barrio')).toHaveAttribute('placeholder', 'Laureles');
  await buscar(app, 'País', 'ECUADOR');
  // A new country leaves the city disabled until a department is chosen, so the three must be
  // picked in this order.
  await expect(campo(app, 'Ciudad')).toBeDisabled();
  await buscar(app, 'Departamento', 'PICHINCHA');
  await buscar(app, 'Ciudad', 'QUITO');
  await campo(app, 'Email *').fill('ana@nuevo.example');

  await irA(app, 'dirección laboral');
  await expect(campo(app, 'Ciudad')).toHaveValue('ENVIGADO');
  await casilla(app, 'Para envío de correspondencia').click();

  await irA(app, 'Ingresos');
  await campo(app, 'Salario').fill('1500000,50');
  // Two digits typed and two erased must leave this income as it was. The total is then the new
  // salary plus the untouched income: 1,500,000.50 + 273,000 = 1,773,000.50.
  await campo(app, 'Otros ingresos').pressSequentially('35');
  await campo(app, 'Otros ingresos').press('Backspace');
  await campo(app, 'Otros ingresos').press('Backspace');
  await expect(page.locator('section:visible dd')).toHaveText('$1,773,000.50');

  await guardar(app);
  await expect(app.mensaje('Datos personales')).toContainText('quedaron actualizados');
  await app.aceptar('Datos personales');
  await expect(page).toHaveURL('/home');
  // Comparing the whole record also catches fields the form drops or alters by accident. Only the
  // work address box was clicked, yet the home address must turn to 'N', since one address at a
  // time gets the letters.
  expect(datosDe(banco, banco.socio(ana)!)).toEqual({
    ...antes,
    professionId: 104,
    academiclevel: 205,
    children: 2,
    eMail: 'ana@nuevo.example',
    ibkcuaddressRES: {
      ...antes.ibkcuaddressRES,
      cCountryId: 2,
      cRegionId: 22,
      cCityId: 221,
      defaultCorrespondence: 'N',
    },
    ibkcuaddressEMP: { ...antes.ibkcuaddressEMP, defaultCorrespondence: 'Y' },
    ibkcufinantial: {
      ...antes.ibkcufinantial,
      monthlyIncome: 1_500_000.5,
      totalIncome: 1_773_000.5,
    },
    origen: 'APPM',
    adOrgId: 14,
    canalServicio: 'APPM',
  });
  await expect
    .poll(() => billetera.cliente)
    .toMatchObject({ correoElectronico: 'ana@nuevo.example' });
});

test('a spouse is asked for, and saved, only while the member has one', async ({
  app,
  page,
  simulador,
}) => {
  // The first save gets no clear outcome, but the form stays open with its data, so a second save
  // can follow.
  simulador.en(guardado).perder();
  await abrir(app, carlos);
  await irA(app, 'Información personal');
  await app.elegir('Estado civil', 'Casado(a)');
  await expect(page.getByText('Paso 2 de 10')).toBeVisible();
  await irA(app, 'Información Conyugue');
  await campo(app, 'Primer nombre *').fill('Marta');
  // A number typed and then cleared must be sent as an empty string.
  await campo(app, 'Número de Documento *').fill('7');
  await campo(app, 'Número de Documento *').clear();
  await page.getByLabel('Fecha de nacimiento').fill('1988-03-04');
  await expect(page.getByText('1988-03-04')).toBeVisible();
  await campo(app, 'Ingresos Mensuales').fill('2000000');
  await irA(app, 'dirección laboral');
  await campo(app, 'Dirección laboral*').fill('Calle');
  await campo(app, 'Dirección laboral*').clear();
  await guardar(app);
  await expect(app.mensaje('Datos personales')).toContainText('No sabemos si');
  await app.aceptar('Datos personales');

  await irA(app, 'Información personal', 'Anterior');
  await app.elegir('Estado civil', 'Soltero(a)');
  // The spouse step goes away with the marital status, so ten steps become nine.
  await expect(page.getByText('Paso 2 de 9')).toBeVisible();
  await guardar(app);
  await expect(app.mensaje('Datos personales')).toContainText('quedaron actualizados');
  // Requests are kept in order of arrival: the first was sent as married, the second as single.
  const [casado, soltero] = simulador.en(guardado).peticiones;
  expect(casado).toMatchObject({
    objetoVO: {
      ibkcufamilygroup: {
        identification: '',
        givenname: 'Marta',
        totalIncome: '2.000.000,00',
        totalExpenditures: 0,
      },
    },
  });
  expect(soltero).not.toHaveProperty('objetoVO.ibkcufamilygroup');
  // The work address was touched but left blank, so it is left out altogether.
  expect(soltero).not.toHaveProperty('objetoVO.ibkcuaddressEMP');
  expect(simulador.en('DAXADA').peticiones).toEqual([]);
});

test('nobody can leave while the wallet may still have to hear of the new data', async ({
  app,
  simulador,
}) => {
  const consulta = simulador.en('DAXCCL').retener();
  await abrir(app);
  await guardar(app);
  // Going back is tried only once the held request has arrived, which proves the save is still
  // under way.
  await consulta.llegada;
  await app.atrasEnVano('Datos personales');
  // What is told at the end has the same title.
  await expect(app.mensaje('Datos personales')).toContainText('Estamos guardando tu información.');
});

test('nothing is sent without a main address and one for letters', async ({
  app,
  page,
  simulador,
}) => {
  await abrir(app);
  await irA(app, 'dirección residencia');
  // Both boxes start ticked on the home address, so these clicks clear them and leave no address
  // with either mark.
  await casilla(app, 'Dirección principal').click();
  await casilla(app, 'correspondencia').click();
  await guardar(app);
  for (const texto of ['dirección principal de contacto', 'envío de correspondencia']) {
    await page.locator('app-mensajemodal', { hasText: texto }).getByRole('button').click();
  }
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect([...simulador.en(guardado).peticiones, ...simulador.en('DAXCCL').peticiones]).toEqual([]);

  await irA(app, 'dirección adicional', 'Anterior');
  // The extra address offers no boxes until it has a country.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await buscar(app, 'País', 'ESPAÑA');
  await casilla(app, 'Dirección principal').click();
  await casilla(app, 'correspondencia').click();
  await guardar(app);
  await expect(app.mensaje('Datos personales')).toContainText('quedaron actualizados');
  // The array must match in length too, so the refused attempt added no request.
  expect(simulador.en(guardado).peticiones).toMatchObject([
    {
      objetoVO: {
        ibkcuaddressOTR: { cCountryId: 3, isMainaddress: 'Y', defaultCorrespondence: 'Y' },
      },
    },
  ]);
});

test('a place stays when its list fails or nothing is picked', async ({ app, page, simulador }) => {
  await abrir(app);
  await irA(app, 'dirección residencia');
  simulador.en('cregion/listar-service').fallar(500);
  await campo(app, 'Departamento').click();
  await expect(page.getByRole('alert')).toContainText('No pudimos cargar la lista');
  // The failure covered one request; the second touch loads the list.
  await abrirLista(app, 'Departamento');
  await app.boton('Cancelar').click();
  await expect(campo(app, 'Departamento')).toHaveValue('ANTIOQUIA');
  // Cancelling must not reset the city, as a real change of place would.
  await expect(campo(app, 'Ciudad')).toHaveValue('MEDELLÍN');
});

test('no form opens on a record or a list that could not be read', async ({
  app,
  page,
  simulador,
}) => {
  simulador
    .en('condaper/cdpcore-service')
    .responder({ resultado: 'ERROR', mensajeError: 'Sin ficha.' });
  simulador.en('ccountry/listar-service').fallar(500, 'Sin países.');
  simulador
    .en('ccountry/listar-service')
    .responder({ resultado: 'ERROR', mensajeError: 'En cierre.' });
  // One entry per failure, in this order. The country list must not be requested after the record
  // fails, or its first prepared reply would be used up too early.
  for (const texto of ['Sin ficha.', 'Sin países.', 'En cierre.']) {
    await app.entrar(ana, { pagina: 'datos-personales' });
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await expect(page.locator('app-campo-personal')).toHaveCount(0);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/home');
  }
});
