import { expect, test } from '@playwright/test';
import { ponerPolitica } from '../herramientas/politica';
import { ajustes } from '../src/ajustes/ajustes.ejemplo';

function politica(llaveMapas: string): string[] {
  const pagina = `<meta http-equiv="Content-Security-Policy" content="default-src 'none'"`;
  return /content="(.*)"/.exec(ponerPolitica(pagina, { ...ajustes, llaveMapas }))![1]!.split('; ');
}

test('a build without a key for the maps admits none of their servers', () => {
  expect(politica('').join()).not.toMatch(/google|gstatic|worker-src/);
});

test('a build with one admits their scripts, and still none from the page itself', () => {
  expect(politica('llave')).toContain(
    "script-src 'self' https://maps.googleapis.com https://maps.gstatic.com",
  );
});

test('pictures may come from the cooperative’s own server', () => {
  expect(politica('').find((una) => una.startsWith('img-src'))).toContain(ajustes.Url);
});
