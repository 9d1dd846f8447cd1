/*
 * Puts the same answers before four readers that judge them differently, so that a change to one
 * shows where it parts from the others. `leerLista` is tried apart, on the places where an answer
 * may hold its rows.
 */
import {
  diceOK,
  esAprobacion,
  esNegativa,
  esRechazo,
  leerLista,
  type Respuesta,
} from './respuesta';

describe('an answer', () => {
  // `Object.entries` keeps this order and `toEqual` compares it, so the names in each row must
  // follow it too.
  const lectores = { esRechazo, esNegativa, esAprobacion, diceOK };

  it.each<[respuesta: Respuesta, valen: (keyof typeof lectores)[]]>([
    [{ resultado: 'OK' }, ['esAprobacion', 'diceOK']],
    [{ resultado: 'OK', mensajeError: 'No' }, ['esRechazo', 'esNegativa', 'diceOK']],
    [{ resultado: 'OK', codigoError: '0' }, ['esAprobacion', 'diceOK']],
    [{ resultado: 'ERROR' }, ['esRechazo', 'esNegativa']],
    [{ resultado: 'FALLO' }, ['esNegativa', 'esAprobacion']],
    [{ codigoError: 'X1' }, ['esRechazo', 'esNegativa']],
    [{ codigoError: 'IBKWS0109' }, []],
    [{ mensajeError: '', codigoError: null }, ['esAprobacion']],
    [{}, []],
  ])('%j passes %j', (respuesta, valen) => {
    const pasados = Object.entries(lectores).filter(([, lector]) => lector(respuesta));
    expect(pasados.map(([nombre]) => nombre)).toEqual(valen);
  });

  it('opens no gate when it is empty', () => expect(esAprobacion(null)).toBe(false));

  // An empty array is a list, while null or a text in its place gives undefined; `leerListado`
  // relies on that difference.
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
