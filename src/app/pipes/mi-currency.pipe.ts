import { Pipe, type PipeTransform } from '@angular/core';
import {
  agrupar,
  enFormatoUS,
  esNumero,
  type Monto,
  textoDeMonto,
} from '@app/commons/dinero/mostrar-monto';

/** "1,500,000.00". A text with a decimal comma keeps its decimals as written. */
@Pipe({ name: 'miCurrencyPipe' })
export class MiCurrencyPipe implements PipeTransform {
  transform(monto: Monto): string {
    const texto = textoDeMonto(monto);
    if (esNumero(texto)) return enFormatoUS(texto).replace('$', '');
    const [entero = '', fraccion = ''] = texto.split(',');
    return `${agrupar(entero, ',') || '0'}.${Number(fraccion) > 0 ? fraccion : '00'}`;
  }
}

/** "$1,500,000.00", for a text that is put together outside a template. */
export const comoValor = (monto: Monto): string => `$${new MiCurrencyPipe().transform(monto)}`;
