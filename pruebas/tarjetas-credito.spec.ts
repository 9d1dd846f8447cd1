/*
 * Walks Ana through the credit card pages in a browser and checks what the app shows and what the
 * simulated back end then holds. The helpers open a card from the list, type PINs and fill in the
 * advance form, and leave the submitting to the test. Failures are queued on a service before the
 * press or page opening that calls it, and each is spent on one request. The simulator restarts
 * before every test, so each one prepares the cards and failures it needs.
 */
import { libroCredito } from '../simulador/datos/tarjetas';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const avance = 'tarjetacredito/avanceTarjeta-service';

/**
 * Velora Clásica is the card that the tests reach as tarjetas[0] of libroCredito. A test that
 * needs it in another state changes the book before calling this, since the list is loaded here.
 */
async function abrir(app: App, accion: string): Promise<void> {
  await app.entrar(ana, { pagina: 'listartarjetacredito' });
  await app.page.getByRole('button', { name: 'Velora Clásica' }).click();
  await app.boton(accion).click();
}

async function teclear(app: App, claves: Record<string, string>): Promise<void> {
  // The card's detail may still be on show after the button that leads to the form, so typing
  // waits until it is out of sight.
  await expect(app.page.locator('app-detalle-tarjeta:visible')).toHaveCount(0);
  for (const [campo, clave] of Object.entries(claves)) {
    // Without the exact match "Clave tarjeta*" would also find "Confirmar clave tarjeta*", and
    // fill refuses a locator that matches two fields. Fields that are not named keep what was
    // typed before.
    await app.page.getByLabel(campo, { exact: true }).fill(clave);
  }
}

async function llenarAvance(app: App): Promise<void> {
  await abrir(app, 'Solicitar avance');
  // The destinations arrive from the back end, so the button becoming enabled is the sign that
  // there is something to choose.
  await expect(app.page.getByRole('button', { name: 'Destino de crédito' })).toBeEnabled();
  await app.elegir('Mes', 'Diciembre');
  // Counted from the current year, so that December of the next one lies ahead on whatever day the
  // tests run.
  await app.elegir('Año', String(new Date().getFullYear() + 1));
  await app.elegir('Destino de crédito', 'TIVRA AGIL');
  // The comma is the decimal mark here: the account must later show 250,000.50 more.
  await app.page.getByLabel('Monto Solicitado').fill('250000,50');
  await app.page.getByLabel('Número de cuotas').fill('6');
  await app.page.getByLabel('Código de seguridad').fill('4321');
  await app.page.getByLabel('Observaciones').fill('Matrícula');
}

const esperarDetalle = (app: App, tarjeta: string) =>
  expect(app.page.locator('app-detalle-tarjeta:visible')).toContainText(tarjeta);

test('a member activates a new card and gives it its first PIN', async ({
  app,
  page,
  simulador,
}) => {
  simulador.ajustar({ menuGeneral: { tarjCredito: true } });
  await app.entrar(ana, { pagina: 'gestionartarjeta' });
  await app.boton('Tarjetas crédito').click();
  await app.boton('Listar tarjetas').click();
  await page.getByRole('button', { name: /Velora Oro.*Pendiente/ }).click();
  await app.boton('Activar tarjeta').click();
  await app.boton('Aceptar').click();
  await expect(app.mensaje('¡Activación Exitosa!')).toContainText(
    /Transacción:\s*840001.*Aprobación:\s*A1/,
  );
  await app.aceptar('¡Activación Exitosa!');

  await page.getByRole('button', { name: /Velora Oro.*Activa$/ }).click();
  await app.boton('Asignar clave').click();
  // Three digits against four keep the button disabled. With 9052 the length is right and the
  // button works, but the app answers with "Verificar clave". Only the third try, 9051 in both
  // fields, reaches "Asignar clave".
  await teclear(app, { 'Clave tarjeta*': '9051', 'Confirmar clave tarjeta*': '905' });
  await expect(app.boton('ACEPTAR')).toBeDisabled();
  await teclear(app, { 'Confirmar clave tarjeta*': '9052' });
  await app.boton('ACEPTAR').click();
  await app.aceptar('Verificar clave');
  await teclear(app, { 'Confirmar clave tarjeta*': '9051' });
  await app.boton('ACEPTAR').click();
  await app.aceptar('Asignar clave');

  await expect(app.boton('Cambiar clave')).toBeVisible();
  await esperarDetalle(app, 'Velora Oro');
  expect(simulador.banco.libro(libroCredito).tarjetas[1]).toMatchObject({
    estado: 'A',
    clave: '9051',
  });
});

