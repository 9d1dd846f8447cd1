/*
 * Pins how the answer to the processing of a document is judged: an empty one counts as done, an
 * error code or a result other than OK as refused.
 */
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { juzgarProceso } from './fin-firma';

it.each<[respuesta: Respuesta | null, fin: string]>([
  [null, 'hecha'],
  [{ resultado: 'OK', codigoError: '0' }, 'hecha'],
  [{ codigoError: 'P01' }, 'rechazada'],
  [{ resultado: 'ERROR' }, 'rechazada'],
])('a document processed with the answer %j is told as "%s"', (valor, fin) => {
  expect(juzgarProceso({ ok: true, valor }).tipo).toBe(fin);
});
