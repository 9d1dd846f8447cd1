import { esAprobacion, esRechazo, leerLista, type Respuesta } from './respuesta';

describe('an answer', () => {
  it.each<[caso: string, respuesta: Respuesta | null, rechaza: boolean, aprueba: boolean]>([
    ['is a refusal with "ERROR"', { resultado: 'ERROR' }, true, false],
    ['is a refusal with a text of one', { resultado: 'OK', mensajeError: 'No' }, true, false],
    ['is a refusal with a code', { codigoError: 'X1' }, true, false],
    ['is none with empty members', { mensajeError: '', codigoError: null }, false, true],
    [
      'neither refuses nor opens a gate without a record',
      { codigoError: 'IBKWS0109' },
      false,
      false,
    ],
    ['opens no gate when it is empty', null, false, false],
    ['opens no gate when it is a record without members', {}, false, false],
  ])('%s', (_caso, respuesta, rechaza, aprueba) => {
    if (respuesta) expect(esRechazo(respuesta)).toBe(rechaza);
    expect(esAprobacion(respuesta)).toBe(aprueba);
  });

  it.each([
    [[1], [1]],
    [{ resultadosList: { resultado: [1] } }, [1]],
    [{ resultadosList: { resultados: [1] } }, [1]],
    [{ resultados: [1] }, [1]],
    [{ resultadosList: { resultado: [] } }, []],
    [{ resultadosList: null }, undefined],
    [{ resultadosList: { resultado: 'ninguno' } }, undefined],
    [null, undefined],
  ])('%j has the list %j', (respuesta, lista) => {
    expect(leerLista(respuesta as Respuesta)).toEqual(lista);
  });
});
