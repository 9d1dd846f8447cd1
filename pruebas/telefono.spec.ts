/*
 * Checks how the app behaves on a phone, with the native plugins played by the telefono fixture.
 * Its respuestas hold what a plugin call answers and its llamadas give the calls made so far, so a
 * test changes an answer before the step that needs it and counts calls afterwards. The tests
 * cover the start, the room left by the system bars, the address sent at sign-in, the back button,
 * the scanner, the contacts and the keyboard.
 */
import type { Locator } from '@playwright/test';
import { llavesIngreso } from '@app/services/security/llaves-ingreso';
import { ana } from './soporte/app';
import { EnLaBilletera } from './soporte/billetera';
import { cobroConQr } from './soporte/cobros';
import { expect, idDelTelefono, sinDireccion, test } from './soporte/telefono';

const { direccionIp } = llavesIngreso;

test('the app paints the status bar and hides the splash screen once it stands', async ({
  app,
  page,
  telefono,
}) => {
  await page.goto('/');
  await expect(app.boton('Ingresar')).toBeVisible();
  // Polled, because the native calls may come a little after the page is painted.
  await expect.poll(() => telefono.llamadas('SplashScreen.hide')).toHaveLength(1);
  await expect
    .poll(() => telefono.llamadas('StatusBar.setBackgroundColor'))
    .toEqual([{ color: '#FF6600' }]);
  // Read once, without polling: this relies on the style being set no later than the colour that
  // was awaited above.
  expect(telefono.llamadas('SystemBars.setStyle')).toEqual([{ style: 'DARK', bar: 'StatusBar' }]);
});

test('the splash screen does not wait for the status bar', async ({ page, telefono }) => {
  // Removed before the page loads, since the app styles the bar while it starts. The splash screen
  // must go even though this call has no prepared answer.
  delete telefono.respuestas['SystemBars.setStyle'];
  await page.goto('/');
  await expect.poll(() => telefono.llamadas('SplashScreen.hide')).toHaveLength(1);
});

test('nothing to tap lies under the phone’s own bars', async ({ app, page }) => {
  const barra = 48;
  // With bars of 48 on a height of 480, whatever is tapped has to lie between 48 and 432.
  const alto = 480;
  await page.setViewportSize({ width: 360, height: alto });
  // The insets are set over the DevTools protocol, which Playwright offers for Chromium browsers
  // only.
  const navegador = await page.context().newCDPSession(page);
  await navegador.send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top: barra, bottom: barra },
  });
  // Takes the topmost and the lowest element of a screen. boundingBox gives null for an element
  // that is not visible; reading its y then throws, and toPass tries again.
  const esperarEntreBarras = (primero: Locator, ultimo: Locator) =>
    // A page that is still growing moves what had been scrolled into view.
    expect(async () => {
      await ultimo.scrollIntoViewIfNeeded();
      const arriba = (await primero.boundingBox())!;
      const abajo = (await ultimo.boundingBox())!;
      expect(arriba.y).toBeGreaterThanOrEqual(barra);
      expect(abajo.y + abajo.height).toBeLessThanOrEqual(alto - barra);
    }).toPass();

  await page.goto('/');
  await esperarEntreBarras(app.boton('Menú'), app.boton('¿Olvidaste tu contraseña?'));

  await app.entrar(ana, { pagina: 'solicitud-credito' });
  await esperarEntreBarras(app.boton('Menú'), app.boton('CONFIRMAR'));

  await page.evaluate(() => {
    // Sixty lines are far taller than the screen, so the dialog itself has to stay within the bars
    // and keep its buttons in reach.
    const Mensaje = 'Un texto muy largo.\n'.repeat(60);
    const ventana = { Tipo: 'Alerta', Titulo: 'Aviso', Mensaje, Boton_extra: '' } as const;
    void window.puerta!.mensajes.mostrarMensaje({ ...ventana, Titulo_btnExtra: 'Otro' });
  });
  await esperarEntreBarras(page.locator('ion-modal .modal-wrapper'), app.boton('Otro'));
  await app.boton('Aceptar').click();

  // evaluate waits for a promise that is returned to it. The result is dropped with void, so that
  // the keypad can be measured while it is still open.
  await page.evaluate(
    () => void window.puerta!.confirmacion.confirmar({ titulo: 'Transferencia', metodo: 'clave' }),
  );
  await esperarEntreBarras(app.boton('1'), app.boton('OK'));
  // Light icons stand over this white page, too.
  const fondo = await page.evaluate(() => {
    // The strip is a pseudo-element of the body, which no locator can reach, hence the computed
    // style. It must be as high as the inset, 48px, and rgb(255, 102, 0) is the #FF6600 given to
    // the status bar.
    const { height, backgroundColor } = getComputedStyle(document.body, '::after');
    return [height, backgroundColor];
  });
  expect(fondo).toEqual(['48px', 'rgb(255, 102, 0)']);
});

test('a phone that does not tell who it is shows one line, and no sign-in', async ({
  app,
  page,
  telefono,
}) => {
  // This failure is meant to reach the console.
  page.removeAllListeners('console').removeAllListeners('pageerror');
  telefono.respuestas['Device.getId'] = { error: { message: 'Id not available' } };
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('No pudimos iniciar la aplicación');
  // The splash screen has to go after a failed start as well, or it would cover the message.
  await expect.poll(() => telefono.llamadas('SplashScreen.hide')).toHaveLength(1);
  await expect(app.boton('Ingresar')).toHaveCount(0);
});

