/*
 * Checks in a real browser what the pages look like: window animations, colours, safe margins,
 * line breaks and whether controls stay within the screen. Most tests open a page through the app
 * helper, then read computed styles or measured boxes instead of comparing pictures. Groups of
 * tests that need another locale, a small viewport or larger text set it for themselves, so the
 * others keep the defaults.
 */
import type { Locator } from '@playwright/test';
import { valentina } from '../simulador/datos/billeteras';
import { ana, tienda } from './soporte/app';
import { EnLaBilletera } from './soporte/billetera';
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
    // With no window left over from the sign-in, the locator below can match only the one that is
    // opened here.
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await page.evaluate(
      () => void window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Aviso' }),
    );
    await expect(app.mensaje('Aviso')).toBeVisible();
    // Reads the keyframes of the animation itself, so the result does not depend on the moment at
    // which the window is looked at.
    const formas = await page.locator('ion-modal .modal-wrapper').evaluate((caja) =>
      caja
        .getAnimations()
        .flatMap(({ effect }) => (effect as KeyframeEffect).getKeyframes())
        .map((cuadro) => cuadro['transform']),
    );
    // The first keyframe is where the window starts: at a tenth of its size when it grows, or
    // shifted vertically when it slides.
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
  // The browser page stays the same between the two clients, so a filter left behind by the
  // merchant would show at the end.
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
  // Gives the space between the bottom of a control and the bottom of the screen: in a window 480
  // high, a button at 400 with a height of 40 leaves 40.
  const margen = async (control: Locator) => {
    await expect(control).toBeInViewport();
    const { y, height } = (await control.boundingBox())!;
    return page.viewportSize()!.height - y - height;
  };
  await page.setViewportSize({ width: 360, height: 480 });
  await app.entrar(ana, { pagina: 'solicitud-credito' });
  // The test browser has no home indicator, so Ionic's variable for the bottom margin is forced to
  // 34 pixels.
  await page.addStyleTag({ content: 'html { --ion-safe-area-bottom: 34px !important }' });
  expect(await margen(page.locator('ion-footer ion-button').last())).toBeGreaterThanOrEqual(34);

  await page.clock.fastForward(1000);
  await app.boton('Menú').click();
  // The promise of the scroll is returned to evaluate, so the button is measured only after the
  // scroll has ended.
  await page
    .locator('app-menu-sesion ion-content')
    .evaluate((contenido: HTMLIonContentElement) => contenido.scrollToBottom());
  expect(await margen(app.boton('Cerrar sesión'))).toBeGreaterThanOrEqual(33);
});

test.describe('on a small phone in English', () => {
  test.use({ locale: 'en-US', viewport: { width: 360, height: 740 } });

  // Counts the lines a text takes up by the distinct top edges of its rectangles: a text wrapped
  // once gives two tops, hence 2.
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
    // The day stays in front although the locale is American: 2005-03-04 is the fourth of March.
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

test('a receipt longer than the screen opens at its heading, with its button in sight', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await app.entrar(ana);
  await page.evaluate(() => {
    // Thirty rows are enough to make the receipt taller than the 640 pixels of the screen.
    const datos = Array.from({ length: 30 }, (_, dato) => ({
      titulo_dato: `Dato ${dato}`,
      informacion_dato: '1',
    }));
    const Lista = [{ titulo_lista: 'Resumen', datos }];
    void window.puerta!.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo: 'Recibo', Lista });
  });
  // Focusing a button that lies out of sight would scroll to it, and the heading checked below
  // would then leave the screen.
  await app.boton('Aceptar').focus();
  await expect(app.boton('Aceptar')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('heading', { name: 'Recibo' })).toBeInViewport({ ratio: 1 });
});

test('a window taller than the screen can be scrolled, and its button stays in sight', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 420 });
  await app.entrar(ana, { pagina: 'historial-pagos-consignaciones' });
  await app.boton('BUSCAR').click();
  await app.boton('DETALLES').first().click();
  await expect(app.boton('VOLVER')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('heading', { name: 'Datos del Pagador' })).toBeInViewport();
  const ultimo = page.locator('app-alert-datos-pagador dd').last();
  // Shows that the content really overflows; without this, the scroll below would prove nothing.
  await expect(ultimo).not.toBeInViewport();
  await ultimo.scrollIntoViewIfNeeded();
  await expect(ultimo).toBeInViewport();
});

test.describe('with larger text on a small phone', () => {
  test.use({ viewport: { width: 360, height: 740 } });

  test.beforeEach(async ({ page }) => {
    // An init script runs before the page's own scripts on every load, so the larger text is there
    // from the first layout.
    await page.addInitScript(() => {
      const hoja = new CSSStyleSheet();
      hoja.replaceSync('html, body { text-size-adjust: 130% !important }');
      document.adoptedStyleSheets.push(hoja);
    });
  });

  /** Fails if the text is cut off, or broken inside a word. */
  const esperarEntero = (texto: Locator) =>
    expect
      .poll(() =>
        texto.evaluate((elemento) => {
          // Takes the first child with visible text; the ranges below need a text node for their
          // offsets to count characters.
          const [nodo] = [...elemento.childNodes].filter((hijo) => hijo.textContent?.trim());
          const palabras = [...nodo!.textContent!.matchAll(/\S+/g)];
          // A word on one line has one rectangle, while a word split over two lines has two and is
          // reported.
          const rotas = palabras.filter(({ 0: palabra, index }) => {
            const rango = document.createRange();
            rango.setStart(nodo!, index);
            rango.setEnd(nodo!, index + palabra.length);
            return rango.getClientRects().length > 1;
          });
          const cortado = elemento.scrollWidth > elemento.clientWidth;
          // Returning the broken words rather than a yes or no makes a failure show which ones
          // they are; an empty list means the text is whole.
          return [...rotas.map(String), ...(cortado ? ['cut off'] : [])];
        }),
      )
      .toEqual([]);

  // The limit of 360 is the viewport width set for this group, so the two must change together.
  const esperarQueQuepa = async (control: Locator) => {
    const { x, width } = (await control.boundingBox())!;
    expect(x + width).toBeLessThanOrEqual(360);
  };

  test('the sign-in page is no wider than the phone', async ({ app, page }) => {
    await page.goto('/');
    await esperarQueQuepa(app.boton('Ingresar'));
  });

  test('a number beside a long label is whole', async ({ app, page }) => {
    await app.entrar(ana, { pagina: 'datos-personales' });
    await esperarEntero(page.getByText('52112233', { exact: true }));
  });

  test('so are a chosen account and the buttons that confirm it', async ({
    app,
    page,
    simulador,
  }) => {
    const billetera = new EnLaBilletera(app, simulador);
    await billetera.entrar('Recarga', 'Mi Entidad');
    await app.elegir('Entidad', /velora/i);
    await app.elegir('Producto', /40100731015/);
    await esperarEntero(page.locator('.select-text', { hasText: '40100731015' }));

    await page.getByLabel('Monto').fill('50000');
    await app.boton('RECARGAR').click();
    // The buttons measured below belong to the step after the code, so the code has to be given
    // first.
    await billetera.darCodigo();
    await esperarEntero(page.locator('ion-button', { hasText: 'CONFIRMAR' }));
    await esperarQueQuepa(app.boton('CONFIRMAR'));
  });
});
