/*
 * Checks the public pages that inform about the app, its contacts and frequent questions, all
 * without signing in. Settings and texts are changed in the simulator before the page loads, and
 * the tests compare the complete list of entries or cards, so an extra one fails as well as a
 * missing one.
 */
import { lista } from '../simulador/esquemas';
import { expect, test } from './soporte/prueba';

const textos = 'admtextodet/listarAdmTextoDetPublico-service';

test('the side menu leads to what app this is, with no more of the phone’s identifier than its end', async ({
  app,
  page,
}) => {
  await page.goto('/');
  await app.boton('Menú').click();
  await app.boton('Acerca de').click();
  // Only the end of the phone's identifier may follow the XXX.
  await expect(page.getByRole('definition')).toHaveText([
    '4.0',
    'Android',
    'Android',
    'XXX-7d2468',
    'Velora Navegador',
    'Velora',
    '14',
  ]);
  await app.boton('Volver').click();
  await expect(page).toHaveURL(/login/);
});

test('a release build for trials says so, and nothing of the phone', async ({
  page,
  simulador,
}) => {
  // Set before the page is opened. With these settings two entries remain, and neither the model
  // nor the identifier is among them.
  simulador.ajustar({ production: true, dispositivoLocal: true, Estado: 'PB' });
  await page.goto('/public-routing/acercade');
  await expect(page.getByRole('definition')).toHaveText(['4.0 PB - b1', 'Android PB']);
});

test('the contact texts keep their order and their formatting, and run nothing', async ({
  page,
  simulador,
}) => {
  // The first text mixes formatting with a script. The bold type has to stay, while the script
  // goes together with its text, so the card reads just Línea.
  simulador
    .en(textos)
    .responder(
      lista([{ contenido: '<b>Línea</b><script>alert(1)</script>' }, { contenido: 'Correo' }]),
    );
  await page.goto('/contactanos');
  await expect(page.getByRole('article')).toHaveText(['Línea', 'Correo']);
  await expect(page.locator('article b')).toBeVisible();
  await expect(page.locator('article script')).toHaveCount(0);
});

test('each frequent question has a card, and a refusal gives none', async ({ page, simulador }) => {
  await page.goto('/preguntasfrecuentes');
  await expect(page.getByRole('article')).toHaveText([/usuario/, /contraseña/, /otro celular/]);

  // The refusal carries a card all the same. ERROR comes after the spread and so replaces the
  // result that lista gives.
  simulador.en(textos).responder({ ...lista([{ contenido: 'Viejo' }]), resultado: 'ERROR' });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'VELORA APP' })).toBeVisible();
  // Without this wait, zero cards could simply mean that the page is still loading.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(page.getByRole('article')).toHaveCount(0);
});
