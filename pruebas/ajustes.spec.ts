/*
 * Runs the settings check over one sound set of settings and over copies of it that each carry a
 * single bad value. The sound set must give no complaint and must also yield a content policy that
 * names its server. Each copy must give exactly one complaint, so a check that is too strict or
 * too lax fails here.
 */
import { expect, test } from '@playwright/test';
import { ponerPolitica } from '../herramientas/politica';
import { faltasDeAjustes } from '../herramientas/revisar-ajustes';
import { ajustes as ejemplo } from '../src/ajustes/ajustes.ejemplo';
import { ajustesSimulados } from '../src/ajustes/ajustes.simulador';

const buenos = {
  ...ajustesSimulados('https://banco.test', 'https://afuera.test'),
  llaveMapas: '',
  UrlRegistraduria: '',
};

test('a build may leave out what no screen of it needs', () => {
  expect(faltasDeAjustes(buenos)).toEqual([]);
  const lugar = `<meta http-equiv="Content-Security-Policy" content="default-src 'none'"`;
  expect(ponerPolitica(lugar, buenos)).toContain("connect-src 'self' https://banco.test");
});

for (const [caso, malos] of [
  ['an empty setting', { lineaAtencion: '' }],
  ['an untouched server of the example', { UrlTivra: ejemplo.UrlTivra }],
  ['a server without a certificate', { Url: 'http://banco.test' }],
  ['a slash that paths would double', { UrlFerrox: 'https://afuera.test/autorizador/' }],
  ['a portal whose address has no query', { UrlSorelPSE: 'https://pse.test/mppse/' }],
  ['a compensating account with a space', { cuentaCompensatoriaSorel: '(+57) 3000000001' }],
  ['a version that the stores refuse', { Version: '4.1-beta' }],
] as const) {
  test(`${caso} is named before anything is built`, () => {
    // Each case holds one key, so that key's name must appear in the one message; a second message
    // would break the equality.
    const [clave] = Object.keys(malos);
    expect(faltasDeAjustes({ ...buenos, ...malos })).toEqual([expect.stringContaining(clave!)]);
  });
}
