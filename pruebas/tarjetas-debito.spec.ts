/*
 * Drives the debit card pages in a browser, against a simulated bank, through blocking a card,
 * lifting a block and reading the history. A test signs a member in on a page, works it by its
 * visible labels, then checks what is told on screen and, in several tests, which orders reached
 * the simulator. An answer that departs from the usual one is set on its operation before the step
 * that asks for it. An order takes two presses: one that asks, and one that confirms and sends.
 */
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const guardar = 'ibktrnbloqueo/guardar-service';
const levantar = 'ibktrnbloqueo/actualizar-service';
const activa = '9170010045821301';
const enPausa = '9170010077440302';

/**
 * Fills in the form for the card in activa and orders nothing; the caller presses BLOQUEAR. It
 * awaits the heading first, so it can be called right after a change of page.
 */
async function elegirBloqueo(app: App, tipo: string, motivo: string): Promise<void> {
  await expect(app.page.getByRole('heading', { name: 'Bloquear tarjeta' })).toBeVisible();
  await app.elegir('Número de tarjeta', activa);
  await app.elegir('Tipo de bloqueo', tipo);
  // The reasons on offer depend on the type, so the type goes first and the reason is touched only
  // once its button is enabled.
  await expect(app.page.getByRole('button', { name: 'Motivo' })).toBeEnabled();
  await app.elegir('Motivo', motivo);
}

test('a member blocks a card for a while with the second press, and not with a double tap', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'gestionartarjeta' });
  await expect(app.boton('Tarjetas débito')).toBeVisible();
  // Checked after the debit button is visible, so that zero means absent and not merely still to
  // be painted.
  await expect(app.boton('Tarjetas crédito')).toHaveCount(0);
  await app.boton('Tarjetas débito').click();
  await app.boton('Bloquear tarjetas').click();
  await elegirBloqueo(app, 'Temporal', 'Voluntario');

  // Both clicks of a double tap may only ask for the confirmation. If the second one confirmed, a
  // request would turn up in the check before CONFIRMAR.
  await app.boton('BLOQUEAR').dblclick();
  await expect(page.getByRole('button', { name: 'Motivo' })).toBeDisabled();
  await app.boton('Cancelar').click();
  await app.boton('BLOQUEAR').click();
  expect(simulador.en(guardar).peticiones).toHaveLength(0);

  // Must be held before CONFIRMAR, which sends the order. The pending answer gives the test time
  // to go back while the bank is still at work.
  const bloqueo = simulador.en(guardar).retener();
  await app.boton('CONFIRMAR').click();
  await app.atrasDuranteLaEspera();
  // Leaving the wait does not call the order off, so the button has to stay disabled or the same
  // card could be ordered twice.
  await expect(app.boton('BLOQUEAR')).toBeDisabled();
  bloqueo.soltar();
  await expect(app.mensaje('Tarjeta bloqueada')).toContainText('de forma temporal');
  await app.aceptar('Tarjeta bloqueada');
  await expect(page).toHaveURL('/producto');
  // An array in toMatchObject must also agree in length, so this proves a single order. The labels
  // travel as codes: Temporal as 'B', Voluntario as '03'.
  expect(simulador.en(guardar).peticiones).toMatchObject([
    {
      objetoVO: {
        estado: 'B',
        estadoR: 'Bloqueo Temporal',
        numeroTarjeta: activa,
        motivoBloqueo: '03',
      },
    },
  ]);
});

test('a block for good takes a reason of its own, and is told as one', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'bloqueoTarjeta' });
  await elegirBloqueo(app, 'Temporal', 'Voluntario');
  // Voluntario is no reason for a Definitivo block, so changing the type has to drop it and
  // disable the button until another reason is picked.
  await app.elegir('Tipo de bloqueo', 'Definitivo');
  await expect(app.boton('BLOQUEAR')).toBeDisabled();
  // The reason is the last select on the page. A list of texts is compared in number and order, so
  // a leftover Voluntario would fail here.
  await expect(page.locator('ion-select').last().locator('ion-select-option')).toHaveText([
    'Pérdida',
    'Robo',
    'Deterioro',
  ]);
  await app.elegir('Motivo', 'Robo');
  await app.boton('BLOQUEAR').click();
  await app.boton('CONFIRMAR').click();
  await expect(app.mensaje('Tarjeta bloqueada')).toContainText('de forma definitiva');
  expect(simulador.en(guardar).peticiones).toMatchObject([
    { objetoVO: { estado: 'R', estadoR: 'Bloqueo Definitivo', motivoBloqueo: '02' } },
  ]);
});

test('a type of block without a reason says why it can’t be ordered', async ({
  app,
  page,
  simulador,
}) => {
  const robo = { name: 'ROBO', value: '02', description: 'Robo' };
  // Robo is the one reason listed, which serves Definitivo and leaves Temporal with none. It is
  // set before the page opens, so that the page gets this list.
  simulador.en('adreflist/listar-service').responder({ resultadosList: { resultado: [robo] } });
  await app.entrar(ana, { pagina: 'bloqueoTarjeta' });
  await elegirBloqueo(app, 'Definitivo', 'Robo');
  await app.elegir('Tipo de bloqueo', 'Temporal');
  await expect(page.getByText('Este tipo de bloqueo no está disponible')).toBeVisible();
});

