/*
 * Turns account and credit data into text for the screen. An absent product, rate or count becomes
 * empty text, so the summary keeps its five rows in the same order.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';
import type { CuentaAbono } from '@app/services/solicitudes/credito';

/**
 * Account 123 described as "Ahorros" reads "123-Ahorros", and without a description "123-".
 */
export const textoCuenta = ({ numeroProducto, descripcion = '' }: CuentaAbono): string =>
  `${numeroProducto}-${descripcion}`;

interface Condiciones {
  producto?: string;
  tasa?: number;
  monto: Monto;
  cuotas?: number;
  porDesembolsar: Monto;
}

/** What the member looks over before applying. */
export const resumenDe = ({
  producto,
  tasa,
  monto,
  cuotas,
  porDesembolsar,
}: Condiciones): Datos => [
  ['Producto:', producto ?? ''],
  ['Tasa:', `${tasa ?? ''} %`],
  ['Monto solicitado:', enFormatoUS(monto)],
  ['Número de cuotas:', String(cuotas ?? '')],
  ['Monto a desembolsar:', enFormatoUS(porDesembolsar)],
];
