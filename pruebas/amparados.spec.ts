/*
 * Drives the pages on which a member lists, registers, edits and removes the people an account
 * covers, with a simulator answering the calls. The helpers walk the pages and leave most
 * assertions to the tests. A test tells the simulator to fail, lose or hold an answer before the
 * tap that triggers the call, and afterwards reads the requests that arrived. The order matters,
 * because an instruction given after the tap could come too late.
 */
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const listar = 'ibktrninscuentasAmparadas/listar-service';
const guardar = 'ibktrninscuentasAmparadas/guardar-service';
const actualizar = 'ibktrninscuentasAmparadas/actualizar-service';
const borrar = 'ibktrninscuentasAmparadas/borrar-service';
const numeroProducto = '40100458213';

/**
 * A string name matches any part of the accessible name, so 'Laura' finds a row whose name also
 * carries her amount.
 */
const fila = (app: App, name: string) => app.page.getByRole('button', { name });
/**
 * Matching by name ignores case, so this finds a button labelled "Continuar" as well.
 */
const continuar = (app: App) => app.page.getByRole('button', { name: 'continuar' });

/**
 * Handing the account over as JSON text opens the group directly, without passing through the
 * choice of account.
 */
const abrirGrupo = (app: App) =>
  app.entrar(ana, {
    pagina: 'GrupoAmparadosPage',
    parametros: { objetoCuenta: JSON.stringify({ numeroProducto }) },
  });

/** For a moment the page that is left is still to be seen beside the new one. */
async function esperarPagina(app: App, name: string): Promise<void> {
  // The array of one name demands exactly one such heading, so the check retries for as long as
  // two pages are present.
  await expect(app.page.getByRole('heading', { level: 1 })).toHaveText([name]);
}

/**
 * Expects the page of accounts to be open or about to open. It ends with the tap on the list
 * button, so the caller has to wait for what follows.
 */
async function elegirCuenta(app: App, cuenta = /AGIL/): Promise<void> {
  await esperarPagina(app, 'Elige una Cuenta');
  // The button has to be enabled before the choice; otherwise the test could act before the page
  // is ready for it.
  await expect(app.page.getByRole('button', { name: 'Cuenta Origen' })).toBeEnabled();
  await app.elegir('Cuenta Origen', cuenta);
  await app.boton('Listar Amparados').click();
}

async function llenar(app: App, campos: Record<string, string>): Promise<void> {
  for (const [campo, texto] of Object.entries(campos)) await app.page.getByLabel(campo).fill(texto);
}

/** From the group to the pictures. */
async function inscribir(app: App): Promise<void> {
  // Starts on an open group and returns right after the last tap, without waiting for the
  // pictures. Callers therefore check or tap on that page themselves.
  await app.boton('Agregar amparado').click();
  // Waits until the document types are there, and fixes their number and order.
  await expect(app.page.locator('app-registro-amparados ion-select-option')).toHaveText([
    'Cédula de ciudadanía',
    'NIT',
    'Cédula de extranjería',
  ]);
  await esperarPagina(app, 'Identificación del amparado');
  await app.elegir('Tipo documento', 'Cédula de extranjería');
  // The leading zero is deliberate: '0712345' is typed and the request is expected to carry the
  // number 712345.
  await llenar(app, {
    'Número documento': '0712345',
    'Fecha expedición': '2015-03-09',
    'Número de cuenta': '40100458303',
  });
  await continuar(app).click();
  await esperarPagina(app, 'Nombre del amparado');
  await llenar(app, { 'Primer nombre': 'Laura', 'Primer apellido': 'Ríos', Apodo: 'Lau' });
  await continuar(app).click();
  await esperarPagina(app, 'Contacto y monto');
  await app.elegir('Selecciona tu genero', 'Femenino');
  // The amount is typed with a decimal comma: '1500000,50' goes out as '1500000.50' and is later
  // listed as 1,500,000.50.
  await llenar(app, {
    'Correo Electronico': 'laura@correo.example',
    'Celular:': '3015550188',
    'Moton a asignar': '1500000,50',
  });
  await continuar(app).click();
}

