/*
 * Builds the message for a list that failed to load, completes it with armarMensaje, and checks
 * its text and where it leads.
 */
import { armarMensaje } from '../mensajemodal/mensaje';
import type { Falla } from '../respuestas/falla';
import { listaSinLeer } from './mensajes';

const sinCuentas = 'Aún no tienes cuentas.';

describe('a list that could not be read', () => {
  // The 404 gives way to the caller's own text, while the 406 keeps its own and leads to login
  // although home was asked for.
  it.each<[caso: string, falla: Falla, texto: string, pagina: string]>([
    [
      'because it is empty',
      { status: 404, error: 'No existen datos para listar' },
      sinCuentas,
      'home',
    ],
    [
      'without a network',
      { status: 0, error: {} },
      'Esta aplicación solo funciona con una conexión a internet.',
      'home',
    ],
    [
      'in an ended session',
      { status: 406, error: 'Tu sesión terminó' },
      'Tu sesión terminó',
      'login',
    ],
  ])('%s says so', (_caso, falla, Mensaje, NavegarPagina) => {
    const mensaje = armarMensaje(listaSinLeer('home', falla, sinCuentas));
    // The parameters bear the message's member names, so they serve directly as the expected
    // object.
    expect(mensaje).toMatchObject({ Mensaje, NavegarPagina, MetodoNavegacion: 'root' });
  });

  it('has a text when the failure has none', () => {
    const mensaje = armarMensaje(listaSinLeer('home', { status: 503, error: null }));
    expect(mensaje.Mensaje).toContain('no tenemos servicio');
  });
});
