/*
 * Checks which message `contarCredito` makes of each way in which a request can end. Every row
 * holds a title, a reading and the fields expected. The result goes through `armarMensaje` first,
 * and `toMatchObject` then ignores the fields that a row does not name.
 */
import { armarMensaje } from '@app/commons/mensajemodal/mensaje';
import { solicitudDesconocida } from '../radicacion/fin-radicacion';
import { contarCredito } from './fin-solicitud';

/**
 * `as const` keeps `ok` the literal `true`, by which the two kinds of reading are told apart.
 */
const contestada = (valor: object | null) => ({ ok: true, valor }) as const;
/**
 * Status 0 is what Angular reports when no answer arrived at all.
 */
const fallida = (status: number, error: unknown = null) =>
  ({ ok: false, falla: { status, error } }) as const;
const desconocida = { Tipo: 'Alerta', Mensaje: solicitudDesconocida };

it.each([
  [
    'an accepted request is good news',
    contestada({ resultado: 'OK', mensaje: 'Radicada.' }),
    { Tipo: 'Confirmacion', Mensaje: 'Radicada.' },
  ],
  [
    'whatever code comes with it',
    contestada({ resultado: 'OK', mensaje: 'Radicada.', codigoError: '0' }),
    { Tipo: 'Confirmacion', Mensaje: 'Radicada.' },
  ],
  [
    'a refused one is not',
    contestada({ resultado: 'ERROR', mensaje: 'Sin cupo.' }),
    { Tipo: 'Error', Mensaje: 'Sin cupo.' },
  ],
  ['an empty answer proves nothing', contestada({}), desconocida],
  ['nor does one without a verdict', contestada({ resultado: null }), desconocida],
  ['nor does a lost one', fallida(0), desconocida],
  ['nor a gateway that gave up', fallida(504, 'Gateway Timeout'), desconocida],
  [
    "a failure is told in the back end's words",
    fallida(409, 'Ya tienes una.'),
    { Tipo: 'Error', Mensaje: 'Ya tienes una.' },
  ],
  [
    'an ended session leads to the sign-in',
    fallida(500, ' Tu sesión ha expirado '),
    { NavegarPagina: 'login' },
  ],
])('%s', (_caso, lectura, mensaje) => {
  // The exit is "home" in every row, so the "login" expected of an ended session shows that the
  // sign-in goes before the exit.
  const fin = { salida: 'home', tituloFalla: 'Lo sentimos' };
  expect(armarMensaje(contarCredito(lectura, fin))).toMatchObject(mensaje);
});
