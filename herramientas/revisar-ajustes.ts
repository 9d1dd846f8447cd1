import { ajustes as ejemplo } from '../src/ajustes/ajustes.ejemplo';
import type { Ajustes } from '../src/ajustes/tipo';

/** What a real build gets along without: the first four are servers that no screen of it calls. */
const prescindibles = new Set([
  'UrlIpCliente',
  'UrlDatosPersonales',
  'UrlRegistraduria',
  'UrlRegistraduriaAlterna',
  'llaveMapas',
  'uuidLocal',
  'serialLocal',
]);

type Forma = [nombre: string, patron: RegExp];

const pagina: Forma = ['an https:// address', /^https:\/\/[\w.:-]+([/?]\S*)?$/];
/** The app puts paths after it. */
const servidor: Forma = [
  'an https:// address without a final slash',
  /^https:\/\/[\w.:-]+(\/[^\s/?#]+)*$/,
];

const formas: Partial<Record<string, Forma>> = {
  Url: servidor,
  UrlMarketplace: pagina,
  UrlIpCliente: pagina,
  UrlQR: pagina,
  UrlDatosPersonales: servidor,
  UrlRegistraduria: servidor,
  UrlRegistraduriaAlterna: servidor,
  UrlSorel: servidor,
  UrlSorelPSE: ['an https:// address with a query', /^https:\/\/[\w.:-]+[^\s?#]*\?[^\s#]+$/],
  UrlTivra: servidor,
  UrlFerrox: servidor,
  UrlFirmas: servidor,
  OrgUUID: ['32 upper-case hexadecimal digits', /^[\dA-F]{32}$/],
  cuentaCompensatoriaSorel: ['"(+57)" and ten digits, without a space', /^\(\+57\)\d{10}$/],
  Version: ['like 4.0 or 4.1.2', /^\d+(\.\d\d?){0,2}$/],
};

/** One sentence for each setting that the build would take, and that would fail the members. */
export const faltasDeAjustes = (ajustes: Ajustes): string[] =>
  Object.entries({ ...ejemplo, ...ajustes }).flatMap(([clave, valor]) => {
    if (typeof valor !== 'string') return [];
    if (valor === '' || valor === ejemplo[clave as keyof Ajustes]) {
      return prescindibles.has(clave) ? [] : [`${clave} is not filled in.`];
    }
    const [nombre, patron] = formas[clave] ?? [];
    return !patron || patron.test(valor) ? [] : [`${clave} must be ${nombre}.`];
  });
