import { sumarMontos } from '@app/commons/dinero/sumar-montos';
import type { Producto } from '@app/services/cliente/producto.service';

export interface CreditoVigente extends Producto {
  /** The type of line, as it is shown. */
  tipoLineaR?: string;
}

/** The loans that fit into the new credit. One without a balance can't be paid off. */
export const queCaben = (creditos: CreditoVigente[], monto: number): CreditoVigente[] =>
  creditos.filter(({ saldo }) => Number(saldo ?? NaN) <= monto);

/** What is left to pay out once these loans are paid off. */
export const restante = (monto: number, pagados: CreditoVigente[]): number =>
  sumarMontos([monto, ...pagados.map(({ saldo }) => -Number(saldo))]);

/** What the request tells of a loan that it pays off, in the order in which it travels. */
const miembros = [
  'tipoIdentificacion',
  'identificacion',
  'nombreCompleto',
  'prdProductoId',
  'tipoLinea',
  'codigoProducto',
  'nombreLinea',
  'descripcionTipoLinea',
  'tipoproducto',
  'numeroProducto',
  'saldo',
  'valorCuota',
  'valorPendiente',
  'valorMora',
  'diasMora',
  'fechaUltimaTrx',
  'fechaInicio',
  'fechaProxPago',
  'formaPago',
  'plazo',
  'periodicidadCouta',
  'tipoLineaR',
];

export const comoCancelacion = (credito: CreditoVigente): Producto =>
  Object.fromEntries(miembros.map((miembro) => [miembro, credito[miembro as keyof Producto]]));
