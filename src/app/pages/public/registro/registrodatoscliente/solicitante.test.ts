import { esCorreoDeRegistro, esNumeroDelTipo } from './solicitante';

describe('what a newcomer types', () => {
  it.each<[numero: string, tipo: number, mask: string | undefined, valido: boolean]>([
    ['123456789012345', 1, undefined, true],
    ['1234567890123456', 1, undefined, false],
    ['12a', 1, undefined, false],
    ['AB123', 4, '[A-Z]{2}[0-9]+', true],
    ['xAB123', 4, '[A-Z]{2}[0-9]+', false],
    ['123x', 4, '[0-9]+|[A-Z]+', false],
    ['', 4, '[0-9]*', false],
    ['AB123', 5, '[A-Z]{2}[0-9]+', false],
    ['123', 5, '[A-Z]{2}[0-9]+', true],
    ['123', 4, '[0-9', true],
  ])('%j is a number of type %d with the mask %s: %s', (numero, id, mask, valido) => {
    const tipo = { adIdentificationtypeId: id, code: '1', name: '', mask };
    expect(esNumeroDelTipo(numero, tipo)).toBe(valido);
  });

  it.each([
    ['Ana.rios+banco@correo.com', true],
    ['an@mi-correo.com.co', true],
    ['a@correo.com', false],
    ['ana.@correo.com', false],
    ['ana@correo', false],
    ['ana@uno.dos.com.co', false],
    ['ana@correo.com.c', false],
  ])('%j is an e-mail address: %s', (correo, valido) => {
    expect(esCorreoDeRegistro(correo)).toBe(valido);
  });
});
