/*
 * Builds the card of a product from tables instead of branches. One table defines the rows, each
 * with a label, a field, a formatter and perhaps a condition; two others list the names of the
 * rows in display order, by type of deposit or by line. tarjetaDe picks a list, puts name and
 * number before it and the arrears after it, drops the rows whose condition fails and formats the
 * rest. A new line therefore needs a list here and an entry in lineas.
 */
import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';
import type { Producto } from '@app/services/cliente/producto.service';
import { lineas } from '../lineas';

/**
 * Holds text that is ready to show; valor has already been through its formatter.
 */
export interface Tarjeta {
  titulo: string;
  filas: { etiqueta: string; valor: string }[];
}

/**
 * Tying campo to keyof Producto makes a misspelt field fail to compile.
 */
type Fila = [
  etiqueta: string,
  campo: keyof Producto,
  formato: (valor: Monto) => string,
  /** When the row is shown; always, if left out. */
  condicion?: (producto: Producto) => boolean,
];

/**
 * Keeps a 0, since ?? replaces only null and undefined; with || a count of 0 would vanish.
 */
const texto = (valor: Monto) => String(valor ?? '');
/**
 * An absent rate leaves the bare sign, as on the card of an AV deposit without one.
 */
const porcentaje = (tasa: Monto) => `${texto(tasa)}%`;
const efectivaAnual = (tasa: Monto) => `${texto(tasa)} E.A`;

/**
 * A missing rate counts as 0 and hides the row.
 */
const conTasa = ({ tasa }: Producto) => Number(tasa ?? 0) !== 0;
/**
 * An absent instalment becomes NaN, which is not greater than 0, so the row is hidden.
 */
const conCuota = ({ valorCuota }: Producto) => Number(valorCuota) > 0;
/**
 * Governs both the amount and the days, so the two rows appear together: a valorMora of '570000'
 * converts to 570000 and shows both.
 */
const enMora = ({ valorMora }: Producto) => Number(valorMora) > 0;

/**
 * Several names may share a field and differ in the rest: for tasa, tasaAportes hides a 0,
 * tasaPrestamo changes the label, and tasaCupo writes 24 as 24 E.A. With satisfies, each tuple is
 * checked against Fila while the names stay literal, which lets the lists below reject a row that
 * does not exist.
 */
const filas = {
  descripcion: ['Descripción:', 'nombreLinea', texto],
  numero: ['Número Producto:', 'numeroProducto', texto],
  saldo: ['Saldo:', 'saldo', enFormatoUS],
  capital: ['Capital Pendiente:', 'saldoCapital', enFormatoUS],
  aprobado: ['Valor Aprobado:', 'valorAprobado', enFormatoUS],
  utilizado: ['Valor Utilizado:', 'valorUtilizado', enFormatoUS],
  disponible: ['Valor Disponible:', 'valorDisponible', enFormatoUS],
  apertura: ['Valor Apertura:', 'valorApertura', enFormatoUS],

  inicio: ['Fecha Inicio:', 'fechaInicio', texto],
  vencimiento: ['Fecha Vencimiento:', 'fechaVencimiento', texto],
  ultimaTransaccion: ['Última Transacción:', 'fechaUltimaTrx', texto],
  ultimoPago: ['Fecha último pago:', 'fechaUltimaTrx', texto],
  proximoPago: ['Fecha próximo pago:', 'fechaProxPago', texto],

  tasa: ['Tasa:', 'tasa', porcentaje],
  tasaAportes: ['Tasa:', 'tasa', porcentaje, conTasa],
  tasaPrestamo: ['Tasa efectiva:', 'tasa', porcentaje],
  tasaCupo: ['Tasa:', 'tasa', efectivaAnual, conTasa],

  formaPago: ['Forma de pago:', 'formaPago', texto],
  formaPagoAportes: ['Forma de Pago:', 'formaPago', texto],
  periodicidad: ['Periocidad:', 'periodicidadCouta', texto],
  plazo: ['Plazo:', 'plazo', texto],
  cuotasPagadas: ['Cuotas Pagadas:', 'cuotasPagadas', texto],
  cuota: ['Valor Cuota:', 'valorCuota', enFormatoUS, conCuota],
  pendiente: ['Pendiente por pagar:', 'valorPendiente', enFormatoUS],
  pendienteAportes: ['Valor Pendiente:', 'valorPendiente', enFormatoUS],
  mora: ['Valor Mora:', 'valorMora', enFormatoUS, enMora],
  diasMora: ['Días Mora:', 'diasMora', texto, enMora],
} satisfies Record<string, Fila>;

/**
 * Admits undefined because any text may be looked up, so the compiler makes tarjetaDe deal with a
 * miss.
 */
type Tarjetas = Record<string, (keyof typeof filas)[] | undefined>;

/** What a deposit's card has between the product's name and its arrears, by type. */
const depositos: Tarjetas = {
  AM: ['saldo', 'inicio', 'vencimiento', 'ultimaTransaccion', 'tasa'],
  AP: ['saldo', 'inicio', 'vencimiento', 'cuota', 'ultimaTransaccion', 'tasa'],
  AT: [
    'saldo',
    'inicio',
    'apertura',
    'formaPagoAportes',
    'periodicidad',
    'cuota',
    'pendienteAportes',
    'disponible',
    'ultimaTransaccion',
    'tasaAportes',
  ],
  AV: ['saldo', 'inicio', 'apertura', 'disponible', 'cuota', 'ultimaTransaccion', 'tasa'],
};

/** The same of the other lines. */
const otrasLineas: Tarjetas = {
  PR: [
    'saldo',
    'inicio',
    'proximoPago',
    'apertura',
    'tasaPrestamo',
    'plazo',
    'formaPago',
    'periodicidad',
    'cuotasPagadas',
    'cuota',
    'pendiente',
    'ultimoPago',
  ],
  CV: ['saldo', 'inicio', 'ultimoPago', 'formaPago', 'periodicidad', 'plazo', 'cuota', 'pendiente'],
  CP: [
    'aprobado',
    'utilizado',
    'disponible',
    'saldo',
    'capital',
    'pendiente',
    'formaPago',
    'proximoPago',
    'tasaCupo',
  ],
};

/** What the details of a product show; absent for one of a kind that the app does not know. */
export function tarjetaDe(producto: Producto): Tarjeta | undefined {
  const { tipoLinea = '', tipoproducto = '' } = producto;
  // The type is consulted only for line DV; for the others the line alone decides.
  const nombres = tipoLinea === 'DV' ? depositos[tipoproducto] : otrasLineas[tipoLinea];
  const linea = lineas.find((una) => una.tipoLinea === tipoLinea);
  // Both are needed, the list for the rows and the line for the title.
  if (!nombres || !linea) return undefined;
  // A CP product with tasa 24 and no arrears starts with 2 + 9 + 2 = 13 names; both arrears rows
  // drop out, and 11 remain under the title CUPO, the last being Tasa: with 24 E.A. Filtering
  // comes before formatting, while the condition is still part of the row.
  return {
    titulo: linea.palabra.toUpperCase(),
    filas: (['descripcion', 'numero', ...nombres, 'mora', 'diasMora'] as const)
      .map((nombre): Fila => filas[nombre])
      .filter(([, , , condicion]) => !condicion || condicion(producto))
      .map(([etiqueta, campo, formato]) => ({ etiqueta, valor: formato(producto[campo]) })),
  };
}
