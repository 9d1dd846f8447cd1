import type { Banco } from '../simulador/banco';
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';
import { ana, carlos, tienda, type App } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const equipoNuevo = 'Hemos detectado un nuevo dispositivo';
const buenas = ['canela', 'inés'];
const corresponsal = 140001;

const telefonos = (banco: Banco) => banco.socio(carlos)!.telefonos;
const verificar = ({ page }: App) => page.getByRole('button', { name: 'VERIFICAR' });

/** Ways in which a window goes without its button. */
const descartes = {
  'the back button': (app: App) => app.atras(),
  'a tap beside it': async ({ page }: App) => {
    // It takes the focus once it has come up; until then a tap misses it.
    await expect(page.locator('ion-modal:focus-within')).toBeVisible();
    await page.mouse.click(5, 300);
  },
};

async function abrirPreguntas(app: App): Promise<void> {
  await app.ingresar(carlos);
  await pasarALasPreguntas(app);
}

async function pasarALasPreguntas(app: App): Promise<void> {
  await app.aceptar(equipoNuevo);
  await expect(verificar(app)).toBeVisible();
  await app.page.clock.fastForward(2000);
  await expect(app.page.locator('ion-modal')).toHaveCount(0);
}

async function responder(app: App, [mascota, madre]: string[]): Promise<void> {
  await app.page.getByLabel('¿Cómo se llamaba tu primera mascota?').fill(mascota!);
  await app.page.getByLabel('¿Cuál es el segundo nombre de tu madre?').fill(madre!);
  await verificar(app).click();
}

test('a phone that was registered with the right answers is not asked again', async ({
  app,
  page,
  simulador,
}) => {
  simulador.banco.socio(carlos)!.rolConsultado = corresponsal;
  await abrirPreguntas(app);
  await page.getByRole('checkbox', { name: '¿Deseas registrar este teléfono?' }).click();
  await responder(app, buenas);
  await app.aceptar('Bienvenido');
  await expect(page).toHaveURL('/ProductolumiraPage');
  expect(telefonos(simulador.banco)).toEqual([equipoDelNavegador.uuid]);

  await app.ingresar(carlos);
  await expect(page).toHaveURL('/ProductolumiraPage');
});

test('a phone that was only used once is asked again', async ({ app, simulador }) => {
  await abrirPreguntas(app);
  await responder(app, buenas);
  await expect(app.mensaje('Bienvenido')).toBeVisible();
  expect(simulador.en('611').peticiones).toHaveLength(1);
  await app.ingresar(carlos);
  await expect(app.mensaje(equipoNuevo)).toBeVisible();
});

test('a wrong answer signs out at once, and every way on leads to the sign-in page', async ({
  app,
  page,
  simulador,
}) => {
  const salidas = { 'its button': (app: App) => app.aceptar('Lo sentimos'), ...descartes };
  for (const [salida, salir] of Object.entries(salidas)) {
    await test.step(salida, async () => {
      await abrirPreguntas(app);
      await responder(app, ['canela', 'Inés']);
      await expect(app.mensaje('Lo sentimos')).toContainText('Respuesta(s) Inválida(s)');
      await expect(verificar(app)).toHaveCount(0);
      await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
      await salir(app);
      await expect(page).toHaveURL('/login');
    });
  }
  expect(simulador.en('611').peticiones).toEqual([]);
});

test('right answers whose verdict is lost open nothing', async ({ app, page, simulador }) => {
  await abrirPreguntas(app);
  simulador.en('605').perder();
  await responder(app, buenas);
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL('/login');
  expect(simulador.banco.sesiones.size).toBe(0);
  expect(simulador.en('611').peticiones).toEqual([]);
});

test('a verdict that comes after the page was left opens nothing', async ({
  app,
  page,
  simulador,
}) => {
  await abrirPreguntas(app);
  const veredicto = simulador.en('605').retener();
  await responder(app, buenas);
  await veredicto.llegada;
  await expect(app.mensaje('Danos un momento por favor')).toBeVisible();
  await app.atras();
  await page.getByRole('button', { name: 'CANCELAR' }).click();
  await expect(page).toHaveURL('/login');
  const respuesta = page.waitForResponse('**/centralizador/consumir');
  veredicto.soltar();
  await (await respuesta).finished();
  await expect(page.getByRole('button', { name: 'Ingresar' })).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(simulador.en('611').peticiones).toEqual([]);
});

test('right answers open the app though the bank refuses to note the phone, but not without its answer', async ({
  app,
  page,
  simulador,
}) => {
  await abrirPreguntas(app);
  simulador.en('611').perder();
  simulador.en('611').fallar(500, 'No disponible');
  simulador.en('611').responder({ resultado: 'ERROR', mensaje: 'Tienes demasiados equipos.' });
  await responder(app, buenas);
  for (const texto of ['Al parecer se ha presentado un error', 'No disponible']) {
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await verificar(app).click();
  }
  await app.aceptar('Bienvenido');
  await expect(page).toHaveURL('/home');
});

