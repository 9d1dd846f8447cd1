import type { Datos } from '@app/commons/datos';
import type { MovimientoLumira } from '@app/services/lumira/movimientos-lumira.service';
import { pesos } from '../../comun/pesos';

export const detalleDe = (movimiento: MovimientoLumira): Datos => [
  ['Descripción: ', movimiento.descripcion ?? ''],
  ['Fecha: ', movimiento.fecha ?? ''],
  ['Id Movimiento: ', String(movimiento.idMovimiento ?? '')],
  ['Id Operación: ', String(movimiento.idOperacion ?? '')],
  ['Valor de Movimiento: ', pesos(movimiento.valor)],
  ['Saldo Final: ', pesos(movimiento.saldoFinal)],
  ['Referencia 1: ', movimiento.referencia1 ?? ''],
  ['Referencia 2: ', movimiento.referencia2 ?? ''],
];
