/*
 * Checks the signing of documents, both with a code that the member types and with a key that the
 * page shows. Signing takes two steps at the back end: the code is checked, which records the
 * signature, and the document is then processed. The tests break the chain at each step and
 * compare the screen with the requests sent and with the bank's ledger, `libroFirmas`, where a
 * signature without its processing would show. Entry 1 of that ledger is the "Pagaré" and entry 2
 * the "Reglamento".
 */
import { libroFirmas } from '../simulador/afuera/firmas';
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const comprobar = 'firma/validacion-otp';
const procesar = 'documento/procesar-documento';

/**
 * Waits only until the button is visible, not enabled: for a document signed with a code it stays
 * disabled until one is typed.
 */
async function abrirDocumento(app: App, name: RegExp): Promise<void> {
  await app.entrar(ana, { pagina: 'documentos-firmar' });
  await app.boton('Documentos para firmar').click();
  await app.page.getByRole('button', { name }).click();
  await expect(app.boton('FIRMAR')).toBeVisible();
}

test('the right code signs a document, after a wrong one', async ({ app, page, simulador }) => {
  // The day is pinned to 22, while year and month are left open.
  await abrirDocumento(app, /VELORA - Pagaré # VL-004812 \d{4}-\d\d-22/);
  const codigo = page.getByLabel('Código de Verificación');
  await expect(app.boton('FIRMAR')).toBeDisabled();
  // Enter on an empty field must send nothing, although the button is not involved. The list of
  // checks further down would show it, as it begins with '111'.
  await codigo.press('Enter');
  await codigo.fill('111');
  await codigo.press('Enter');
  await expect(app.mensaje('Error')).toContainText('El código de verificación no es correcto.');
  await app.aceptar('Error');
  await expect(codigo).toHaveValue('111');

  // The last code that the simulated bank issued, which is the one for the document just opened.
  const otp = simulador.banco.codigos.at(-1)!.codigo;
  await codigo.fill(otp);
  await expect(app.boton('FIRMAR')).toBeEnabled();
  await app.tocarDosVeces('FIRMAR');
  await app.aceptar('Firma de documento exitoso');
  // The array must match in length as well, so the double tap may add only one check to that of
  // the wrong code.
  expect(simulador.en(comprobar).peticiones).toMatchObject([{ otp: '111' }, { otp }]);
  await expect.poll(() => simulador.en(procesar).peticiones).toEqual([{ documentoId: 302 }]);

  await app.boton('Documentos firmados').click();
  // An array makes Playwright compare the number and the order of the items too: exactly two, the
  // older signature first. The hour is left open, the minutes and seconds are fixed.
  await expect(page.locator('app-documentos-firmados').getByRole('listitem')).toHaveText([
    /Autorización de datos # VL-004811\s*Fecha Firma Documento: \d{4}-\d\d-\d\d \d\d:04:09/,
    /Pagaré/,
  ]);
});

test('a member can’t leave between the signature of a document and its processing', async ({
  app,
  page,
  simulador,
}) => {
  await abrirDocumento(app, /Pagaré/);
  const comprobacion = simulador.en(comprobar).retener();
  await page.getByLabel('Código de Verificación').fill(simulador.banco.codigos.at(-1)!.codigo);
  await app.boton('FIRMAR').click();
  await comprobacion.llegada;
  // With the check still unanswered, going back must have no effect; leaving here could end the
  // chain with a document signed but not processed.
  await app.atrasEnVano();
  comprobacion.soltar();
  await expect.poll(() => simulador.banco.libro(libroFirmas)[1]!.procesada).toBe(true);
});

test('a document that can’t be processed is told after its signature', async ({
  app,
  page,
  simulador,
}) => {
  await abrirDocumento(app, /Pagaré/);
  // Only the processing is refused. The signature stands, so its success is told first and the
  // trouble with the document in a second message.
  simulador.en(procesar).responder({ resultado: 'ERROR', mensajeError: 'Sin plantilla.' });
  await page.getByLabel('Código de Verificación').fill(simulador.banco.codigos.at(-1)!.codigo);
  await app.boton('FIRMAR').click();
  await app.aceptar('Firma de documento exitoso');
  await expect(app.mensaje('Lo sentimos')).toContainText(
    /firma quedó registrada.*no se pudo procesar/,
  );
  await app.aceptar('Lo sentimos');
  await expect(page).toHaveURL(/documentos-firmar$/);
  await expect(page.locator('app-documentos-firmar app-header')).toContainText('FIRMA DOCUMENTOS');
});

test('a signature whose answer is lost is processed, and told as done', async ({
  app,
  page,
  simulador,
}) => {
  await abrirDocumento(app, /Pagaré/);
  // The signature is recorded but its answer never arrives, so the page has to find out by other
  // means that it succeeded. The next test closes that way by failing
  // 'firma/consulta-firmas-exitosas' as well.
  simulador.en(comprobar).perder();
  await page.getByLabel('Código de Verificación').fill(simulador.banco.codigos.at(-1)!.codigo);
  await app.boton('FIRMAR').click();
  await app.aceptar('Firma de documento exitoso');
  await expect.poll(() => simulador.banco.libro(libroFirmas)[1]!.procesada).toBe(true);
});

for (const [caso, seguir] of [
  ['signs again', (app: App) => app.boton('FIRMAR').click()],
  [
    'looks for it among the signed documents',
    async (app: App) => {
      await app.atras();
      await app.atras();
      await app.boton('Documentos firmados').click();
    },
  ],
] as const) {
  test(`a signature in doubt is processed when the member ${caso}`, async ({
    app,
    page,
    simulador,
  }) => {
    await abrirDocumento(app, /Pagaré/);
    simulador.en(comprobar).fallar(504);
    await page.getByLabel('Código de Verificación').fill(simulador.banco.codigos.at(-1)!.codigo);
    await app.boton('FIRMAR').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('revisa "Documentos firmados"');
    await app.aceptar('Lo sentimos');

    // The second attempt loses its answer and the lookup of signed documents fails with it, so the
    // page can't know that the signature exists.
    simulador.en(comprobar).perder();
    simulador.en('firma/consulta-firmas-exitosas').fallar(503);
    await app.boton('FIRMAR').click();
    await app.aceptar('Lo sentimos');
    // Nothing has been processed up to here, so the processing awaited below can only come from
    // what the member does next.
    expect(simulador.en(procesar).peticiones).toEqual([]);
    await seguir(app);
    await expect.poll(() => simulador.banco.libro(libroFirmas)[1]!.procesada).toBe(true);
  });
}

test.describe('with a key that is shown', () => {
  async function firmar(app: App): Promise<void> {
    await abrirDocumento(app, /Reglamento/);
    await expect(app.page.getByRole('heading', { name: '583920' })).toBeVisible();
    await expect(app.page).toHaveURL(/detalle-documento$/);
    // The double tap is made here for both tests; the first of them then expects a single
    // processing request.
    await app.tocarDosVeces('FIRMAR');
    await expect(app.mensaje('Danos un momento por favor')).toContainText('en proceso');
  }

  test('one press signs, and the hub follows', async ({ app, page, simulador }) => {
    await firmar(app);
    // Lets eight seconds pass for the page's timers, after which the hub must follow by itself.
    await page.clock.fastForward(8000);
    await expect(page).toHaveURL(/documentos-firmar$/);
    await expect.poll(() => simulador.banco.libro(libroFirmas)[2]!.firmada).toBe(true);
    await expect(page.locator('ion-modal')).toHaveCount(0);
    // Unlike signing with a code, which sends only a `documentoId`, this request names the
    // signature as well.
    expect(simulador.en(procesar).peticiones).toEqual([{ firmaId: 703, documentoId: 'VL-004813' }]);
  });

  test('a failure is told, and who has left stays where they are', async ({
    app,
    page,
    simulador,
  }) => {
    // Held so that the member can leave while the processing is under way; `proceso.fallar` then
    // settles that same request with an error.
    const proceso = simulador.en(procesar).retener();
    await firmar(app);
    await app.atrasDuranteLaEspera();
    await page.locator('app-detalle-documento').getByRole('button', { name: 'Volver' }).click();
    await expect(page).toHaveURL(/firmar-documento$/);
    proceso.fallar(500, 'El documento está vencido.');
    await page.clock.fastForward(8000);
    await expect(app.mensaje('Error')).toContainText('El documento está vencido.');
    // The time that has passed must not move the member on to the hub either, as it does after a
    // success.
    await expect(page).toHaveURL(/firmar-documento$/);
  });
});

test('a list that failed is not told as empty', async ({ app, page, simulador }) => {
  const vacia = page.getByText('No hay documentos pendientes por firmar');
  simulador.en('firma/consulta-firma-pendiente').fallar(503);
  await app.entrar(carlos, { pagina: 'firmar-documento' });
  await app.aceptar('Error');
  // carlos has nothing to sign, so the notice is right in the end, but only after a reading that
  // succeeded.
  await expect(vacia).toHaveCount(0);
  await app.boton('Reintentar').click();
  await expect(vacia).toBeVisible();
});

test('a double tap opens the document', async ({ app, page }) => {
  await app.entrar(ana, { pagina: 'firmar-documento' });
  // Both clicks happen within one call in the page, so nothing can be drawn between them. Two
  // Playwright clicks would each wait for the button to be ready.
  await page.getByRole('button', { name: /Pagaré/ }).evaluate((ficha: HTMLElement) => {
    ficha.click();
    ficha.click();
  });
  await expect(page.getByLabel('Código de Verificación')).toBeVisible();
});

test('without a document the detail leads to the list', async ({ app, page }) => {
  // Opened directly, the page has no document chosen from the list; it must say so and lead there.
  await app.entrar(ana, { pagina: 'detalle-documento' });
  await app.aceptar('Lo sentimos');
  await expect(page.getByRole('button', { name: /Pagaré/ })).toBeVisible();
});
