/*
 * Checks how the answer to a slip request becomes the message that the member reads. Each case
 * runs juzgarConfeccion and then contarConfeccion, as the real flow does, and compares only the
 * kind of message and the page it leads to. The cases separate three ends: a slip that exists, one
 * that was refused, and one whose fate is unknown.
 */
import { contarConfeccion, juzgarConfeccion, textoDelCanal } from './fin-confeccion';

describe('the end of a payment slip', () => {
  it.each([
    ['<p>Paga en <b>caja</b> &amp; listo</p>', 'Paga en caja & listo'],
    ['<p></p>', undefined],
  ])('reads the closing text %s as %s', (contenido, texto) => {
    expect(
      textoDelCanal({ ok: true, valor: { resultadosList: { resultado: [{ contenido }] } } }),
    ).toBe(texto);
  });

  // Written out instead of imported from portal, so that a change of the route shows up here.
  const hub = 'Pagos-Y-Consignaciones';
  it.each([
    [
      'a yes with its reference stands beside an error text',
      {
        ok: true,
        valor: { resultado: 'OK', mensajeError: 'Sin correo.', objetoVO: { nroReferencia: 7 } },
      },
      'Confirmacion',
      hub,
    ],
    [
      'a refusal that carries a reference is no slip',
      { ok: true, valor: { resultado: 'ERROR', objetoVO: { nroReferencia: 7 } } },
      'Error',
      undefined,
    ],
    ['a refusal stays', { ok: true, valor: { resultado: 'RECHAZO' } }, 'Error', undefined],
    ['a failure leads out', { ok: false, falla: { status: 403, error: '' } }, 'Error', 'home'],
    [
      'an ended session leads to the sign-in',
      { ok: false, falla: { status: 406, error: '' } },
      'Error',
      'login',
    ],
    [
      'a gateway’s time-out is in doubt',
      { ok: false, falla: { status: 504, error: '' } },
      'Alerta',
      hub,
    ],
    ['an empty answer is in doubt', { ok: true, valor: null }, 'Alerta', hub],
    [
      'a yes without a reference is in doubt',
      { ok: true, valor: { resultado: 'OK' } },
      'Alerta',
      hub,
    ],
  ] as const)('%s', (_caso, lectura, tipo, pagina) => {
    // 'home' stands in as the exit for failures: a 403 leads there, whereas a 406 goes to 'login'
    // whatever exit is given.
    const { Tipo, NavegarPagina } = contarConfeccion(juzgarConfeccion(lectura), 'home');
    expect([Tipo, NavegarPagina]).toEqual([tipo, pagina]);
  });
});
