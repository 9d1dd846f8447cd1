import type { Locator } from '@playwright/test';
import { valentina } from '../simulador/datos/billeteras';
import { ana, tienda } from './soporte/app';
import { irA } from './soporte/direccion';
import { expect, test } from './soporte/prueba';

const azul = 'rgb(27, 58, 140)';

for (const [pagina, conZoom] of [
  ['entrecuentasPage', true],
  ['home', false],
] as const) {
  test(`a window of ${pagina} ${conZoom ? 'grows out of' : 'slides over'} the page`, async ({
    app,
    page,
  }) => {
    await app.entrar(ana, { pagina });
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await page.evaluate(
      () => void window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Aviso' }),
    );
    await expect(app.mensaje('Aviso')).toBeVisible();
    const formas = await page.locator('ion-modal .modal-wrapper').evaluate((caja) =>
      caja
        .getAnimations()
        .flatMap(({ effect }) => (effect as KeyframeEffect).getKeyframes())
        .map((cuadro) => cuadro['transform']),
    );
    expect(formas[0]).toMatch(conZoom ? 'scale(0.1)' : 'translateY');
  });
}

test('the logo is dark on a merchant’s yellow, and white again for the next client', async ({
  app,
  page,
}) => {
  const logo = page.locator('header img:visible');
  await app.entrar(tienda, { pagina: 'ventaPage' });
  await expect(logo).toHaveCSS('filter', /brightness/);
  await irA(page, '/login');
  await app.enviarIngreso(valentina);
  await expect(page).toHaveURL('/home');
  await expect(logo).toHaveCSS('filter', 'none');
});

test('an agent’s page is green although the member’s record says client', async ({ app, page }) => {
  await app.ingresar('3006660101');
  await expect(page).toHaveURL('/ProductolumiraPage');
  await irA(page, '/consignacioncorresponsal');
  await expect(page.locator('app-consignacioncorresponsal header')).toHaveCSS(
    'background-color',
    'rgb(14, 124, 102)',
  );
});

test('the date wheel of a wallet page is blue', async ({ app, page }) => {
  await app.ingresar(valentina);
  await expect(page).toHaveURL('/home');
  await page.getByRole('button', { name: 'Cancelar' }).first().click();
  await irA(page, '/consulta-movimientos');
  await page.getByRole('button', { name: 'Fecha inicial' }).click();
  await expect(page.locator('ion-picker-column-option.option-active').first()).toHaveCSS(
    'color',
    azul,
  );
});

test('nothing to tap lies under an iPhone’s home indicator', async ({ app, page }) => {
  const margen = async (control: Locator) => {
    await expect(control).toBeInViewport();
    const { y, height } = (await control.boundingBox())!;
    return page.viewportSize()!.height - y - height;
  };
  await page.setViewportSize({ width: 360, height: 480 });
  await app.entrar(ana, { pagina: 'solicitud-credito' });
  await page.addStyleTag({ content: 'html { --ion-safe-area-bottom: 34px !important }' });
  expect(await margen(page.locator('ion-footer ion-button').last())).toBeGreaterThanOrEqual(34);

  await page.clock.fastForward(1000);
  await app.boton('Menú').click();
  await page
    .locator('app-menu-sesion ion-content')
    .evaluate((contenido: HTMLIonContentElement) => contenido.scrollToBottom());
  expect(await margen(app.boton('Cerrar sesión'))).toBeGreaterThanOrEqual(33);
});

test.describe('on a small phone in English', () => {
  test.use({ locale: 'en-US', viewport: { width: 360, height: 740 } });

  const renglones = (texto: Locator) =>
    texto.evaluate((elemento) => {
      const rango = document.createRange();
      rango.selectNodeContents(elemento);
      return new Set([...rango.getClientRects()].map(({ top }) => top)).size;
    });

  test('a day of issue is shown with its month in letters', async ({ app, page }) => {
    await app.entrar(ana, {
      pagina: 'registro-amparados',
      parametros: { numeroProducto: '"40100528213"' },
    });
    await page.getByLabel('Fecha expedición').fill('2005-03-04');
    await expect(page.getByText('04/Mar/2005')).toBeVisible();
  });

  test('a large amount stays on one line', async ({ app, page }) => {
    const producto = {
      tipoLinea: 'PR',
      numeroProducto: '50100031284',
      valorAprobado: 125_000_000_000,
      saldo: 125_000_000_000,
    };
    await app.entrar(ana, {
      pagina: 'producto/detalle-producto',
      parametros: { detalleProducto: JSON.stringify(producto) },
    });
    expect(await renglones(page.getByText('$125,000,000,000.00').first())).toBe(1);
  });
});
