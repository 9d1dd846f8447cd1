/*
 * Opens the password pad, the code dialog and the list picker straight through window.puerta,
 * without the page of an operation around them. A call gives a promise that stays pending while
 * the dialog is open, so a test keeps it, works the dialog, and awaits it at the end for the
 * result. Awaiting it any earlier would hang the test. The simulator holds or loses answers and
 * counts the requests, which shows what was really sent.
 */
import type { Page } from '@playwright/test';
import type { PedidoConfirmacion } from '@app/commons/confirmacion/confirmacion';
import { ana } from './soporte/app';
import { expect, test } from './soporte/prueba';

const envio = 'publico/enviar-sms-otp-service';
const revision = 'cli-sedpe/op-sedpe-pservice';

/** Asks the member to confirm; gives the answer once there is one. */
const confirmar = (page: Page, pedido: Omit<PedidoConfirmacion, 'titulo'> = {}) =>
  page.evaluate(
    (pedido) => window.puerta!.confirmacion.confirmar({ titulo: 'Transferencia', ...pedido }),
    pedido,
  );

/**
 * Exact, because a name otherwise also matches as a part of a longer one, and the digits and "OK"
 * are very short.
 */
const boton = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function marcar(page: Page, digitos: string): Promise<void> {
  for (const digito of digitos) await boton(page, digito).click();
}

/**
 * An incomplete code such as "1234" gets Enter at once, since its button is never enabled and
 * waiting for it would fail.
 */
const escribirCodigo = async (page: Page, codigo: string) => {
  await page.getByLabel('Ingresa código de verificación').fill(codigo);
  // The key does nothing until the button has been drawn anew, which no finger is faster than.
  if (/^\d{5}$/.test(codigo)) await expect(boton(page, 'VERIFICAR CÓDIGO')).toBeEnabled();
  await page.keyboard.press('Enter');
};

test.beforeEach(({ app }) => app.entrar(ana));

