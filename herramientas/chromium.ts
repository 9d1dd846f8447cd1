import { spawnSync } from 'node:child_process';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

/** The Chromium that the browser tests run in, installed now if the machine has none. */
export function buscarChromium(): string {
  const encontrado = process.env['CHROMIUM'] || enLaRuta() || delInstalador() || instalar();
  if (encontrado) return encontrado;
  console.error(
    'The browser tests need Chromium, and none could be found or installed. ' +
      'Install it, or name its program in the environment variable CHROMIUM.',
  );
  process.exit(1);
}

function instalar(): string | undefined {
  console.log('The browser tests need Chromium. Installing it, with apt-get if Playwright cannot…');
  const descargado = correr('npx', 'playwright', 'install', 'chromium') && delInstalador();
  return descargado || (deLaDistribucion() ? enLaRuta() : undefined);
}

/** The one without a window comes first: it opens a page in half the time. */
function enLaRuta(): string | undefined {
  const carpetas = (process.env['PATH'] ?? '').split(delimiter);
  return ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome']
    .flatMap((nombre) => carpetas.map((carpeta) => join(carpeta, nombre)))
    .find(arranca);
}

/** Where Playwright's own installer puts it. */
function delInstalador(): string | undefined {
  const programa = chromium.executablePath();
  return arranca(programa) ? programa : undefined;
}

/**
 * Not every distribution packs the one without a window. Of all that it recommends the tests need one
 * font, which stands in for Arial: the default one is wider, and would wrap the texts differently.
 */
const deLaDistribucion = (): boolean =>
  correr('apt-get', 'update') &&
  ['chromium-headless-shell', 'chromium'].some((paquete) =>
    correr('apt-get', 'install', '-y', '--no-install-recommends', paquete, 'fonts-liberation'),
  );

/** A program can be there and lack the libraries of the system that it needs. */
const arranca = (programa: string): boolean =>
  spawnSync(programa, ['--version'], { stdio: 'ignore' }).status === 0;

const correr = (orden: string, ...palabras: string[]): boolean =>
  spawnSync(orden, palabras, { stdio: 'inherit' }).status === 0;
