import { expect, test as base, type ConsoleMessage } from '@playwright/test';
import { Simulador } from '../../simulador/simulador';
import { App } from './app';

interface Cosas {
  /** The simulated back end, as newly started. */
  simulador: Simulador;
  app: App;
}

interface CosasDelProceso {
  /** Folder of the built app. */
  construida: string;
  servidor: Simulador;
}

export const test = base.extend<Cosas, CosasDelProceso>({
  construida: [process.env['APP'] ?? 'dist/desarrollo/browser', { scope: 'worker', option: true }],

  servidor: [
    async ({ construida }, use) => {
      const servidor = new Simulador({ app: construida });
      await servidor.iniciar();
      await use(servidor);
      servidor.detener();
    },
    { scope: 'worker' },
  ],

  simulador: async ({ servidor }, use) => {
    servidor.reiniciar();
    await use(servidor);
    expect(servidor.faltas, 'requests that the back end would not understand').toEqual([]);
  },

  baseURL: async ({ simulador }, use) => use(simulador.direccion),

  app: async ({ page, simulador }, use) => use(new App(page, simulador)),

  page: async ({ page }, use) => {
    const errores: string[] = [];
    page.on('pageerror', (error) => errores.push(error.stack ?? error.message));
    page.on('console', (linea) => {
      if (esError(linea)) errores.push(`${linea.text()} ${linea.location().url}`);
    });
    // Dialogs come and go at once.
    await page.addInitScript('window.Ionic = { config: { animated: false } }');
    await page.addInitScript(unaPaginaALaVez);
    await page.clock.install();
    await use(page);
    expect(errores, 'errors in the browser').toEqual([]);
  },
});

export { expect };

/** Failures of the back end are given on purpose, and the app may log what it has dealt with. */
function esError(linea: ConsoleMessage): boolean {
  if (linea.type() !== 'error' || linea.text().startsWith('►')) return false;
  const fallaPedida =
    linea.text().startsWith('Failed to load resource') &&
    !/\.(js|css|svg|png|gif|json)$/.test(linea.location().url);
  return !fallaPedida;
}

/**
 * While one page gives way to another the framework keeps both for some frames, in which a test would
 * find each of their common buttons twice.
 */
function unaPaginaALaVez(): void {
  const hoja = new CSSStyleSheet();
  hoja.replaceSync(
    'ion-router-outlet > .ion-page:has(~ .ion-page:not(.ion-page-hidden)) { visibility: hidden }',
  );
  document.adoptedStyleSheets.push(hoja);
}
