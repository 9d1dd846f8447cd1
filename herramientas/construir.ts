// npm run build: the app for the cooperative's own servers, or with --ejemplo for the example's.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { construirApp } from './construir-app';
import { ponerPolitica } from './politica';
import type { Ajustes } from '../src/ajustes/tipo';

const construccion = process.argv.includes('--ejemplo') ? 'ejemplo' : 'propios';
const archivo = `src/ajustes/ajustes.${construccion}.ts`;
if (!existsSync(archivo)) {
  console.error(`${archivo} is missing. Copy ajustes.ejemplo.ts there and fill in your servers.`);
  process.exit(1);
}

const carpeta = await construirApp(construccion, 'dist/velora');
const { ajustes } = (await import(`../${archivo}`)) as { ajustes: Ajustes };
const pagina = `${carpeta}/index.html`;
writeFileSync(pagina, ponerPolitica(readFileSync(pagina, 'utf8'), ajustes));
