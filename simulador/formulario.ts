import type { Request } from 'express';

/**
 * The parts of a multipart form, in their order: a text as the record that it holds, a file with its content
 * in base 64.
 */
export function leerFormulario(request: Request): Record<string, unknown> {
  const [, limite] = /boundary=(.+)$/.exec(request.get('Content-Type') ?? '') ?? [];
  // In this encoding a character is a byte.
  const partes = (request.body as Buffer).toString('latin1').split(`--${limite}`).slice(1, -1);
  return Object.fromEntries(partes.map(leerParte));
}

function leerParte(parte: string): [nombre: string, valor: unknown] {
  const corte = parte.indexOf('\r\n\r\n');
  const cabecera = Buffer.from(parte.slice(0, corte), 'latin1').toString();
  const contenido = Buffer.from(parte.slice(corte + 4, -2), 'latin1');
  const [, nombre = '', archivo] = /name="([^"]*)"(?:; filename="([^"]*)")?/.exec(cabecera) ?? [];
  return archivo === undefined
    ? [nombre, JSON.parse(contenido.toString())]
    : [
        nombre,
        { nombre: archivo, bytes: contenido.length, contenido: contenido.toString('base64') },
      ];
}
