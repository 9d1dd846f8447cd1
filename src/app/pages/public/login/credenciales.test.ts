/*
 * Checks how the two judging functions sort the back end's answers: juzgarIngreso takes those that
 * arrive as a success, juzgarFalla the failed requests. Both are called directly, without services
 * or Angular's injector, and their results are compared in part, by the fields that matter to a
 * row.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { RespuestaIngreso } from '@app/models/usuario';
import { socia as usuario } from '@app/services/envio.testing';
import { Alto } from './alto';
import { juzgarFalla, juzgarIngreso } from './credenciales';
import { credencialesInvalidas, ingresoSinServicio, terminosPendientes } from './mensajes';

const error = (Mensaje: string) => ({ Tipo: 'Error', Titulo: 'Lo sentimos', Mensaje }) as const;

describe('the answer to a password', () => {
  // A missing resultado and the unlisted code RR sign in as well: what counts is a token, no
  // mensajeError and none of the refusing codes.
  it.each<Partial<RespuestaIngreso>>([
    { usuario },
    { usuario, resultado: 'OK', mensaje: 'Hola', mensajeError: '' },
    { usuario, resultado: 'RR' },
  ])('signs in: $resultado', (respuesta) => {
    expect(juzgarIngreso(respuesta as RespuestaIngreso)).toBe(respuesta);
  });

  // The last value tells whether the password has to be typed again. With OK, an empty mensaje and
  // "Nunca" as mensajeError, the member is refused and reads "Nunca"; when both have text, mensaje
  // wins.
  it.each<[respuesta: Partial<RespuestaIngreso>, mensaje: Partial<Mensaje>, vacia: boolean]>([
    [{ resultado: 'SR', mensaje: 'Espera' }, error('Espera'), true],
    [{ resultado: 'NUOD', mensaje: 'Espera' }, { ...error('Espera'), Tipo: 'Alerta' }, true],
    [{ resultado: 'TYC' }, terminosPendientes, true],
    [{ resultado: 'ERROR', mensaje: 'No', mensajeError: 'Nunca' }, error('No'), false],
    [{ resultado: 'BLOQUEADO', mensaje: 'No' }, error('No'), false],
    [{ resultado: 'OK', mensaje: '', mensajeError: 'Nunca' }, error('Nunca'), false],
    [{ resultado: 'OK', usuario: { ...usuario, token: '' } }, { Error: {} }, false],
    [{ resultado: 'OK', usuario: undefined }, { Error: {} }, false],
    [{ resultado: 'CC', usuario: undefined }, { Error: {} }, false],
  ])('signs nobody in: %j', (respuesta, mensaje, vaciarClave) => {
    // The row is spread last, so its own usuario, even undefined, replaces the valid one. That is
    // how CC without a record comes to be refused instead of leading to the page for the change.
    const juicio = juzgarIngreso({ usuario, ...respuesta }) as Alto;
    expect(juicio).toBeInstanceOf(Alto);
    expect(juicio.mensaje).toMatchObject(mensaje);
    expect(!!juicio.opciones.vaciarClave).toBe(vaciarClave);
  });

  // JSON.stringify drops a property that is undefined, so keyUser is gone from the text while the
  // rest of the record comes back equal.
  it('hands the whole record to the change of password, but for the key string', () => {
    const juicio = juzgarIngreso({ resultado: 'CC', usuario: { ...usuario, keyUser: 'LLAVE' } });
    const { pagina, parametros } = (juicio as Alto).opciones;
    expect(pagina).toBe('CambioClaveRequerido');
    expect(JSON.parse(parametros!['usuario'] as string)).toEqual(usuario);
  });

  // A list speaks through its first message and a plain text for itself. Null, an empty text and
  // one that begins with a tag after white space count as no text, and another object goes to the
  // general failure message.
  it.each<[cuerpo: unknown, mensaje: Partial<Mensaje>]>([
    ['Credenciales no válidas!', credencialesInvalidas],
    [[{ message: 'Usuario inactivo' }], error('Usuario inactivo')],
    ['Usuario inactivo', error('Usuario inactivo')],
    [null, ingresoSinServicio],
    ['', ingresoSinServicio],
    ['\n<html></html>', ingresoSinServicio],
    [{ mensaje: 'No' }, { Error: { status: 401, error: { mensaje: 'No' } } }],
  ])('that is the failure %j tells why', (cuerpo, mensaje) => {
    expect(juzgarFalla({ status: 401, error: cuerpo }).mensaje).toMatchObject(mensaje);
  });
});
