/*
 * Checks the two steps that decide a message window: `armarMensaje` picks the text for a failed
 * call, and `salidaPrincipal` or `salidaExtra` then reads the finished record to tell where a
 * button leads. The second step depends on the first, since an ended session is known by the text
 * that was picked.
 */
import { armarMensaje, type Mensaje } from './mensaje';
import { salidaExtra, salidaPrincipal } from './salida';

const sinServicio = 'En este momento no tenemos servicio. Inténtalo nuevamente por favor.';
const generico = 'Al parecer se ha presentado un error.';
const pagina = '<!doctype html><html></html>';

/**
 * Goes through `armarMensaje`, so the exits below are tested on the record that a window receives,
 * not on the one a page writes.
 */
const error = (Error: unknown, resto: Partial<Mensaje> = {}): Mensaje =>
  armarMensaje({ Tipo: 'Error', Titulo: 'Lo sentimos', Error, ...resto });

describe('the text for a failed call', () => {
  // The HTML check wants the doctype as the very first characters, so one leading space is enough
  // for the markup to be shown. A bare string as the failure has neither `status` nor `error`, and
  // so ends in the general text.
  it.each<
    [caso: string, falla: unknown, deLaPagina: string | undefined, texto: string | undefined]
  >([
    ['of a lost connection is the page’s', { status: 0, error: {} }, 'Sin red', 'Sin red'],
    ['of a lost connection is general without one', { status: 0, error: {} }, undefined, generico],
    ['is the server’s', { status: 404, error: 'No hay' }, 'Mío', 'No hay'],
    ['is the one in a record', { status: 400, error: { mensajeError: 'No hay' } }, 'Mío', 'No hay'],
    ['is general for a record without a text', { status: 400, error: { a: 1 } }, 'Mío', generico],
    ['hides an HTML page', { status: 404, error: pagina }, 'Mío', sinServicio],
    ['shows other markup as it is', { status: 404, error: ' ' + pagina }, 'Mío', ' ' + pagina],
    [
      'of an ended session hides an HTML page',
      { status: 406, error: pagina },
      'Mío',
      'Esta sesión ha finalizado, ésta activa en otro dispositivo.',
    ],
    ['of an empty server error is general', { status: 500, error: '' }, 'Mío', generico],
    [
      'of a session ended elsewhere says so',
      { status: 500, error: ' Tu sesión ha expirado ' },
      'Mío',
      'Esta sesión ha finalizado, está activa en otro dispositivo.',
    ],
    ['of another status is the page’s', { status: 503, error: 'caído' }, 'Mío', 'Mío'],
    ['of another status may be missing', { status: 503, error: 'caído' }, undefined, undefined],
    ['of something else is general', 'un texto', 'Mío', generico],
  ])('%s', (_caso, falla, deLaPagina, texto) => {
    // An undefined `Mensaje` is still a key of the record, but counts as no text from the page.
    expect(error(falla, { Mensaje: deLaPagina }).Mensaje).toBe(texto);
  });

  it('leaves the page’s own record as it was', () => {
    // A 404 with a body replaces the text in the result, so a change made in place would show up
    // here as "No".
    const mensaje: Mensaje = { Tipo: 'Error', Mensaje: 'Mío', Error: { status: 404, error: 'No' } };
    armarMensaje(mensaje);
    expect(mensaje.Mensaje).toBe('Mío');
  });
});

describe('the main button', () => {
  const aLogin = { accion: 'root', pagina: 'login' };
  const seQueda = { accion: 'quedarse' };
  // With status 401 the body becomes the message, and this one stands in the list for windows with
  // an error.
  const sinSesion = 'No se encontró sesión activa, debes volver a ingresar.';

  // "Tu sesión ha expirado." is listed only for windows without an error; the list for those with
  // one spells it "Tú". Status 0 keeps the page's text, so that row stays where it is. In the 406
  // row the page's "home" is overwritten with "login", while its "root" is kept.
  it.each<[caso: string, ventana: Mensaje, salida: unknown]>([
    ['closes', { Tipo: 'Alerta', Mensaje: 'Hola' }, seQueda],
    [
      'leads an ended session to the sign-in page',
      error({ status: 401, error: sinSesion }),
      aLogin,
    ],
    [
      'takes the accent of the ended session to the letter',
      error({ status: 0 }, { Mensaje: 'Tu sesión ha expirado.' }),
      seQueda,
    ],
    [
      'knows that text without an error',
      { Tipo: 'Alerta', Mensaje: 'Tu sesión ha expirado.' },
      aLogin,
    ],
    [
      'only closes with "pop"',
      error({ status: 401, error: sinSesion }, { MetodoNavegacion: 'pop' }),
      seQueda,
    ],
    ['only closes without a page', { Tipo: 'Alerta', MetodoNavegacion: 'root' }, seQueda],
    ['ignores a page without a method', { Tipo: 'Alerta', NavegarPagina: 'home' }, seQueda],
    [
      'opens a page with its parameters',
      { Tipo: 'Alerta', MetodoNavegacion: 'push', NavegarPagina: 'recibo', Parametros: { id: 1 } },
      { accion: 'push', pagina: 'recibo', parametros: { id: 1 } },
    ],
    [
      'leads to the sign-in page after a 406, whatever the page wanted',
      error({ status: 406, error: 'Fin' }, { MetodoNavegacion: 'root', NavegarPagina: 'home' }),
      aLogin,
    ],
  ])('%s', (_caso, ventana, salida) => {
    // `toEqual` passes over undefined members, so rows without `parametros` match an exit that
    // carries it as undefined.
    expect(salidaPrincipal(ventana)).toEqual(salida);
  });

  it('has a second one that leads elsewhere', () => {
    const ventana: Mensaje = {
      Tipo: 'Alerta',
      Boton_extra: false,
      MetodoNavegacionExtra: 'root',
      NavegarPaginaExtra: 'home',
    };
    // The exit is read from the `Extra` members alone; `Boton_extra` has no part in it.
    expect(salidaExtra(ventana)).toEqual({ accion: 'root', pagina: 'home' });
    expect(salidaPrincipal(ventana)).toEqual(seQueda);
  });
});