test('a PIN is changed only with the present one, unless it was forgotten', async ({
  app,
  simulador,
}) => {
  // This is the card object itself and not a copy made here, so the check at the end sees the new
  // PIN only while the simulator changes the card in place.
  const tarjeta = simulador.banco.libro(libroCredito).tarjetas[0]!;
  const nueva = { 'Nueva clave tarjeta*': '7788', 'Confirmar nueva clave tarjeta*': '7788' };
  await abrir(app, 'Cambiar clave');
  await teclear(app, { 'Clave tarjeta*': '0000', ...nueva });
  await app.boton('ACEPTAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('La clave actual no es correcta.');
  await app.aceptar('Lo sentimos');

  await app.boton('Olvidé mi clave').click();
  // No present PIN is asked for on this way. The next change gives 1122 as the present one, which
  // proves that it was stored.
  await teclear(app, { 'Clave tarjeta*': '1122', 'Confirmar clave tarjeta*': '1122' });
  await app.boton('ACEPTAR').click();
  await app.aceptar('Cambiar clave');

  await app.boton('Cambiar clave').click();
  await teclear(app, { 'Clave tarjeta*': '1122', ...nueva });
  await app.boton('ACEPTAR').click();
  await app.aceptar('Cambiar clave');
  expect(tarjeta.clave).toBe('7788');
});

test('a first PIN whose answer is lost leads to the list, which knows whether the card has it', async ({
  app,
  page,
  simulador,
}) => {
  // A card without a PIN offers "Asignar clave"; one that has it offers "Cambiar clave" instead.
  delete simulador.banco.libro(libroCredito).tarjetas[0]!.clave;
  simulador.en('tarjetacredito/asignarClave-service').perder();
  await abrir(app, 'Asignar clave');
  await teclear(app, { 'Clave tarjeta*': '9051', 'Confirmar clave tarjeta*': '9051' });
  await app.boton('ACEPTAR').click();
  await app.aceptar('Lo sentimos');
  await page.getByRole('button', { name: 'Velora Clásica' }).click();
  // This button belongs to a card with a PIN, so the back end did store 9051 although the app
  // never got the answer.
  await expect(app.boton('Olvidé mi clave')).toBeVisible();
});

test('a card is blocked after a yes, and not after a no', async ({ app, page, simulador }) => {
  await abrir(app, 'Bloquear tarjeta');
  await app.boton('Cancelar').click();
  // The window must be gone before the next press, or it could still cover the button.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await app.boton('Bloquear tarjeta').click();
  await app.boton('Aceptar').click();
  await app.aceptar('¡Bloqueo Exitoso!');
  await expect(page.getByRole('button', { name: /Velora Clásica.*Bloqueada/ })).toBeVisible();
  // One request in all shows that "Cancelar" sent nothing.
  expect(simulador.en('tarjetacredito/bloquear-service').peticiones).toHaveLength(1);
});

test('a card is blocked while its advance hangs', async ({ app, simulador }) => {
  await llenarAvance(app);
  // The answer is held back, so the advance stays undecided while the member goes back to the
  // card. Another advance must then be barred, but blocking must not be.
  simulador.en(avance).retener();
  await app.boton('ACEPTAR').click();
  await app.atrasDuranteLaEspera();
  await app.boton('CANCELAR').click();
  await expect(app.boton('Solicitar avance')).toBeDisabled();
  await expect(app.boton('Bloquear tarjeta')).toBeEnabled();
  await app.boton('Bloquear tarjeta').click();
  await app.boton('Aceptar').click();
  await expect(app.mensaje('¡Bloqueo Exitoso!')).toBeVisible();
});

test('the list takes an answer without cards for none, and an ended session to the sign-in', async ({
  app,
  page,
  simulador,
}) => {
  const lista = simulador.en('tarjetacredito/listar-service');
  // Both answers are set before the page is opened, because opening it is what asks for the list.
  lista.responder({ resultado: 'ERROR', mensajeError: 'Sin tarjetas' });
  await app.entrar(ana, { pagina: 'listartarjetacredito' });
  await expect(page.getByText('Al momento no tienes tarjetas por listar')).toBeVisible();

  lista.fallar(401, 'Tu sesión ha expirado.');
  await app.entrar(ana, { pagina: 'listartarjetacredito' });
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
});

test('an advance brings the typed amount into the account once, also after a failed try', async ({
  app,
  page,
  simulador,
}) => {
  // Taken before the advance, so that calling it later gives the change in Ana's account since
  // this point.
  const recibido = app.diferencia(ana);
  await llenarAvance(app);
  simulador.en(avance).fallar(409, 'La tarjeta no admite avances.');
  await app.boton('ACEPTAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('La tarjeta no admite avances.');
  await app.aceptar('Lo sentimos');
  await expect(app.boton('ACEPTAR')).toBeEnabled();
  // The refused try must add nothing and the double tap must count once: a second advance would
  // make the difference 500,001 instead of 250,000.50.
  await app.tocarDosVeces('ACEPTAR');
  await app.aceptar('¡Avance Exitoso!');
  await expect(page).toHaveURL('/listartarjetacredito');
  expect(recibido()).toBe(250_000.5);
});

test('an advance whose answer is lost is told as unknown, and its form is gone', async ({
  app,
  page,
  simulador,
}) => {
  await llenarAvance(app);
  simulador.en(avance).perder();
  await app.boton('ACEPTAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('no sabemos si el avance se realizó');
  await app.aceptar('Lo sentimos');
  await esperarDetalle(app, 'Velora Clásica');
  // The form must have left the document and not just be hidden, or the member could return to it
  // and send an advance that may already have been made.
  await expect(page.locator('app-avance-tarjeta-credito')).toHaveCount(0);
});

test('a month’s movements outlast a failed search under their month’s name; a refusal leads back to the card', async ({
  app,
  page,
  simulador,
}) => {
  const consulta = simulador.en('tarjetacredito/consultaMovimientoTarjeta-service');
  const anio = new Date().getFullYear() - 1;
  // The two dates stand on either side of a month's end, 31 January and 1 February (months count
  // from 0), so a search that is off by a day would show the wrong entry. Last year is used so
  // that both are past.
  simulador.banco.libro(libroCredito).tarjetas[0]!.movimientos = [
    {
      numero: 1,
      fecha: new Date(anio, 0, 31),
      descripcion: 'Floristería',
      valor: 80_000,
      plazo: 1,
    },
    { numero: 2, fecha: new Date(anio, 1, 1), descripcion: 'Ferretería', valor: 45_000, plazo: 1 },
  ];
  await abrir(app, 'Movimientos');
  const fichas = page.locator('app-movimientos-tarjeta-credito app-ficha');
  await expect(page.locator('app-detalle-tarjeta')).toBeHidden();
  await app.elegir('Año', String(anio));
  await expect(app.boton('BUSCAR')).toBeDisabled();
  await app.elegir('Mes', 'Enero');
  await app.boton('BUSCAR').click();
  await expect(fichas).toHaveText([/31\/01.*Floristería.*\$80,000\.00/]);

  consulta.fallar(500, 'El sistema central no responde');
  await app.elegir('Mes', 'Febrero');
  await app.boton('BUSCAR').click();
  await app.aceptar('Lo sentimos');
  // February was chosen but its search failed, so January's entry stays, and the heading must
  // still say January and not the month now in the selector.
  await expect(fichas).toHaveCount(1);
  await expect(page.getByRole('heading', { name: `Enero de ${anio}` })).toBeVisible();

  // Unlike the 500 above, this is an answer that carries a refusal, and after it the app leaves
  // the movements for the card.
  consulta.responder({ resultado: 'ERROR', mensajeError: 'Tarjeta sin extractos.' });
  await app.boton('BUSCAR').click();
  await expect(app.mensaje('Lo sentimos')).toContainText('Tarjeta sin extractos.');
  await app.aceptar('Lo sentimos');
  await esperarDetalle(app, 'Velora Clásica');
});

// The parameter is JSON cut off in the middle, so no card can be read from it.
test('a page that was handed no card leads back to the list', async ({ app, page }) => {
  await app.entrar(ana, {
    pagina: 'AvanceTarjetaCredito',
    parametros: { dataTrjCredito: '{"tarj' },
  });
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/listartarjetacredito');
});
