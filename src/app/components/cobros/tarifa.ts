import type { Datos } from '@app/commons/datos';
import type { Comision } from '@app/commons/ordenes/comision';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** Without a quote nothing is shown, least of all a zero. */
export const filasTarifa = (comision?: Comision): Datos =>
  comision
    ? [
        ['Tarifa:', comoValor(comision.montoComision)],
        ['Otros conceptos:', comoValor(comision.montoIva)],
        ['Total transacción:', comoValor(comision.montoTotalGiro)],
      ]
    : [];
