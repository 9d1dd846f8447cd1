import type { Ajustes } from '../src/ajustes/tipo';

const lugar = '<meta http-equiv="Content-Security-Policy" content="default-src \'none\'"';

/** Writes into the start page that the app may talk to the servers of these settings, and no others. */
export function ponerPolitica(pagina: string, ajustes: Ajustes): string {
  if (!pagina.includes(lugar)) throw new Error('index.html has no place for its security policy.');
  return pagina.replace(
    lugar,
    `<meta http-equiv="Content-Security-Policy" content="${politica(ajustes)}"`,
  );
}

function politica(ajustes: Ajustes): string {
  const servidores = [
    ajustes.Url,
    ajustes.UrlDatosPersonales,
    ajustes.UrlRegistraduria,
    ajustes.UrlRegistraduriaAlterna,
    ajustes.UrlIpCliente,
    ajustes.UrlSorel,
    ajustes.UrlFerrox,
    ajustes.UrlFirmas,
    ajustes.UrlMapas,
  ];
  return [
    "default-src 'none'",
    // The one script from outside, by its whole address.
    `script-src 'self' ${ajustes.UrlMapas.split('?')[0]}`,
    // Angular's components bring their styles along.
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self'",
    `img-src 'self' data: blob: ${origen(ajustes.UrlQR)} ${origen(ajustes.UrlMapas)}`,
    `connect-src 'self' ${[...new Set(servidores.map(origen))].join(' ')}`,
    "base-uri 'self'",
    "form-action 'none'",
  ].join('; ');
}

const origen = (direccion: string) => new URL(direccion).origin;
