/*
 * Checks that each outcome of a recovery gets the right kind of message and text, and that all of
 * them lead to the sign-in. The readings pass through contarRecuperacion and then armarMensaje, so
 * what is compared is the assembled message.
 */
import { armarMensaje } from '@app/commons/mensajemodal/mensaje';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { contarRecuperacion } from './fin-recuperacion';

describe('the end of a recovery', () => {
  // `as const` keeps `ok` as the literal false, by which the type tells a failed reading from a
  // good one.
  const fallida = (status: number, error: string) =>
    ({ ok: false, falla: { status, error } }) as const;

  it.each<[caso: string, lectura: Lectura<string>, tipo: string, texto: RegExp]>([
    [
      'an answer that is a record',
      { ok: true, valor: '{"mensaje":"Listo"}' },
      'Confirmacion',
      /^Listo$/,
    ],
    ['an empty answer', { ok: true, valor: '' }, 'Confirmacion', /^$/],
    ['a failure in words', fallida(400, 'Sin correo'), 'Error', /^Sin correo$/],
    ['a failure that says nothing', fallida(500, '{"status":500}'), 'Alerta', /no sabemos/],
    ['a gateway that gave up', fallida(504, ''), 'Alerta', /no sabemos/],
  ])('tells %s, and leads to the sign-in', (_caso, lectura, tipo, texto) => {
    const { Tipo, Mensaje, Datos, NavegarPagina } = armarMensaje(contarRecuperacion(lectura));
    expect([Tipo, NavegarPagina]).toEqual([tipo, 'login']);
    // The text may sit in either field; `Datos` is looked at only when `Mensaje` is null or
    // undefined.
    expect(Mensaje ?? Datos).toMatch(texto);
  });
});