test('whoever is shown no questions is told why, and signs in again', async ({
  app,
  page,
  simulador,
}) => {
  const consulta = simulador.en('604');
  const sinPreguntas = 'Comunícate con nuestra línea 601 555 0100';
  const delBanco = 'Registra tus preguntas en la oficina virtual.';
  const errorGeneral = 'Al parecer se ha presentado un error.';
  const respuestas: [respuesta: unknown, texto: string][] = [
    [{ resultado: 'OK', mensaje: 'Éxito' }, sinPreguntas],
    [{ codigoError: 'IBKWS0109' }, sinPreguntas],
    [{ resultado: 'ERROR', mensajeError: delBanco }, delBanco],
    [{ resultado: 'ERROR' }, errorGeneral],
    [{}, errorGeneral],
    [null, errorGeneral],
  ];
  consulta.fallar(500, 'No existen datos para listar');
  for (const [respuesta] of respuestas) consulta.responder(respuesta);
  for (const texto of [sinPreguntas, ...respuestas.map(([, texto]) => texto)]) {
    await app.ingresar(carlos);
    await app.aceptar(equipoNuevo);
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
    await expect(page).toHaveURL('/login');
    expect(simulador.banco.sesiones.size).toBe(0);
  }
});

test('a stolen password on a foreign phone opens no page of the app', async ({
  app,
  page,
  simulador,
}) => {
  const avisar = (evento: string) =>
    page.evaluate((evento) => dispatchEvent(new Event(evento)), evento);
  const caminos: Record<string, () => Promise<unknown>> = {
    'the alert closed by the back button': () => descartes['the back button'](app),
    'the alert closed by a tap beside it': () => descartes['a tap beside it'](app),
    'the alert closed by a lost connection': async () => {
      await avisar('offline');
      await avisar('online');
    },
    "the browser's way back under the alert": async () => {
      await page.goBack();
      await app.atras();
    },
    "the questions' menu button and back arrow": async () => {
      await pasarALasPreguntas(app);
      // The menu of a signed-in member comes a second after the sign-in.
      await page.clock.fastForward(1000);
      await page.getByRole('button', { name: 'Menú' }).click();
      await page.getByRole('button', { name: 'Volver' }).click();
    },
    "the browser's way back from the questions": async () => {
      await pasarALasPreguntas(app);
      await page.evaluate(() => history.go(-2));
    },
  };

  for (const [camino, andar] of Object.entries(caminos)) {
    await test.step(camino, async () => {
      // The browser remembers a page of whoever was here before.
      await app.entrar(tienda, { pagina: 'ProductolumiraPage' });
      await page.getByRole('button', { name: 'Cerrar Sesion' }).click();
      await app.enviarIngreso(carlos);
      await expect(app.mensaje(equipoNuevo)).toBeVisible();
      await andar();
      await expect.poll(() => simulador.banco.sesiones.size).toBe(0);
      await expect(page).toHaveURL('/login');
      await expect(page.getByRole('button', { name: 'Ingresar' })).toBeVisible();
    });
  }
  await app.enviarIngreso(carlos);
  await expect(app.mensaje(equipoNuevo)).toBeVisible();
  await page.goto('/ProductolumiraPage');
  await expect(page).toHaveURL('/login');
});

test('the five questions that a member chooses are the ones kept', async ({
  app,
  page,
  simulador,
}) => {
  const { usuario } = simulador.banco.socio(ana)!;
  const { adClientId, adOrgId, username, userId, defaultRol } = usuario;
  const consultado = {
    adClientId,
    adOrgId,
    username,
    adUserId: userId,
    cuCustumermasterId: userId,
    defaultAdRoleId: defaultRol,
  };
  await app.entrar(ana, {
    pagina: 'preguntasconfiguracion',
    parametros: { preguntasConfiguracion: JSON.stringify(consultado) },
  });
  for (const fila of ['Primera', 'Segunda', 'Tercera', 'Cuarta', 'Quinta']) {
    await page.getByRole('button', { name: `${fila} pregunta` }).press('Enter');
    await page.getByRole('radio').last().click();
    await page.getByRole('button', { name: 'Aceptar' }).click();
    await expect(page.getByRole('radio')).toHaveCount(0);
    await page.getByRole('textbox', { name: `${fila} pregunta` }).fill(` ${fila} `);
  }
  await page.getByRole('button', { name: 'Enviar Preguntas' }).click();
  await expect(page.getByText('¡Registro Exitoso!')).toBeVisible();
  expect(simulador.banco.socio(ana)!.preguntas).toEqual([
    { question: '¿Cómo se llamaba tu primer colegio?', answer: ' Primera ' },
    { question: '¿Cómo te decían en el colegio?', answer: ' Segunda ' },
    { question: '¿A dónde fuiste en tu primer viaje en avión?', answer: ' Tercera ' },
    { question: '¿Cuál es tu película preferida?', answer: ' Cuarta ' },
    { question: '¿Cómo se llama tu mejor amigo de la infancia?', answer: ' Quinta ' },
  ]);
});

test('no swipe opens the menu while the questions are chosen', async ({ app, page }) => {
  const deslizables = () =>
    page
      .locator('ion-menu')
      .evaluateAll((menus: HTMLIonMenuElement[]) => menus.map((menu) => menu.swipeGesture));
  await app.entrar(ana);
  await expect.poll(deslizables).toEqual([true, true]);
  await irA(page, '/preguntasconfiguracion?preguntasConfiguracion={}');
  await expect.poll(deslizables).toEqual([false, false]);
  await app.boton('Cerrar').click();
  await expect.poll(deslizables).toEqual([true, true]);
});
