/*
 * Feeds made-up readings to `leerListado` without any HTTP call and looks at what a page would
 * get: rows, or the text of a notice. The first table goes through the answers and the rules that
 * change their meaning. The second passes a missing list on to `sinListaHacia` and checks both the
 * words and the page that the message leads to.
 */
import { armarMensaje, sinServicio } from '../mensajemodal/mensaje';
import { sinRed } from '../mensajemodal/mensajes-comunes';
import { salidaPrincipal } from '../mensajemodal/salida';
import type { Lectura } from './lectura';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type ReglasDeLista,
  type SinLista,
} from './listado';

type Leida = Lectura<ConLista<number>>;
/**
 * A refusal arrives as `ok: true` as well, because the call itself succeeded; only the body tells
 * the two apart.
 */
const dice = (valor: ConLista<number>): Leida => ({ ok: true, valor });
const falla = (status: number, error: unknown): Leida => ({ ok: false, falla: { status, error } });
/**
 * Spread together with `resultados: [1]` it still gives the rows, since `leerListado` returns a
 * list with rows before it looks for a refusal. With `resultados: []` it goes past that return,
 * and the refusal wins.
 */
const rechazo = { resultado: 'ERROR', mensajeError: 'Cerrado' };

describe('a list that was asked for', () => {
  it.each<[caso: string, lectura: Leida, visto: number[] | string, reglas?: ReglasDeLista]>([
    ['has the rows that came', dice({ resultados: [1] }), [1]],
    ['has rows that came with a refusal', dice({ ...rechazo, resultados: [1] }), [1]],
    ['is empty when it is there without rows', dice([]), []],
    ['is empty after the no-data body', falla(404, 'No existen datos para listar'), []],
    ['is empty after its own such body', falla(500, 'Nada'), [], { sinFilas: 'Nada' }],
    ['is empty when no record exists', dice({ resultado: 'ERROR', codigoError: 'IBKWS0109' }), []],
    ['is refused in the words of the back end', dice(rechazo), 'Cerrado'],
    ['is refused although an empty one came', dice({ ...rechazo, resultados: [] }), 'Cerrado'],
    ['is refused without words', dice({ resultado: 'FALLO' }), sinServicio],
    ['has failed when only words came', dice({ mensaje: 'En mantenimiento' }), 'En mantenimiento'],
    ['is empty when only "OK" came', dice({ resultado: 'OK', mensaje: 'Éxito' }), []],
    ['has failed when not even that came', dice({ codigoError: null }), sinServicio],
    ['has failed when nothing came', dice(null), sinServicio],
    ['has failed with the text of the failure', falla(404, 'Otra cosa'), 'Otra cosa'],
    ['has failed at a gateway', falla(503, 'Service Unavailable'), sinServicio],
    ['has failed without a text', falla(500, null), sinServicio],
    [
      'has no rows that need an "OK" and lack it',
      dice({ resultados: [1] }),
      sinServicio,
      { soloConOK: true },
    ],
    ['is empty where it is left out then', dice({}), [], { omiteLaVacia: true }],
    [
      'has failed there when words came in its place',
      dice({ mensaje: 'Cerrado' }),
      'Cerrado',
      { omiteLaVacia: true },
    ],
    ['is refused even there', dice(rechazo), 'Cerrado', { omiteLaVacia: true }],
    [
      'is empty where no refusal is read',
      dice(rechazo),
      [],
      { omiteLaVacia: true, ignoraRechazos: true },
    ],
  ])('%s', (_caso, lectura, visto, reglas) => {
    const listado = leerListado(lectura, reglas);
    // An array in `visto` stands for a list, a string for the notice's text, so a row also fails
    // when the list is there but a notice was expected, or the reverse.
    expect(listado.ok ? listado.lista : armarMensaje(listado.aviso).Mensaje).toEqual(visto);
  });
});

describe('a page that can’t do without its list', () => {
  it.each<[caso: string, lectura: Leida, texto: string, pagina: string]>([
    ['is left after a refusal', dice(rechazo), 'Cerrado', 'home'],
    ['is left without a network', falla(0, {}), sinRed.Mensaje, 'home'],
    ['leads to the sign-in in an ended session', falla(406, 'Terminó'), 'Terminó', 'login'],
  ])('%s', (_caso, lectura, texto, pagina) => {
    // The cast holds only while no reading in this table gives a list: a list has no `aviso`, and
    // `sinListaHacia` would throw on reading its `Error`.
    const mensaje = armarMensaje(sinListaHacia('home', leerListado(lectura) as SinLista));
    expect(mensaje.Mensaje).toBe(texto);
    // Each row asks for 'home', yet status 406 has to end at 'login': an ended session outweighs
    // the page that the caller names.
    expect(salidaPrincipal(mensaje)).toEqual({ accion: 'root', pagina });
  });
});