test('neither a refused block nor one whose answer is lost is told as made', async ({
  app,
  page,
  simulador,
}) => {
  // The two answers are used in this order: the refusal meets the first round of the loop below,
  // the lost answer the second.
  simulador.en(guardar).responder({ resultado: 'ERROR', mensajeError: 'La red no responde.' });
  simulador.en(guardar).perder();
  await app.entrar(ana, { pagina: 'bloqueoTarjeta' });
  await elegirBloqueo(app, 'Definitivo', 'Robo');
  // The form is not filled in again between rounds, so the choices must survive the refusal for
  // the second BLOQUEAR to work.
  for (const texto of ['La red no responde.', 'no sabemos si la tarjeta quedó bloqueada']) {
    await app.boton('BLOQUEAR').click();
    await app.boton('CONFIRMAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText(texto);
    await app.aceptar('Lo sentimos');
  }
  await expect(page).toHaveURL('/tarjetadebito');
});

test('a block and a lift are done after any answer that does not refuse them', async ({
  app,
  simulador,
}) => {
  // Status 200 with a bare text is no refusal, so the block counts as made.
  simulador.en(guardar).fallar(200, 'Bloqueo registrado');
  await app.entrar(ana, { pagina: 'bloqueoTarjeta' });
  await elegirBloqueo(app, 'Definitivo', 'Robo');
  await app.boton('BLOQUEAR').click();
  await app.boton('CONFIRMAR').click();
  await expect(app.mensaje('Tarjeta bloqueada')).toBeVisible();

  // Neither 'OK' nor 'ERROR': a lift, too, is done unless the answer refuses it.
  simulador.en(levantar).responder({ resultado: 'Actualizado' });
  await app.entrar(ana, { pagina: 'desbloquearTarjeta' });
  await app.elegir('Número de tarjeta', enPausa);
  await app.boton('Desbloquear').click();
  await app.boton('Confirmar').click();
  await expect(app.mensaje('Tarjeta desbloqueada')).toBeVisible();
});

test('a card is blocked while another order hangs, and both ends are told', async ({
  app,
  simulador,
}) => {
  const otra = simulador.en(levantar).retener();
  await app.entrar(ana, { pagina: 'tarjetadebito' });
  await app.boton('Desbloquear tarjetas').click();
  await app.elegir('Número de tarjeta', enPausa);
  await app.boton('Desbloquear').click();
  await app.boton('Confirmar').click();
  await app.atrasDuranteLaEspera();
  await expect(app.boton('Desbloquear')).toBeDisabled();
  await app.boton('Volver').click();

  await app.boton('Bloquear tarjetas').click();
  await elegirBloqueo(app, 'Definitivo', 'Robo');
  // The lift is still pending, yet it may only hold up its own button and not a block of another
  // card.
  await expect(app.boton('BLOQUEAR')).toBeEnabled();
  await app.boton('BLOQUEAR').click();
  await app.boton('CONFIRMAR').click();
  await expect(app.mensaje('Tarjeta bloqueada')).toBeVisible();
  // Released while the message of the block is still open. Neither message may swallow the other,
  // so both are accepted in turn.
  otra.soltar();
  await app.aceptar('Tarjeta bloqueada');
  await app.aceptar('Tarjeta desbloqueada');
});

test('only a temporary block can be lifted, and the history keeps them all', async ({
  app,
  page,
  simulador,
}) => {
  await app.entrar(ana, { pagina: 'desbloquearTarjeta' });
  // The card that ends in 0199 is blocked for good, as the history below shows, and must not be
  // offered here.
  await expect(page.locator('ion-select-option')).toHaveText([enPausa]);
  await app.elegir('Número de tarjeta', enPausa);
  await app.boton('Desbloquear').click();
  await app.boton('Confirmar').click();
  await app.aceptar('Tarjeta desbloqueada');
  expect(simulador.en(levantar).peticiones).toHaveLength(1);

  await app.entrar(ana, { pagina: 'tarjetadebito' });
  await app.boton('Historial de tarjetas').click();
  await expect(page.locator('app-ficha')).toHaveText([
    /0302.*Voluntario.*Desbloqueada/,
    /0199.*Pérdida.*Bloqueo Definitivo/,
  ]);
});

// Each row gives the page, the operation that lists its cards, the text for an empty list and the
// page a failure leads to.
for (const [pagina, operacion, vacia, salida] of [
  [
    'bloqueoTarjeta',
    'ibktrntarjeta/listar-service',
    'No dispone de tarjetas para bloquear',
    '/tarjetadebito',
  ],
  [
    'desbloquearTarjeta',
    'ibktrnbloqueo/listar-service',
    'No dispone de tarjetas bloqueadas',
    '/transferenciaPage',
  ],
] as const) {
  test(`${pagina} tells a member without cards from a list that failed or was refused`, async ({
    app,
    page,
    simulador,
  }) => {
    await app.entrar(carlos, { pagina });
    await expect(page.getByText(vacia)).toBeVisible();
    // An OK that carries no list at all reads as no cards, not as a failure.
    simulador.en(operacion).responder({ resultado: 'OK' });
    await app.entrar(carlos, { pagina });
    await expect(page.getByText(vacia)).toBeVisible();

    // Two failures are lined up, and each round of the loop opens the page anew and uses up one.
    simulador.en(operacion).fallar(500, 'El sistema central no responde');
    simulador
      .en(operacion)
      .responder({ resultado: 'ERROR', mensajeError: 'Consulta no permitida' });
    for (const texto of ['El sistema central no responde', 'Consulta no permitida']) {
      await app.entrar(carlos, { pagina });
      await expect(app.mensaje('Lo sentimos')).toContainText(texto);
      // The text for an empty list beside an error would tell members that they have no cards when
      // nobody knows.
      await expect(page.getByText(vacia)).toHaveCount(0);
      await app.aceptar('Lo sentimos');
      await expect(page).toHaveURL(salida);
    }
  });
}
