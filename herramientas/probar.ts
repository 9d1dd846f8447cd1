// npm test: the unit tests and the browser tests.
//   npm test -- unidad [OPTIONS OF ng test]
//   npm test -- navegador [OPTIONS OF playwright test]
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buscarChromium } from './chromium';
import { construirApp, type Construccion } from './construir-app';

const [clase, ...opciones] = process.argv.slice(2);

if (clase !== 'navegador') correr('ng', ['test', ...opciones], { TZ: 'America/Bogota' });
if (clase !== 'unidad') await probarEnNavegador();

async function probarEnNavegador(): Promise<void> {
  const CHROMIUM = buscarChromium();
  // A folder of its own for each run, so that several can go on side by side.
  const carpeta = mkdtempSync(join(tmpdir(), 'velora-'));
  try {
    const construir = (una: Construccion) => construirApp(una, join(carpeta, una));
    const enDesarrollo = construir('desarrollo');
    const APP_OPTIMIZADA = pruebaLaOptimizada() ? await construir('simulador') : '';
    correr('playwright', ['test', ...opciones], {
      APP: await enDesarrollo,
      APP_OPTIMIZADA,
      CHROMIUM,
    });
  } finally {
    rmSync(carpeta, { recursive: true });
  }
}

/** Whether this run has a test for the optimised build, which is made beside the other one. */
function pruebaLaOptimizada(): boolean {
  const palabras = ['playwright', 'test', ...opciones, '--list', '--reporter=list'];
  return spawnSync('npx', palabras, { encoding: 'utf8' }).stdout.includes('optimizada.spec.ts');
}

function correr(programa: string, palabras: string[], entorno: Record<string, string>): void {
  const { status } = spawnSync('npx', [programa, ...palabras], {
    stdio: 'inherit',
    env: { ...process.env, ...entorno },
  });
  if (status !== 0) process.exitCode = 1;
}
