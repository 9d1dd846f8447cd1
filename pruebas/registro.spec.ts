/*
 * Walks a newcomer's registration through the browser: phone number and code, identity, mail,
 * consent and password, with a simulator as the back end. Each helper does one step and leaves the
 * page ready for the next, so they have to be called in page order. Most later tests start with
 * identificarse, which skips the code step by putting the number in the address; the bank
 * therefore still holds that number as unverified. The tests steer the simulator by preparing,
 * holding or dropping answers per service, and check both the screen and the bank's records.
 */
import { rosa } from '../simulador/datos/personas';
import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const celular = '3157778899';
const listas = 'cs-core/op-admcoddesc-service';

async function pedirCodigo(app: App, numero = celular): Promise<void> {
  await app.page.getByLabel('Ingresa tu número de celular').fill(numero);
  await app.boton('Solicita tu código').click();
}

async function darCodigo(app: App, codigo: string): Promise<void> {
  await app.page.getByLabel('Ingresa código de verificación').fill(codigo);
  await app.boton('VERIFICA TU CÓDIGO').click();
}

/**
 * Polls because the tap returns before the bank has issued the code; reading codigos[0] at once
 * could find nothing. The length of exactly 1 also requires that no code was issued earlier in the
 * same test.
 */
async function probarCelular(app: App, { banco }: Simulador): Promise<void> {
  await pedirCodigo(app);
  await expect.poll(() => banco.codigos).toHaveLength(1);
  await darCodigo(app, banco.codigos[0]!.codigo);
}

/**
 * Waits for the type field, which stays disabled until the document types have come from the back
 * end. It returns right after the tap without expecting an outcome, so callers can use it for
 * refusals as well.
 */
async function presentar(app: App, documento: string, expedicion: string): Promise<void> {
  await expect(app.page.getByRole('button', { name: 'Tipo documento' })).toBeEnabled();
  await app.elegir('Tipo documento', 'Cédula de ciudadanía');
  await app.page.getByLabel('Número documento').fill(documento);
  await app.page.getByLabel('Fecha expedición').fill(expedicion);
  await app.boton('Continuar').click();
}

/**
 * Waiting for the summary heading makes sure that a following tap on Confirma or Editar meets the
 * summary and not the form. A refused address would fail here.
 */
async function darCorreo(app: App, correo: string): Promise<void> {
  await app.page.getByLabel('Correo electrónico').fill(correo);
  await app.boton('Continuar').click();
  await expect(app.page.getByRole('heading', { name: 'Confírmalos' })).toBeVisible();
}

/** From the identity page to the consent page. */
async function identificarse(app: App): Promise<void> {
  await app.page.goto(`/registrodatoscliente?celular=${celular}`);
  await presentar(app, rosa.documento, rosa.expedicion);
  await darCorreo(app, 'rosa@correo.example');
  await app.boton('Confirma').click();
}

async function consentir(app: App): Promise<void> {
  await app.page.getByRole('checkbox', { name: 'acepto' }).click();
  await app.boton('Confirma').click();
}

/**
 * No key is pressed to send: the pad moves on by itself after the fourth digit, so a string of
 * eight digits fills both the password and its confirmation.
 */
async function teclear(app: App, clave: string): Promise<void> {
  for (const digito of clave) await app.boton(digito).click();
}

test('a newcomer becomes a client, and signs in with the number and the password', async ({
  app,
  page,
  simulador,
}) => {
  await page.goto('/');
  await app.boton('Regístrate en la app').click();
  await probarCelular(app, simulador);
  await presentar(app, rosa.documento, rosa.expedicion);
  await expect(page.getByRole('definition')).toHaveText([
    'ROSA',
    'ELENA',
    'DÍAZ',
    'MORA',
    'Femenino',
  ]);
  // This address is replaced by way of Editar. The second one ends in a blank, which must be gone
  // in the bank's record checked below.
  await darCorreo(app, 'otra@correo.example');
  await app.boton('Editar').click();
  await darCorreo(app, 'rosa@correo.example ');
  await app.boton('Confirma').click();
  await consentir(app);

  // Two entries of four digits: 2468 as the password, then 2469 as its confirmation, which differs
  // in the last digit.
  await teclear(app, '24682469');
  await expect(app.mensaje('Lo sentimos')).toContainText('no coincide');
  await app.aceptar('Lo sentimos');
  // After the mismatch the pad starts over with the first entry, so four digits must lead to the
  // confirmation heading again.
  await teclear(app, '2468');
  await expect(page.getByRole('heading', { name: 'Confirma tu contraseña' })).toBeVisible();
  await teclear(app, '2468');
  await app.aceptar('¡Bienvenido!');
  expect(simulador.banco.socio(celular)?.usuario).toMatchObject({
    nombre: 'ROSA ELENA DÍAZ MORA',
    email: 'rosa@correo.example',
  });

  await app.enviarIngreso(celular, '2468');
  await expect(page).toHaveURL(/home/);
});

