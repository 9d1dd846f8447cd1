/*
 * Describes a phone top-up and turns a quoted one into labelled rows, first to confirm and then
 * for the receipt. Both functions need the request together with its comision, so a quote has to
 * come first.
 */
import type { Datos } from '@app/commons/datos';
import { conPuntos } from '@app/commons/dinero/mostrar-monto';
import { fechaHoraIso } from '@app/commons/fecha';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import type { Operador } from '@app/services/cliente/adidentificationtype.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import type { Cotizada } from '../comun/cotizar-y-ordenar';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';

/** What the member asks for. */
export interface Recarga {
  /** Only shown: the back end itself chooses the account that pays. */
  cuenta: CuentaOrigen;
  /**
   * Its name is shown to the member, and its value is what the order sends.
   */
  operador: Operador;
  /**
   * Ten digits beginning with 3; the page checks this before it builds a Recarga.
   */
  celular: string;
  /** Plain decimal text. */
  monto: string;
}

/**
 * Only the last four digits of the account are shown here. The fee and the other charges are
 * separate rows, and the total appears only on the receipt.
 */
export const datosAConfirmar = (recarga: Cotizada<Recarga>): Datos => {
  const { cuenta, operador, celular, monto, comision } = recarga;
  return [
    ['Número cuenta:', `${nombreComercial(cuenta)} - ${ultimosCuatro(cuenta.numeroProducto)}`],
    ['Operador:', operador.name],
    ['Número a recargar:', celular],
    ['Valor a recargar:', `$${conPuntos(monto)}`],
    ['Tarifa:', `$${conPuntos(comision.montoComision)}`],
    ['Otros conceptos:', `$${conPuntos(comision.montoIva)}`],
  ];
};

/** The rows of the receipt, dated now. */
export const datosDelRecibo = ({ celular, monto, comision }: Cotizada<Recarga>): Datos => [
  ['Transacción: ', 'Recarga celular'],
  ['Número cargado: ', celular],
  ['Monto: ', `$${conPuntos(monto)}`],
  ['Tarifa: ', conPuntos(comision.montoComision)],
  ['Otros conceptos: ', conPuntos(comision.montoIva)],
  ['Total transacción: ', conPuntos(comision.montoTotalGiro)],
  ['Fecha y hora: ', fechaHoraIso(new Date())],
];
