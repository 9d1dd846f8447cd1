// npm test: the unit tests and the browser tests.
//   npm test -- unidad [OPTIONS OF ng test]
//   npm test -- navegador [OPTIONS OF playwright test]
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buscarChromium } from './chromium';
import { construirApp } from './construir-app';

const [clase, ...opciones] = process.argv.slice(2);

if (clase !== 'navegador') correr('ng', ['test', ...opciones], { TZ: 'America/Bogota' });
if (clase !== 'unidad') await probarEnNavegador();

async function probarEnNavegador(): Promise<void> {
  const CHROMIUM = buscarChromium();
  // A folder of its own for each run, so that several can go on side by side.
  const carpeta = mkdtempSync(join(tmpdir(), 'velora-'));
  try {
    const APP = await construirApp('desarrollo', carpeta);
    correr('playwright', ['test', ...opciones], { APP, CHROMIUM });
  } finally {
    rmSync(carpeta, { recursive: true });
  }
}

function correr(programa: string, palabras: string[], entorno: Record<string, string>): void {
  const { status } = spawnSync('npx', [programa, ...palabras], {
    stdio: 'inherit',
    env: { ...process.env, ...entorno },
  });
  if (status !== 0) process.exitCode = 1;
}
