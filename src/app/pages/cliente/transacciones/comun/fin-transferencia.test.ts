/*
 * Checks how juzgarTransferencia sorts the end of a transfer into done, refused, failed or
 * unknown. Each row gives one reading, answered or failed, and the two outcomes expected of it.
 * The first comes from the default rule for a finished state, the second from the looser rule that
 * the page for the member's own products passes in.
 */
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Transferencia } from '@app/services/transferencias/transferencia.service';
import { juzgarTransferencia } from './fin-transferencia';

type Fin = ReturnType<typeof juzgarTransferencia>['tipo'];

const contestada = (valor: Respuesta<Transferencia>): Lectura<Respuesta<Transferencia>> => ({
  ok: true,
  valor,
});
const fallida = (status: number, error: unknown): Lectura<never> => ({
  ok: false,
  falla: { status, error },
});
const sobregiro = 'La cuenta no permite sobregiro';

describe('the end of a transfer', () => {
  it.each<[caso: string, lectura: Lectura<Respuesta<Transferencia>>, fin: Fin, entrePropias: Fin]>([
    ['with state R', contestada({ objetoVO: { estado: 'R' } }), 'hecha', 'hecha'],
    ['with state E', contestada({ objetoVO: { estado: 'E' } }), 'rechazada', 'rechazada'],
    ['without a state', contestada({ objetoVO: {} }), 'desconocida', 'hecha'],
    ['without a transfer', contestada({ resultado: 'OK' }), 'desconocida', 'desconocida'],
    [
      'that was refused with its record',
      contestada({ mensajeError: 'Cuenta bloqueada', objetoVO: {} }),
      'rechazada',
      'rechazada',
    ],
    [
      'with state P and a remark',
      contestada({ mensajeError: 'Sin SMS', objetoVO: { estado: 'P' } }),
      'hecha',
      'hecha',
    ],
    ['that fails', fallida(500, 'Sin servicio'), 'fallida', 'fallida'],
    ['with too little money', fallida(500, sobregiro), 'rechazada', 'rechazada'],
    ['told in a record', fallida(400, { mensaje: sobregiro }), 'rechazada', 'rechazada'],
    ['told as a success', contestada({ mensajeError: sobregiro }), 'rechazada', 'rechazada'],
    ['that is lost', fallida(0, {}), 'desconocida', 'desconocida'],
  ])('%s', (_caso, lectura, fin, entrePropias) => {
    expect(juzgarTransferencia(lectura).tipo).toBe(fin);
    // Here any state but E counts as done, even a missing one. That changes a single row: for an
    // empty record undefined !== 'E' holds, so the end is 'hecha' and not 'desconocida'. Without a
    // record there is still no proof.
    expect(juzgarTransferencia(lectura, (estado) => estado !== 'E').tipo).toBe(entrePropias);
  });
});
