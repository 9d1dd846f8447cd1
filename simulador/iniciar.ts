// npm start, and with --desarrollo npm run dev.
import { existsSync, rmSync } from 'node:fs';
import { setTimeout as pausa } from 'node:timers/promises';
import { carpetaWeb, compilar, construirApp } from '../herramientas/construir-app';
import { Simulador } from './simulador';

const recargar = process.argv.includes('--desarrollo');
const app = recargar
  ? await construirSiempre('dist/desarrollo')
  : await construirApp('simulador', 'dist/simulador');

const simulador = new Simulador({ app, recargar, puerto: Number(process.env['PORT'] ?? 4200) });
await simulador.iniciar();
simulador.banco.alEnviarCodigo = ({ username, codigo }) =>
  console.log(`Code for ${username}: ${codigo}`);

console.log(`
Velora is open at ${simulador.direccion}
`);

/** Builds at every change; gives the folder after the first build. */
async function construirSiempre(carpeta: string): Promise<string> {
  rmSync(carpeta, { recursive: true, force: true });
  compilar('desarrollo', carpeta, ['--watch']).on('exit', () => process.exit(1));
  while (!existsSync(`${carpetaWeb(carpeta)}/index.html`)) await pausa(200);
  return carpetaWeb(carpeta);
}