test.describe('the password pad', () => {
  // The digits stay after an OK that came too early: 999 and then 9 make 9999, the wrong try.
  // Later 1358 loses its last digit and gains a 7, which makes the right password, 1357.
  test('confirms with the right password, also after a wrong one', async ({ page, simulador }) => {
    const respuesta = confirmar(page, { metodo: 'clave' });
    await marcar(page, '999');
    await boton(page, 'OK').click();
    await marcar(page, '9');
    await boton(page, 'OK').click();
    await expect(page.getByText('Contraseña erronea intentalo nuevamente')).toBeVisible();
    await marcar(page, '1358');
    await boton(page, 'Borrar').click();
    await marcar(page, '7');
    await boton(page, 'OK').click();
    expect(await respuesta).toEqual({ tipo: 'confirmada' });
    expect(simulador.en('6003').peticiones, 'three digits are no try').toHaveLength(2);
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('warns before the fifth wrong password and closes after it', async ({ page }) => {
    const respuesta = confirmar(page, { metodo: 'clave' });
    // Keys go to whatever has the focus, so typing has to wait for the pad.
    await expect(page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
    // One text for each of the first four wrong tries; the fifth, after the loop, closes the pad.
    for (const texto of [/intentalo/, /intentalo/, /intentalo/, /se cerrará la sesión/]) {
      await page.keyboard.type('9999');
      await page.keyboard.press('Enter');
      // The heading of the round before may still match, so it is the emptied pad that shows this
      // try has been answered. Without this wait the next digits could fall into the old ones.
      await expect(page.getByRole('img', { name: '0 dígitos' })).toBeAttached();
      await expect(page.getByRole('heading', { name: texto })).toBeVisible();
    }
    await page.keyboard.type('9999');
    await page.keyboard.press('Enter');
    expect(await respuesta).toEqual({ tipo: 'demasiados intentos' });
  });

  test('spends one try on a double tap', async ({ app, page, simulador }) => {
    const respuesta = confirmar(page, { metodo: 'clave' });
    // With the answer held back, the second tap falls while the first try is still being checked.
    const retenida = simulador.en('6003').retener();
    await marcar(page, '9999');
    await app.tocarDosVeces('OK');
    await retenida.llegada;
    retenida.soltar();
    await expect(page.getByText('Contraseña erronea intentalo nuevamente')).toBeVisible();
    expect(simulador.en('6003').peticiones).toHaveLength(1);
    await boton(page, 'Volver').click();
    expect(await respuesta).toEqual({ tipo: 'cancelada' });
  });

  test('ignores an answer that comes after it was closed', async ({ app, page, simulador }) => {
    const primera = confirmar(page, { metodo: 'clave' });
    const retenida = simulador.en('6003').retener();
    await marcar(page, '1357');
    await boton(page, 'OK').click();
    await retenida.llegada;
    await app.atras();
    expect(await primera).toEqual({ tipo: 'cancelada' });

    // The late answer belongs to 1357, the right password. If the new pad took it for its own, it
    // would close as confirmed with two digits typed.
    const segunda = confirmar(page, { metodo: 'clave' });
    await marcar(page, '99');
    // Listening starts before the answer is let go, or it could pass unnoticed.
    const tardia = page.waitForResponse(/centralizador/);
    retenida.soltar();
    await (await tardia).finished();
    await expect(page.getByRole('img', { name: '2 dígitos' })).toBeVisible();
    await app.atras();
    expect(await segunda).toEqual({ tipo: 'cancelada' });
  });

  test('closes as failed when the answer is lost', async ({ page, simulador }) => {
    simulador.en('6003').perder();
    const respuesta = confirmar(page, { metodo: 'clave' });
    await marcar(page, '1357');
    await boton(page, 'OK').click();
    // Status 0 means that no answer came at all. The caller gets a failure and not a wrong
    // password.
    expect(await respuesta).toMatchObject({ tipo: 'fallida', falla: { status: 0 } });
  });
});

test.describe('the code dialog', () => {
  test('takes the right code after a wrong one, with its leading zero', async ({
    app,
    page,
    simulador,
  }) => {
    const respuesta = confirmar(page);
    await expect.poll(() => simulador.banco.codigos).toHaveLength(1);
    // The code exists once the dialog has asked for it, hence the poll above. It is replaced by
    // one with a leading zero, which would be lost if the code were ever handled as a number.
    simulador.banco.codigos[0]!.codigo = '01234';
    // Too short, too long, and five characters with a letter among them.
    for (const incompleto of ['1234', '012345', '0123a']) {
      await escribirCodigo(page, incompleto);
      await expect(boton(page, 'VERIFICAR CÓDIGO')).toBeDisabled();
    }
    await escribirCodigo(page, '99999');
    await expect(app.mensaje('Lo sentimos')).toContainText('El código ingresado es inválido');
    await app.aceptar('Lo sentimos');
    await escribirCodigo(page, '01234');
    expect(await respuesta).toEqual({ tipo: 'confirmada', otp: '01234' });
    // 99999 and 01234 were checked; the three incomplete codes never left the page.
    expect(simulador.en(revision).peticiones).toHaveLength(2);
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('counts down anew with each code, and gives what was typed when time is up', async ({
    page,
  }) => {
    const respuesta = confirmar(page, { tipoSolicitud: true, count: '100' });
    const reloj = page.getByRole('timer');
    // Leaves room for the seconds that the test itself takes: 100 or 90 to 99 at the start, and 40
    // or 30 to 39 after a minute.
    await expect(reloj).toHaveText(/^(100|9\d)$/);
    await page.clock.fastForward(60_000);
    await expect(reloj).toHaveText(/^(40|3\d)$/);
    await boton(page, 'SOLICITAR NUEVO CÓDIGO').click();
    await expect(reloj).toHaveText(/^(100|9\d)$/);
    await page.getByLabel('Ingresa código de verificación').fill('123');
    await page.clock.fastForward(100_000);
    // The three digits are handed over although they make no full code; it is for the caller to
    // use them or not.
    expect(await respuesta).toEqual({ tipo: 'vencida', otp: '123' });
  });

  test('stays closed when a check answers after the time is up', async ({ page, simulador }) => {
    const respuesta = confirmar(page, { tipoSolicitud: true, count: 60 });
    await expect(page.getByRole('timer')).toBeVisible();
    const retenida = simulador.en(revision).retener();
    await escribirCodigo(page, '99999');
    await retenida.llegada;
    // The whole minute of the count passes while the check is still open, so the end of the time
    // decides the result and the later answer must change nothing.
    await page.clock.fastForward(60_000);
    expect(await respuesta).toEqual({ tipo: 'vencida', otp: '99999' });
    const tardia = page.waitForResponse(/op-sedpe/);
    retenida.soltar();
    await (await tardia).finished();
    await expect(page.locator('ion-modal')).toHaveCount(0);
  });

  test('asks for one code at a time, and says when none was sent', async ({
    app,
    page,
    simulador,
  }) => {
    const retenida = simulador.en(envio).retener();
    const respuesta = confirmar(page, { codMotivo: 'AV' });
    await retenida.llegada;
    // Disabled while the first code is being sent, so a second cannot be asked for before the
    // first is answered.
    await expect(boton(page, 'SOLICITAR NUEVO CÓDIGO')).toBeDisabled();
    retenida.soltar();
    await expect(boton(page, 'SOLICITAR NUEVO CÓDIGO')).toBeEnabled();
    expect(simulador.en(envio).peticiones).toMatchObject([{ codMotivo: 'AV' }]);

    simulador.en(envio).responder({ resultado: 'ERROR', mensajeError: 'Sin saldo de mensajes' });
    await boton(page, 'SOLICITAR NUEVO CÓDIGO').click();
    await expect(app.mensaje('Lo sentimos')).toContainText('Sin saldo de mensajes');
    await app.aceptar('Lo sentimos');
    await boton(page, 'Volver').click();
    expect(await respuesta).toEqual({ tipo: 'cancelada' });
  });

  test('takes a request that is answered with nothing for sent, but no such check for passed', async ({
    app,
    page,
    simulador,
  }) => {
    // The empty object answers the sending at the start, null the one asked for by hand. The clock
    // starts anew after both, so both count as sent.
    simulador.en(envio).responder({});
    simulador.en(envio).responder(null);
    const respuesta = confirmar(page, { tipoSolicitud: true, count: 100 });
    const reloj = page.getByRole('timer');
    await expect(reloj).toHaveText(/^(100|9\d)$/);
    await page.clock.fastForward(60_000);
    await expect(reloj).toHaveText(/^(40|3\d)$/);
    await boton(page, 'SOLICITAR NUEVO CÓDIGO').click();
    await expect(reloj).toHaveText(/^(100|9\d)$/);

    // The same empty answer to a check must not confirm anything: it is told as an error, and the
    // dialog stays open.
    simulador.en(revision).responder({});
    await escribirCodigo(page, '99999');
    await app.aceptar('Al parecer ha ocurrido un error');
    await boton(page, 'Volver').click();
    expect(await respuesta).toEqual({ tipo: 'cancelada' });
  });

  test('leaves nothing behind when the member is signed out', async ({ page }) => {
    await page.evaluate(() => {
      const seguir = () => document.body.append('La operación siguió');
      // Not returned, so evaluate does not wait for an answer that is never to come. Had the
      // promise been fulfilled, the text would show that the operation went on.
      void window.puerta!.confirmacion.confirmar({ titulo: 'Transferencia' }).then(seguir);
    });
    // The dialog has to be open before the session runs out; otherwise there would be nothing to
    // leave behind.
    await expect(page.getByText('VERIFICACIÓN', { exact: true })).toBeVisible();
    await page.clock.fastForward(310_000);
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await expect(page.getByText('La operación siguió')).toHaveCount(0);
  });
});

test('the list picker finds a name without its accents and keeps the choice meanwhile', async ({
  page,
}) => {
  const respuesta = page.evaluate(() =>
    window.puerta!.listas.elegir({
      Titulo: 'Municipio',
      Tipo: 'ciudadLaboral',
      Objeto: [
        { cCityId: 1, name: 'Bogotá' },
        { cCityId: 2, name: 'MEDELLÍN' },
      ],
    }),
  );
  await expect(boton(page, 'Aceptar')).toBeDisabled();
  await page.getByText('MEDELLÍN').click();
  // Neither the missing accent nor the blank at the end may hide "Bogotá". The choice, MEDELLÍN,
  // is filtered out meanwhile and must not pass to the row that is left.
  await page.getByRole('searchbox', { name: 'Buscar' }).fill('bogota ');
  await page.clock.fastForward(1000);
  await expect(page.getByRole('radio')).toHaveCount(1);
  await expect(page.getByRole('radio', { name: 'Bogotá' })).not.toBeChecked();
  await page.getByRole('searchbox', { name: 'Buscar' }).fill('medellín');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('radio', { name: 'MEDELLÍN' })).toBeChecked();
  await boton(page, 'Aceptar').click();
  // The answer is the whole entry from Objeto, not just its name, together with the Tipo that was
  // asked for.
  expect(await respuesta).toEqual({
    objeto: { cCityId: 2, name: 'MEDELLÍN' },
    tipo: 'ciudadLaboral',
  });
});
