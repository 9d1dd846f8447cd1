/*
 * Feeds made-up answers and failures to juzgarOrden under four criteria and checks which of the
 * four ends comes out. The criteria differ in what they take as proof, what they take as a
 * refusal, and whether plain words may count as an answer.
 */
import type { Lectura } from '../respuestas/lectura';
import { diceOK, esNegativa, type Respuesta } from '../respuestas/respuesta';
import { bastaLaRespuesta, juzgarOrden, type Criterio, type Veredicto } from './veredicto';

type Leida = Lectura<Respuesta | null>;
const dice = (valor: Respuesta | null): Leida => ({ ok: true, valor });
/**
 * The default counts as words for the member, so a 500 with it is fallida. To have none, a case
 * passes null, since undefined would bring the default back.
 */
const falla = (status: number, error: unknown = 'Texto'): Leida => ({
  ok: false,
  falla: { status, error },
});

/**
 * The refusal is looked for before the proof: objetoVO 7 beside a mensajeError still ends as
 * rechazada.
 */
const conNumero: Criterio<unknown> = { prueba: ({ objetoVO }) => objetoVO };
const conOK: Criterio<unknown> = { prueba: diceOK, rechaza: esNegativa };
const sinPrueba: Criterio<unknown> = { prueba: bastaLaRespuesta };
/**
 * Matters only for a 200 that can't be read, which is then judged as an empty record and passes; a
 * 403 stays fallida.
 */
const enTexto: Criterio<unknown> = { ...sinPrueba, contestaEnTexto: true };

const desconocida = { tipo: 'desconocida' } as const;
const fallida = { tipo: 'fallida' } as const;

describe('an order', () => {
  it.each<[caso: string, lectura: Leida, criterio: Criterio<unknown>, fin: Partial<Veredicto>]>([
    ['is done with its proof', dice({ objetoVO: 7 }), conNumero, { tipo: 'hecha', prueba: 7 }],
    ['is unknown without it', dice({ resultado: 'OK' }), conNumero, { tipo: 'desconocida' }],
    ['is unknown after an empty answer', dice(null), conOK, { tipo: 'desconocida' }],
    ['is done after one where that is all', dice(null), sinPrueba, { tipo: 'hecha' }],
    [
      'is refused although it has a proof',
      dice({ objetoVO: 7, mensajeError: 'No' }),
      conNumero,
      { tipo: 'rechazada', texto: 'No' },
    ],
    ['is refused by its own rule', dice({ resultado: 'FALLO' }), conOK, { tipo: 'rechazada' }],
    ['is not by that of another', dice({ resultado: 'FALLO' }), sinPrueba, { tipo: 'hecha' }],
    ['has failed when the back end says so', falla(500), sinPrueba, { tipo: 'fallida' }],
    ['is unknown when it breaks without a word', falla(500, null), sinPrueba, desconocida],
    ['is unknown when it breaks with a page', falla(500, '<html>'), sinPrueba, desconocida],
    [
      'is unknown when it breaks with a bare record',
      falla(500, { status: 500, message: 'No message available' }),
      sinPrueba,
      desconocida,
    ],
    ['has failed with words in a record', falla(500, { mensaje: 'No' }), sinPrueba, fallida],
    ['has failed when it was not let in', falla(403), enTexto, { tipo: 'fallida' }],
    ['is unknown when the answer is lost', falla(0), enTexto, { tipo: 'desconocida' }],
    ['is unknown when a gateway gives up', falla(504), sinPrueba, { tipo: 'desconocida' }],
    ['is unknown when the answer can’t be read', falla(200), sinPrueba, { tipo: 'desconocida' }],
    ['is done then where plain words are usual', falla(200), enTexto, { tipo: 'hecha' }],
  ])('%s', (_caso, lectura, criterio, fin) => {
    // Compares only the members named in the row, so a desconocida that also carries its falla
    // still matches.
    expect(juzgarOrden(lectura, criterio)).toMatchObject(fin);
  });
});
