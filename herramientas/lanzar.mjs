// Runs one of the project's programs, after installing what it needs:
//   node herramientas/lanzar.mjs PROGRAM.ts [OPTIONS]
// Nothing may be installed yet, so this file gets along with Node's own modules.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, dirname, resolve } from 'node:path';
import { chdir, env } from 'node:process';
import { fileURLToPath } from 'node:url';

chdir(fileURLToPath(new URL('..', import.meta.url)));

const [mayor, menor] = process.versions.node.split('.').map(Number);
if (mayor < 20 || (mayor === 20 && menor < 19)) {
  console.error(`Velora needs Node 20.19 or newer; this is ${process.version}.`);
  process.exit(1);
}

instalar('.', 'Installing what the app is built with…');
// Tools that only one program needs are a package of their own, in that program's folder.
const suCarpeta = dirname(process.argv[2]);
if (existsSync(`${suCarpeta}/package-lock.json`)) {
  instalar(suCarpeta, `Installing the tools of ${suCarpeta}…`);
}
// The tools need a newer Node than many machines have, so the project brings its own.
env.PATH = resolve('node_modules/.bin') + delimiter + env.PATH;
ejecutar('node', ['--import', 'tsx', ...process.argv.slice(2)]);

function instalar(carpeta, aviso) {
  if (estaInstalado(carpeta)) return;
  console.log(aviso);
  ejecutar('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], carpeta);
}

/** npm leaves a copy of the lock file behind when it has installed everything. */
function estaInstalado(carpeta) {
  const copia = `${carpeta}/node_modules/.package-lock.json`;
  const original = `${carpeta}/package-lock.json`;
  return existsSync(copia) && statSync(copia).mtimeMs >= statSync(original).mtimeMs;
}

function ejecutar(orden, palabras, cwd = '.') {
  const { status } = spawnSync(orden, palabras, { stdio: 'inherit', cwd });
  if (status !== 0) process.exit(status ?? 1);
}
