/*
 * Walks through five flows that depend on the answer of one service, and makes that service reply
 * 'OK' together with the code '0'. Each entry of the table gives a title, the service to override
 * and the steps to take. The steps end in an assertion that the flow went on, so taking the code
 * for a refusal fails the test.
 */
import { ana, carlos, lucia, tienda, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

/** Confirms an operation with the password or with a code. */
async function confirmar(app: App, metodo: 'clave' | 'codigo'): Promise<void> {
  await app.entrar(ana);
  // Left without await on purpose: the promise settles once the window is answered, and the steps
  // that answer it come next.
  const respuesta = app.page.evaluate(
    (metodo) => window.puerta!.confirmacion.confirmar({ titulo: 'Transferencia', metodo }),
    metodo,
  );
  await (metodo === 'clave' ? app.confirmarConClave() : app.confirmarConCodigo());
  expect(await respuesta).toMatchObject({ tipo: 'confirmada' });
}

const puertas: [puerta: string, juez: string, pasar: (app: App) => Promise<void>][] = [
  [
    'the security questions',
    '605',
    async (app) => {
      await app.ingresar(carlos);
      await app.aceptar('Hemos detectado un nuevo dispositivo');
      const respuestas = app.page.locator('app-preguntasvalidacion').getByRole('textbox');
      await respuestas.first().fill('canela');
      await respuestas.last().fill('inés');
      await app.boton('VERIFICAR').click();
      await expect(app.mensaje('Bienvenido')).toBeVisible();
    },
  ],
  [
    'a change of password that the sign-in demands',
    '6001',
    async (app) => {
      await app.ingresar(lucia);
      await app.confirmarConClave();
      await expect(app.page.getByText('Registra tu nueva contraseña')).toBeVisible();
    },
  ],
  ['the password pad', '6003', (app) => confirmar(app, 'clave')],
  ['the one-time code', 'cli-sedpe/op-sedpe-pservice', (app) => confirmar(app, 'codigo')],
  [
    'the sign-in of a merchant',
    'producto/copiarProductosCoreAlAutorizador',
    async (app) => {
      await app.ingresar(tienda);
      await expect(app.page).toHaveURL('/ProductolumiraPage');
    },
  ],
];

for (const [puerta, juez, pasar] of puertas) {
  test(`${puerta} takes "OK" for a yes, though a code stands beside it`, async ({
    app,
    simulador,
  }) => {
    // Set before the steps begin, so that even the first call gets this answer.
    simulador.en(juez).responderSiempre({ resultado: 'OK', codigoError: '0' });
    await pasar(app);
  });
}
