/*
 * Pins down which JSON texts pass as a record of a given `Forma`. A text is taken whole or not at
 * all: what does not fit gives undefined rather than an exception.
 */
import { leerRegistro, leerRegistros, type Forma } from './forma';

/**
 * As the rows show, "valor" takes 1 as well as "1", and "texto?" lets a member be missing or null.
 */
const forma: Forma<{ numero: string; id: number; alias?: string }> = {
  numero: 'texto',
  id: 'valor',
  alias: 'texto?',
};

describe('a record that came by the address', () => {
  it.each<[caso: string, texto: string | null, sirve: boolean]>([
    ['is taken with members that the page does not know', '{"numero":"1","id":1,"x":[]}', true],
    ['is taken with its id as a text', '{"numero":"1","id":"1","alias":null}', true],
    ['is refused with a number for a text', '{"numero":123456,"id":1}', false],
    ['is refused with a record for an id', '{"numero":"1","id":{}}', false],
    [
      'is refused with an optional member of another type',
      '{"numero":"1","id":1,"alias":7}',
      false,
    ],
    ['is refused with an empty member that is needed', '{"numero":"","id":1}', false],
    ['is refused when it is a list', '[]', false],
    ['is refused when it is cut off', '{"numero":', false],
    ['is refused when it is not there', null, false],
  ])('%s', (_caso, texto, sirve) => {
    // Parses only in rows that pass, since the cut-off text would throw here. Comparing with the
    // whole parsed record shows that unknown members such as `x` are kept.
    expect(leerRegistro(texto, forma)).toEqual(sirve ? JSON.parse(texto!) : undefined);
  });

  it('spoils its list when it is broken', () => {
    expect(leerRegistros('[{"numero":"1","id":1}]', forma)).toHaveLength(1);
    expect(leerRegistros('[{"numero":"1","id":1},null]', forma)).toBeUndefined();
  });
});
