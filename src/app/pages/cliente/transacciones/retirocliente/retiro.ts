/*
 * Describes a cash withdrawal and turns a quoted one into labelled rows, to confirm it and to keep
 * beside its code.
 */
import type { Datos } from '@app/commons/datos';
import { comoValor } from '@app/pipes/mi-currency.pipe';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { Cotizada } from '../comun/cotizar-y-ordenar';

/** The withdrawal as it is quoted and ordered. */
export interface Retiro {
  /** Only shown. */
  canal: string;
  /**
   * Its numeroProducto goes into the requests; the rows do not show it.
   */
  cuenta: CuentaOrigen;
  monto: number;
}

export const datosAConfirmar = ({ canal, monto, comision }: Cotizada<Retiro>): Datos => [
  ['Canal Retiro:', canal],
  ['Valor a retirar:', comoValor(monto)],
  ['Tarifa:', comoValor(comision.montoComision)],
  ['Otros conceptos:', comoValor(comision.montoIva)],
];

/**
 * Repeats the confirmed rows and adds the total.
 */
export const datosDelCodigo = (retiro: Cotizada<Retiro>): Datos => [
  ...datosAConfirmar(retiro),
  ['Total transacción:', comoValor(retiro.comision.montoTotalGiro)],
];