test('a member registers a person once, and finds them in the group with their picture', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'listaCuentas' });
  await elegirCuenta(app);
  await inscribir(app);
  await esperarPagina(app, 'Elige una imagen para tu amparado');
  // Going back one step must not lose what was typed, so the phone number is read again before
  // moving on.
  await app.atras();
  await esperarPagina(app, 'Contacto y monto');
  await expect(page.getByRole('textbox', { name: 'Celular:' })).toHaveValue('3015550188');
  await continuar(app).click();
  // Two taps on the picture must lead to one registration; the list of one request below would not
  // match two.
  await app.tocarDosVeces('Imagen 7');
  await app.aceptar('Guadado con éxito');
  // The second name was never filled in and must go out as null, and the full name must not show a
  // gap for it.
  expect(simulador.en(guardar).peticiones).toMatchObject([
    {
      objetoVO: {
        numCuenta: 40100458303,
        numeroProducto,
        tipoIdentificacionAmparado: 4,
        identificacionAmparado: 712345,
        segundoNombre: null,
        nombreCompleto: 'Laura Ríos',
        nomAmparadoAlias: 'Lau',
        genero: 'F',
        montoAsignado: '1500000.50',
        fechaExpedicion: '2015-03-09',
      },
    },
  ]);

  // The registration ends at the choice of account, so the group is opened anew and its rows show
  // what was stored.
  await elegirCuenta(app);
  await expect(fila(app, 'Laura')).toHaveAccessibleName(/1,500,000\.50/);
  await expect(page.locator('app-avatar img').last()).toHaveAttribute('src', /\/7\.png$/);
});

test('a registration whose answer is lost leads to the group, which knows', async ({
  app,
  simulador,
}) => {
  // The answer is lost but the registration still takes effect, which is why Laura must appear in
  // the group at the end.
  simulador.en(guardar).perder();
  await abrirGrupo(app);
  await inscribir(app);
  await app.boton('Imagen 2').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si tu amparado se guardó');
  await app.aceptar('Lo sentimos');
  await expect(fila(app, 'Laura')).toBeVisible();
});

test('the first step takes only numbers and past days, and leads back to its group', async ({
  app,
  page,
}) => {
  await abrirGrupo(app);
  await app.boton('Agregar amparado').click();
  await expect(page.locator('ion-select-option')).toHaveCount(3);
  await esperarPagina(app, 'Identificación del amparado');
  await app.elegir('Tipo documento', 'NIT');
  // Values near the edge of what is accepted: a very old date and an account number of one digit.
  const validos = {
    'Número documento': '900123',
    'Fecha expedición': '1910-01-01',
    'Número de cuenta': '4',
  };
  // Each entry spoils one field: a hyphen, a day that lies ahead whatever today's date is, and 17
  // digits, which exceed the integers a JavaScript number holds exactly.
  const faltas: Record<string, string>[] = [
    { 'Número documento': '900-123' },
    { 'Fecha expedición': `${new Date().getFullYear() + 2}-01-01` },
    { 'Número de cuenta': '12345678901234567' },
  ];
  for (const falta of faltas) {
    // Restoring all three fields first leaves one fault at a time, and shows that the button
    // recovers from the fault before.
    await llenar(app, validos);
    await expect(continuar(app)).toBeEnabled();
    await llenar(app, falta);
    await expect(continuar(app)).toBeDisabled();
  }
  await app.boton('Volver').click();
  await expect(fila(app, 'Santiago')).toBeVisible();
});

