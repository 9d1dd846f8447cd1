/*
 * Checks what the transfer, withdrawal, top-up and pocket pages do when a list they need doesn't
 * come. One table gives the page, the operation, the page it falls back to and the text for an
 * empty list, and a loop makes a test of each row and kind of failure. Each test prepares the
 * answer, opens the page, reads the message and follows it to the exit. Two single tests cover
 * answers that succeed but bring nothing.
 */
import { inscritasDeAna } from '../simulador/datos/inscritas';
import type { Simulador } from '../simulador/simulador';
import { ana, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/**
 * Taken from the simulator's own signature, so it follows any change there.
 */
type Guion = ReturnType<Simulador['en']>;

const propias = 'transferencia/listar-cuentaso-service';
const centro = 'transferenciaPage';
const sinProductos = 'No tienes productos registrados';
const sinServicio = 'En este momento no tenemos servicio.';

/** Where a list that is missing leads, and what is said when the bank answers that there is none. */
const listas: [pagina: string, operacion: string, salida: string, siNoHay?: string][] = [
  ['entrecuentasPage', '8002', centro, `${sinProductos} para hacer la transferencia`],
  ['entrecuentasPage', '8003', centro, `${sinProductos} para enviarle una transferencia`],
  ['transCuentasRegistradasPage', '8002', 'home', `${sinProductos} para hacer la transferencia`],
  ['transCuentasRegistradasPage', '2003', 'home', 'Aún no tienes cuentas registradas'],
  ['transcuentasnoregistradas', '8002', centro, `${sinProductos}.`],
  ['transRealizartransaccionPage', '8002', centro, `${sinProductos} para hacer la transferencia.`],
  ['retirocliente', propias, 'home', `${sinProductos} para hacer la transferencia.`],
  ['RecargacelularPage', '501', 'home', sinServicio],
  ['RecargacelularPage', '8002', 'home', `${sinProductos}.`],
  ['listar-cuenta-bolsillo', propias, 'home'],
];

/**
 * Every page gets the same parameter, the first registered account as JSON, so that the table
 * needs no special cases.
 */
const abrir = (app: App, pagina: string) =>
  app.entrar(ana, { pagina, parametros: { cuentaDestino: JSON.stringify(inscritasDeAna()[0]) } });

/**
 * The text is read before the message is accepted, because accepting closes it and leads to the
 * next page.
 */
async function terminaEn(app: App, texto: string, pagina: string): Promise<void> {
  await expect(app.mensaje('Lo sentimos')).toContainText(texto);
  await app.aceptar('Lo sentimos');
  await expect(app.page).toHaveURL(`/${pagina}`);
}

for (const [pagina, operacion, salida, siNoHay] of listas) {
  // The bank reports an empty list as error 500 with a text of its own. The pages have to tell
  // that from the 503, which is a real failure.
  const casos: [caso: string, contestar: (guion: Guion) => void, texto?: string][] = [
    ['is refused', (guion) => guion.responder({ mensajeError: 'Cierre de día' }), 'Cierre de día'],
    ['fails', (guion) => guion.fallar(503), sinServicio],
    ['has no data', (guion) => guion.fallar(500, 'No existen datos para listar'), siNoHay],
  ];
  for (const [caso, contestar, texto] of casos) {
    // A row without a fourth value has no text to expect for an empty list, so that case is left
    // out: ten rows give 29 tests, not 30.
    if (!texto) continue;
    test(`${pagina} says so when ${operacion} ${caso}`, async ({ app, simulador }) => {
      // Prepared before the page opens, because the page asks for its lists as it loads.
      contestar(simulador.en(operacion));
      await abrir(app, pagina);
      await terminaEn(app, texto, salida);
    });
  }
}

test('a top-up without operators is given up', async ({ app, simulador }) => {
  // The answer is OK but has no list at all. It is told as a missing service, and the form isn't
  // offered without operators.
  simulador.en('501').responder({ resultado: 'OK' });
  await abrir(app, 'RecargacelularPage');
  await terminaEn(app, sinServicio, 'home');
});

test('a member without accounts is asked for no destinations', async ({ app, simulador }) => {
  // Without an account to pay from, the registered destinations are of no use, so operation 2003
  // must not be requested.
  simulador.en('8002').responder([]);
  await abrir(app, 'transCuentasRegistradasPage');
  await terminaEn(app, sinProductos, 'home');
  expect(simulador.en('2003').peticiones).toEqual([]);
});
