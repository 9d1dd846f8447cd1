/*
 * Runs each way a filing can end through `contarSolicitud` and compares the message that the
 * member gets.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { alertaDeFalla } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarSolicitud, solicitudDesconocida, solicitudRechazada } from './fin-radicacion';

/**
 * An empty answer and a 504 share this: neither tells whether the application was filed, so the
 * member is not invited to try again.
 */
const desconocida = { Mensaje: solicitudDesconocida, NavegarPagina: 'solicitudes' };

it.each<[string, Parameters<typeof contarSolicitud>[0], Partial<Mensaje>]>([
  [
    'filed',
    { ok: true, valor: { resultado: 'OK', mensaje: 'Radicada.', objetoVO: { nroSolicitud: 57 } } },
    { Tipo: 'Confirmacion', Mensaje: 'Radicada.\nNº Solicitud:57.', NavegarPagina: 'solicitudes' },
  ],
  [
    'filed without a number',
    { ok: true, valor: { resultado: 'OK', mensaje: 'Radicada.' } },
    { Tipo: 'Confirmacion', Mensaje: 'Radicada.' },
  ],
  ['answered without "OK"', { ok: true, valor: { mensaje: 'Radicada.' } }, solicitudRechazada],
  ['answered with nothing', { ok: true, valor: null }, desconocida],
  ['lost on the way', { ok: false, falla: { status: 504, error: '' } }, desconocida],
  [
    'known to have failed',
    { ok: false, falla: { status: 400, error: 'Falta el producto' } },
    { Tipo: 'Alerta', Error: { status: 400, error: 'Falta el producto' } },
  ],
])('tells an application that was %s', (_caso, lectura, mensaje) => {
  // `fallida` matters only to the 400, which is known to have failed. Only the listed fields are
  // compared, so a case may leave out the title or the page.
  expect(contarSolicitud(lectura, { fallida: alertaDeFalla })).toMatchObject(mensaje);
});
