/*
 * Turns a credit line into labelled rows for display, with missing dates or term shown as blank
 * text.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { LineaDax } from '@app/models/linea-dax';

/** What is owed on a line, and by when. */
export function carteraDe(linea: LineaDax): Datos {
  // A missing count becomes NaN, which is not above 0, so it reads as NORMAL. The status below
  // follows from whether this row exists.
  const mora: Datos = Number(linea.diasMora) > 0 ? [['Días mora:', String(linea.diasMora)]] : [];
  return [
    ['Pago minimo cartera:', enFormatoUS(linea.valorMora)],
    ['Pago total cartera:', enFormatoUS(linea.saldo)],
    ['Saldo disponible:', enFormatoUS(linea.valorDisponible)],
    ['Estado:', mora.length ? 'VENCIDO' : 'NORMAL'],
    ...mora,
    ['Plazo maximo:', String(linea.plazo ?? '')],
    ['Fecha de pago minimo:', linea.fechaProxPago ?? ''],
    ['Fecha de corte:', linea.fechaProxGen ?? ''],
  ];
}
