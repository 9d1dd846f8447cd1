import { spawn, type ChildProcess } from 'node:child_process';

/** Which settings and which kind of build, as angular.json names them. */
export type Construccion = 'simulador' | 'desarrollo' | 'ejemplo' | 'propios';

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
    {
      stdio: 'inherit',
      // Joins the many small files that always load together: they compress better, and come sooner.
      env: { ...process.env, NG_BUILD_OPTIMIZE_CHUNKS: '1' },
    },
  );

export const carpetaWeb = (carpeta: string): string => `${carpeta}/browser`;