test('a number that is a member’s gets no code', async ({ app, page, simulador }) => {
  await page.goto('/registrootp');
  await pedirCodigo(app, ana);
  await expect(app.mensaje('Lo sentimos')).toContainText(`${ana} ya se encuentra registrado`);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/login/);
  // The member's number has to be refused before a code is issued, not after.
  expect(simulador.banco.codigos).toEqual([]);
});

test('only an answer that accepts the code leads on, and a new code can be asked for', async ({
  app,
  page,
  simulador,
}) => {
  // Asking for a code and checking it go to this same service, so a prepared answer is taken by
  // whichever of the two requests comes next.
  const codigos = simulador.en('cli-sedpe/op-sedpe-pservice');
  await page.goto('/registrootp');
  codigos.responder({ mensajeError: 'No pudimos enviar el mensaje.' });
  await pedirCodigo(app);
  await app.aceptar('Lo sentimos');
  await darCodigo(app, '123456');
  await expect(app.mensaje('Lo sentimos')).toContainText('El código no es válido.');
  await app.aceptar('Lo sentimos');

  await app.boton('SOLICITA NUEVO CÓDIGO').click();
  await expect.poll(() => simulador.banco.codigos).toHaveLength(1);
  // The code typed next is the right one, yet an empty answer does not accept it, and the newcomer
  // must end at the sign-in.
  codigos.responder(null);
  await darCodigo(app, simulador.banco.codigos[0]!.codigo);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/login/);
});

test('a member’s document and one that nobody has stay on the first step', async ({
  app,
  page,
  simulador,
}) => {
  await page.goto(`/registrodatoscliente?celular=${celular}`);
  await presentar(app, simulador.banco.socio(ana)!.usuario.identificacion, '2001-01-01');
  await expect(app.mensaje('Lo sentimos')).toContainText('ya se encuentra registrado');
  await app.aceptar('Lo sentimos');
  // This refusal leaves a form that cannot be sent again as it stands; the one below keeps the
  // number that was typed.
  await expect(app.boton('Continuar')).toBeDisabled();

  await presentar(app, rosa.documento, '2001-01-01');
  await expect(app.mensaje('Lo sentimos')).toContainText('nuestra línea 601 555 0100');
  await app.aceptar('Lo sentimos');
  await expect(page.getByLabel('Número documento')).toHaveValue(rosa.documento);
});

test('a lookup that fails does not say that the person does not exist', async ({
  app,
  page,
  simulador,
}) => {
  const busqueda = simulador.en('auttercero/buscar-tipoDocumentoFecha');
  // The four failures are taken one per tap, in the order of the texts below. The 503 has no body
  // and gets the app's own wording, and only the last, though also a 500, says that the person
  // does not exist. The tap at the end of the fourth round makes a fifth request, which the
  // simulator answers normally.
  busqueda.fallar(500, 'Registro no disponible');
  busqueda.fallar(503);
  busqueda.responder({ mensajeError: 'En mantenimiento' });
  busqueda.fallar(500, 'No existen datos para listar');
  await page.goto(`/registrodatoscliente?celular=${celular}`);
  await presentar(app, rosa.documento, rosa.expedicion);
  for (const texto of [
    'Registro no disponible',
    'no tenemos servicio',
    'En mantenimiento',
    'consultado no existe',
  ]) {
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await app.boton('Continuar').click();
  }
  await expect(page.getByRole('heading', { name: 'Veríficalos' })).toBeVisible();
});

test('document types that were refused can be asked for again', async ({
  app,
  page,
  simulador,
}) => {
  // Only the first request is refused, so Reintentar gets the real list.
  simulador
    .en('publico/lti-service')
    .responder({ resultado: 'ERROR', mensaje: 'En mantenimiento' });
  await page.goto(`/registrodatoscliente?celular=${celular}`);
  await expect(app.mensaje('Lo sentimos')).toContainText('En mantenimiento');
  await app.aceptar('Lo sentimos');
  await app.boton('Reintentar').click();
  await expect(page.getByRole('button', { name: 'Tipo documento' })).toBeEnabled();
  await expect(app.boton('Reintentar')).toHaveCount(0);
});

