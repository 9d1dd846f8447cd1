import { construirConfiguracion } from '@app/commons/config/configuracion';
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

type Fuentes = Partial<Record<`${string}-src`, string[]>>;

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
  ];
  const propias: Fuentes = {
    'default-src': ["'none'"],
    'script-src': ["'self'"],
    // Angular's components bring their styles along.
    'style-src': ["'self'", "'unsafe-inline'"],
    'font-src': ["'self'"],
    // The back end's texts and announcements show pictures from its own server.
    'img-src': ["'self'", 'data:', 'blob:', origen(ajustes.Url), origen(ajustes.UrlQR)],
    'connect-src': ["'self'", ...servidores.filter(Boolean).map(origen)],
  };
  const mapas = ajustes.llaveMapas ? deLosMapas(construirConfiguracion(ajustes).UrlMapas) : {};
  const directivas = (Object.keys({ ...propias, ...mapas }) as (keyof Fuentes)[]).map((nombre) =>
    [nombre, ...new Set([...(propias[nombre] ?? []), ...(mapas[nombre] ?? [])])].join(' '),
  );
  return [...directivas, "base-uri 'self'", "form-action 'none'"].join('; ');
}

/** What the maps script fetches. Its maker's example also admits inline scripts and `eval`; we don't. */
function deLosMapas(guion: string): Fuentes {
  const servidores = ['googleapis', 'gstatic', 'google', 'googleusercontent'].map(
    (dominio) => `https://*.${dominio}.com`,
  );
  return {
    'script-src': [origen(guion), 'https://maps.gstatic.com'],
    'style-src': ['https://fonts.googleapis.com'],
    'font-src': ['https://fonts.gstatic.com'],
    'img-src': servidores,
    'connect-src': servidores,
    'worker-src': ['blob:'],
  };
}

const origen = (direccion: string) => new URL(direccion).origin;
