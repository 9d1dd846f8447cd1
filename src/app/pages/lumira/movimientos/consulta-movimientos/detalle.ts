/*
 * Turns one movement into the label and value pairs of its detail message, in the order in which
 * they stand here.
 */
import type { Datos } from '@app/commons/datos';
import type { MovimientoLumira } from '@app/services/lumira/movimientos-lumira.service';
import { enFormatoUSSinDecimales } from '../../comun/montos';

/**
 * The ids fall back only on null or undefined, so an id of 0 still shows as 0.
 */
export const detalleDe = (movimiento: MovimientoLumira): Datos => [
  ['Descripción: ', movimiento.descripcion ?? ''],
  ['Fecha: ', movimiento.fecha ?? ''],
  ['Id Movimiento: ', String(movimiento.idMovimiento ?? '')],
  ['Id Operación: ', String(movimiento.idOperacion ?? '')],
  ['Valor de Movimiento: ', enFormatoUSSinDecimales(movimiento.valor)],
  ['Saldo Final: ', enFormatoUSSinDecimales(movimiento.saldoFinal)],
  ['Referencia 1: ', movimiento.referencia1 ?? ''],
  ['Referencia 2: ', movimiento.referencia2 ?? ''],
];
