// Runs one of the project's programs, after installing what it needs:
//   node herramientas/lanzar.mjs PROGRAM.ts [OPTIONS]
// Nothing may be installed yet, so this file gets along with Node's own modules.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { chdir } from 'node:process';
import { fileURLToPath } from 'node:url';

chdir(fileURLToPath(new URL('..', import.meta.url)));

const [mayor, menor] = process.versions.node.split('.').map(Number);
if (mayor < 20 || (mayor === 20 && menor < 19)) {
  console.error(`Velora needs Node 20.19 or newer; this is ${process.version}.`);
  process.exit(1);
}

if (!estaInstalado()) {
  console.log('Installing what the app is built with…');
  ejecutar('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}
ejecutar('node', ['--import', 'tsx', ...process.argv.slice(2)]);

/** npm leaves a copy of the lock file behind when it has installed everything. */
function estaInstalado() {
  const copia = 'node_modules/.package-lock.json';
  return existsSync(copia) && statSync(copia).mtimeMs >= statSync('package-lock.json').mtimeMs;
}

function ejecutar(orden, palabras) {
  const { status } = spawnSync(orden, palabras, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
