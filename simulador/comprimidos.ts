import type { RequestHandler } from 'express';
import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Serves the app's programs compressed beforehand, as a web server does, and not anew for each visit. */
export function comprimidos(carpeta: string): RequestHandler {
  const guardados = new Map<string, Buffer>();
  return ({ path }, response, next) => {
    // They all lie in the folder itself.
    const nombre = basename(path);
    const archivo = join(carpeta, nombre);
    if (!nombre.endsWith('.js') || path !== `/${nombre}` || !existsSync(archivo)) return next();
    const comprimido = guardados.get(nombre) ?? gzipSync(readFileSync(archivo));
    guardados.set(nombre, comprimido);
    response.type('js').set('Content-Encoding', 'gzip').send(comprimido);
  };
}