test('every term must be marked, and stays so for who comes back', async ({
  app,
  page,
  simulador,
}) => {
  // One term says SI and the other NO, and still Confirma stays disabled until both are marked.
  simulador.en(listas).responderSiempre({
    resultadosList: { resultado: [{ obligatorio: 'SI' }, { obligatorio: 'NO' }] },
  });
  await identificarse(app);
  const terminos = page.getByRole('checkbox', { name: 'acepto' });
  await terminos.first().click();
  await expect(app.boton('Confirma')).toBeDisabled();
  await terminos.last().click();
  await app.boton('Confirma').click();
  await expect(page.getByRole('heading', { name: 'Ingresa tu contraseña' })).toBeVisible();
  await app.atras();
  await expect(terminos.last()).toBeChecked();
  await expect(app.boton('Confirma')).toBeEnabled();
});

test('without terms the newcomer is not left on a page that leads nowhere', async ({
  app,
  page,
  simulador,
}) => {
  simulador.en(listas).responderSiempre({ resultado: 'OK' });
  await identificarse(app);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/login/);
});

test('the registration is sent once, and a lost answer is told as an unknown result', async ({
  app,
  page,
  simulador,
}) => {
  await identificarse(app);
  await consentir(app);
  const retenida = simulador.en('4011').retener();
  await expect(page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
  // The first eight digits complete the password and its confirmation and send the registration.
  // The four left over must not start another one, as the count of requests at the end proves.
  await page.keyboard.type('246824682468');
  await retenida.llegada;
  await app.atrasDuranteLaEspera();
  // Back has taken the loading window away, but the pad underneath must stay locked while the
  // answer is still open.
  await expect(app.boton('Borrar')).toBeDisabled();
  retenida.perder();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si tu registro se completó');
  expect(simulador.en('4011').peticiones).toHaveLength(1);
});

test('a newcomer who has signed in meanwhile is told the end, and stays signed in', async ({
  app,
  page,
  simulador,
}) => {
  // Signing in through the form bypasses the anuncios: false that entrar passes, so the bank's
  // variable is set instead.
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  await identificarse(app);
  await consentir(app);
  const retenida = simulador.en('4011').retener();
  await expect(page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
  await page.keyboard.type('24682468');
  await retenida.llegada;
  // The window takes the focus as it comes and as it goes, and the typing with it.
  const espera = app.mensaje('Danos un momento por favor');
  await expect(espera).toBeVisible();
  await irA(page, '/login');
  await expect(espera).toHaveCount(0);
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
  // The answer arrives when another member is already signed in. It is a refusal, as the code step
  // was skipped, and it must be told without ending her session: Productos still opens.
  retenida.soltar();
  await expect(app.mensaje('Lo sentimos')).toContainText('El celular no está verificado.');
  await app.aceptar('Lo sentimos');
  await app.boton('Productos').click();
  await expect(page).toHaveURL('/producto');
});

test('nobody else can finish a registration that was given up', async ({ app, page }) => {
  await identificarse(app);
  await expect(page.getByRole('checkbox', { name: 'acepto' })).toBeVisible();
  // Moving on without a reload keeps the app's memory alive. A reload would empty it, and the
  // refusal at the end would prove nothing about giving up with Volver.
  await irA(page, `/registrodatoscliente?celular=${celular}`);
  await app.boton('Volver').click();
  await expect(app.boton('Ingresar')).toBeVisible();
  await expect(page.locator('app-registrodatoscliente')).toHaveCount(0);

  await irA(page, '/tratamientodatos');
  await expect(app.mensaje('Lo sentimos')).toContainText('inícialo de nuevo');
});

// The identity page counts as out of turn here because its address lacks the celular parameter.
for (const pagina of ['registrodatoscliente', 'tratamientodatos', 'ingresoclave']) {
  test(`${pagina} opened out of turn leads to the sign-in`, async ({ app, page }) => {
    await page.goto(`/${pagina}`);
    await expect(app.mensaje('Lo sentimos')).toContainText('inícialo de nuevo');
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL(/login/);
  });
}