/**
 * The names in caidas complete the plugin's method names: 'WiFi' stands for
 * networkinterface.getWiFiIPAddress. The first row leaves both addresses available, so it also
 * shows that Wi-Fi goes before the carrier.
 */
const redes = [
  { red: 'on Wi-Fi sends that address', caidas: [], ip: '192.168.0.57' },
  { red: 'without Wi-Fi sends the carrier’s', caidas: ['WiFi'], ip: '10.44.7.9' },
  { red: 'with neither address sends none', caidas: ['WiFi', 'Carrier'], ip: undefined },
] as const;

for (const { red, caidas, ip } of redes) {
  test(`a sign-in ${red}`, async ({ app, page, simulador, telefono }) => {
    for (const una of caidas) {
      telefono.respuestas[`networkinterface.get${una}IPAddress`] = sinDireccion;
    }
    // Makes this phone one of the member's own before the sign-in that is to end at /home.
    simulador.banco.socio(ana)!.telefonos = [idDelTelefono];
    await app.ingresar(ana);
    await expect(page).toHaveURL('/home');
    const [clave] = simulador.en('602').peticiones as Record<string, unknown>[];
    // In the last row ip is undefined, which toBe accepts both for a missing field and for one set
    // to undefined.
    expect(clave![direccionIp]).toBe(ip);
  });
}

test('a phone without the plugin for its address signs in without one', async ({
  app,
  page,
  simulador,
}) => {
  simulador.banco.socio(ana)!.telefonos = [idDelTelefono];
  await page.goto('/');
  // The expression stays falsy until the plugin exists, then deletes it, and delete yields true,
  // which ends the wait. Deleting earlier would be undone when the plugin is put in place.
  await page.waitForFunction('window.networkinterface && delete window.networkinterface');
  // The page is open already. Loading it again would bring the plugin back, so only the form is
  // sent here.
  await app.enviarIngreso(ana);
  await expect(page).toHaveURL('/home');
  expect(simulador.en('602').peticiones[0]).not.toHaveProperty(direccionIp);
});

test('the back button leads home, and there only a quick second press closes the app', async ({
  app,
  page,
  telefono,
}) => {
  await app.entrar(ana);
  await app.boton('Productos').click();
  await expect(page.locator('app-producto app-mosaico').first()).toBeVisible();
  // A dialog still open could take the back press for itself, so the page must stand free first.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await telefono.atras();
  await expect(page.locator('app-producto')).toHaveCount(0);
  await expect(page).toHaveURL('/home');

  // Of the three presses at home, the second comes 2000 ms after the first, too late to close the
  // app, and counts as a first one again. The third follows at once and closes it. The page's
  // clock is moved forward, so the test does not really wait.
  await telefono.atras();
  await page.clock.fastForward(2000);
  await telefono.atras();
  expect(telefono.llamadas('App.exitApp')).toEqual([]);
  await telefono.atras();
  await expect.poll(() => telefono.llamadas('App.exitApp')).toHaveLength(1);
});

test('a scanner that is closed says nothing, and a scanned charge opens', async ({
  app,
  page,
  telefono,
}) => {
  await app.entrar(ana, { pagina: 'CompraQR' });
  await app.boton('Registrar Compra').click();
  await expect.poll(() => telefono.llamadas('CapacitorBarcodeScanner.scanBarcode')).toHaveLength(1);

  // Changed between the two presses: the first scan ends without a charge, and the button must
  // still work for another. The charge is the last part of the scanned text, after three others.
  telefono.respuestas['CapacitorBarcodeScanner.scanBarcode'] = {
    data: { ScanResult: `999|ayer|1|${cobroConQr}`, format: 0 },
  };
  await app.boton('Registrar Compra').click();
  await expect(page.getByText('$15,000.00').first()).toBeVisible();
});

test('who has refused their contacts reads so, and gets them once they allow it', async ({
  app,
  page,
  simulador,
  telefono,
}) => {
  const billetera = new EnLaBilletera(app, simulador);
  billetera.de().huella = idDelTelefono;
  await billetera.entrar('Transferencias', 'Envía entre ZUNA', 'Buscar en contactos o favoritos');
  await app.boton('Listar contactos').click();
  await expect(page.getByText('No pudimos leer tus contactos')).toBeVisible();

  const rosa = { contactId: '1', name: { display: 'Rosa' }, phones: [{ number: '3200000000' }] };
  // The second contact has neither name nor phones. It must not break the list nor show up in it,
  // so exactly one button is expected.
  telefono.respuestas['Contacts.getContacts'] = { data: { contacts: [rosa, { contactId: '2' }] } };
  await app.boton('Reintentar').click();
  await expect(page.getByRole('button', { name: 'Número:' })).toHaveText([/Rosa/]);
});

test('Enter in the amount hides the keyboard twice, and sends no form', async ({
  app,
  page,
  simulador,
  telefono,
}) => {
  await app.entrar(ana, { pagina: 'entrecuentasPage' });
  await app.elegir('Cuenta origen', /TIVRA AGIL/);
  await app.elegir('Cuenta destino', /TIVRA MAS/);
  await page.getByLabel('Monto').fill('1000');
  await expect(app.boton('CONTINUAR')).toBeEnabled();
  // Counted once the form is ready, so that the requests which filled it are not taken for one
  // sent by Enter.
  const antes = simulador.peticiones.length;
  await page.getByLabel('Monto').press('Enter');
  // Awaited before the checks for absence, which would pass at once if Enter had not been handled
  // yet.
  await expect.poll(() => telefono.llamadas('Keyboard.hide')).toHaveLength(2);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(simulador.peticiones).toHaveLength(antes);
});
