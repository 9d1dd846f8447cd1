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
    ['with state E', contestada({ objetoVO: { estado: 'E' } }), 'no procesada', 'no procesada'],
    ['without a state', contestada({ objetoVO: {} }), 'sin comprobante', 'hecha'],
    ['without a transfer', contestada({ resultado: 'OK' }), 'sin comprobante', 'sin comprobante'],
    [
      'that was refused with its record',
      contestada({ mensajeError: 'Cuenta bloqueada', objetoVO: {} }),
      'sin comprobante',
      'sin comprobante',
    ],
    ['with too little money', fallida(500, sobregiro), 'sin fondos', 'sin fondos'],
    ['told in a record', fallida(400, { mensaje: sobregiro }), 'sin fondos', 'sin fondos'],
    ['told as a success', contestada({ mensajeError: sobregiro }), 'sin fondos', 'sin fondos'],
    ['that is lost', fallida(0, {}), 'sin comprobante', 'sin comprobante'],
  ])('%s', (_caso, lectura, fin, entrePropias) => {
    expect(juzgarTransferencia(lectura).tipo).toBe(fin);
    expect(juzgarTransferencia(lectura, (estado) => estado !== 'E').tipo).toBe(entrePropias);
  });
});
