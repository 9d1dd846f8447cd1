import { spawn, type ChildProcess } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { Ajustes } from '../src/ajustes/tipo';
import { ponerPolitica } from './politica';
import { faltasDeAjustes } from './revisar-ajustes';

/** Which settings and which kind of build, as angular.json names them. */
export type Construccion = 'simulador' | 'desarrollo' | 'ejemplo' | 'propios';

/** Builds for the cooperative's own servers, or with --ejemplo for the example's. Gives the settings. */
export async function construirParaServidores(): Promise<Ajustes> {
  const construccion = process.argv.includes('--ejemplo') ? 'ejemplo' : 'propios';
  const archivo = `src/ajustes/ajustes.${construccion}.ts`;
  if (!existsSync(archivo)) {
    console.error(`${archivo} is missing. Copy ajustes.ejemplo.ts there and fill in your servers.`);
    process.exit(1);
  }

  const { ajustes } = (await import(`../${archivo}`)) as { ajustes: Ajustes };
  const faltas = construccion === 'propios' ? faltasDeAjustes(ajustes) : [];
  if (faltas.length > 0) {
    console.error([`Nothing was built. In ${archivo}:`, ...faltas].join('\n  '));
    process.exit(1);
  }

  const carpeta = await construirApp(construccion, 'dist/velora');
  const pagina = `${carpeta}/index.html`;
  writeFileSync(pagina, ponerPolitica(readFileSync(pagina, 'utf8'), ajustes));
  return ajustes;
}

/** Builds the app into a folder and gives the place of its start page. */
export async function construirApp(construccion: Construccion, carpeta: string): Promise<string> {
  const proceso = compilar(construccion, carpeta, []);
  const codigo = await new Promise((terminado) => proceso.on('exit', terminado));
  if (codigo !== 0) process.exit(1);
  return carpetaWeb(carpeta);
}

export const compilar = (
  construccion: Construccion,
  carpeta: string,
  opciones: string[],
): ChildProcess =>
  spawn(
    'npx',
    ['ng', 'build', '--configuration', construccion, '--output-path', carpeta, ...opciones],
    { stdio: 'inherit' },
  );

export const carpetaWeb = (carpeta: string): string => `${carpeta}/browser`;