test('an edit keeps the amount unless a new one is typed, and outlasts a failed call', async ({
  app,
  page,
  simulador,
}) => {
  await abrirGrupo(app);
  await fila(app, 'Inés').click();
  await expect(page.locator('app-ficha')).toContainText(/Cédula de ciudadanía.*32\.456\.789/);
  await llenar(app, { 'Nuevo alias': '' });
  await expect(continuar(app)).toBeDisabled();
  await llenar(app, { 'Nuevo alias': 'Madre' });
  // Two taps must send one order: the expected requests at the end hold a single entry for
  // 'Madre'.
  await app.tocarDosVeces('Continuar');
  await app.aceptar('Actualización con éxito');

  await esperarPagina(app, 'Lista Amparados');
  await fila(app, 'Santiago').click();
  await llenar(app, { 'Nuevo Saldo': '420000' });
  // The failure applies to the next call only, so the second tap on the same button succeeds.
  simulador.en(actualizar).fallar(500, 'El sistema central no responde');
  await continuar(app).click();
  await app.aceptar('Lo sentimos');
  // Nothing is typed again here, so the form must have kept its values; both requests are compared
  // with the same object.
  await continuar(app).click();
  await app.aceptar('Actualización con éxito');
  await expect(fila(app, 'Santiago')).toHaveAccessibleName(/420,000\.00/);
  const santi = {
    objetoVO: { nomAmparadoAlias: 'Santi', segundoNombre: 'José', montoAsignado: '420000' },
  };
  // Inés's amount was not touched and goes out as the number 600000, while the amount typed for
  // Santiago goes out as text.
  expect(simulador.en(actualizar).peticiones).toMatchObject([
    { objetoVO: { nomAmparadoAlias: 'Madre', montoAsignado: 600_000 } },
    santi,
    santi,
  ]);
});

test('a group to which the member went back during an order shows how it ended', async ({
  app,
  page,
  simulador,
}) => {
  await abrirGrupo(app);
  await fila(app, 'Inés').click();
  await llenar(app, { 'Nuevo Saldo': '420000' });
  const orden = simulador.en(actualizar).retener();
  await continuar(app).click();
  // Waiting for the order to arrive makes sure that the member leaves while it is under way, not
  // before it was sent.
  await orden.llegada;
  await app.atrasDuranteLaEspera();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await app.atras();
  await expect(fila(app, 'Inés')).toBeVisible();
  // The answer is released only once the group is visible, so the new amount must reach a list
  // that is already on screen.
  orden.soltar();
  await app.aceptar('Actualización con éxito');
  await expect(fila(app, 'Inés')).toHaveAccessibleName(/420,000\.00/);
});

test('a person is removed after a yes, and a removal that failed is told', async ({
  app,
  page,
  simulador,
}) => {
  await abrirGrupo(app);
  await esperarPagina(app, 'Lista Amparados');
  await fila(app, 'Santiago').click();
  await app.boton('Eliminar').click();
  await expect(page.locator('app-pregunta ion-button')).toHaveText(['Aceptar', 'Cancelar']);
  await app.boton('Cancelar').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);

  simulador.en(borrar).fallar(500, 'El sistema central no responde');
  // The first removal fails and the second succeeds; the person's page must stay open in between
  // for the button to be tapped again.
  for (const fin of ['Lo sentimos', 'Eliminación con éxito']) {
    await app.boton('Eliminar').click();
    await app.boton('Aceptar').click();
    await app.aceptar(fin);
  }
  // Inés is awaited first, because a count of zero for Santiago would also hold on a list that has
  // not loaded yet.
  await expect(fila(app, 'Inés')).toBeVisible();
  await expect(fila(app, 'Santiago')).toHaveCount(0);
  // Two requests are the failed one and the successful one, so the cancelled question sent
  // nothing.
  expect(simulador.en(borrar).peticiones).toHaveLength(2);
});

test('only an account that covers nobody invites to add somebody', async ({
  app,
  page,
  simulador,
}) => {
  // A list that could not be fetched must not pass for an empty group: the invitation may appear
  // only after the retry succeeds.
  simulador.en(listar).fallar(500, 'El sistema central no responde');
  await app.entrar(ana, { pagina: 'listaCuentas' });
  await elegirCuenta(app, /MAS/);
  await app.aceptar('Lo sentimos');
  await expect(page.getByText('Agrega a tu grupo de amparados')).toHaveCount(0);
  await app.boton('Reintentar').click();
  await expect(page.getByText('Agrega a tu grupo de amparados')).toBeVisible();
});

for (const pagina of ['GrupoAmparadosPage', 'registro-amparados', 'img-amparado']) {
  test(`${pagina} leads back to the accounts when it was handed nothing`, async ({ app, page }) => {
    await app.entrar(ana, { pagina });
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/listaCuentas');
  });
}
