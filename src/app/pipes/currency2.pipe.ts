/*
 * Formats an amount as dollar text, with commas between groups and zeros padding the decimals.
 */
import { Injectable, Pipe, type PipeTransform } from '@angular/core';
import { agrupar, type Monto, textoDeMonto } from '@app/commons/dinero/mostrar-monto';

/** "$1,500,000.00" with at least `fractionSize` decimals; more of them stay as they are. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'currency2' })
export class Currency2PipeProvider implements PipeTransform {
  transform(monto: Monto, fractionSize = 2): string {
    const [entero = '', fraccion = ''] = textoDeMonto(monto).split('.');
    // With size 2, a fraction of "5" becomes ".50"; with size 0, "00" is dropped but "5" stays.
    const decimales =
      Number(fraccion) > 0 || fractionSize > 0 ? `.${fraccion.padEnd(fractionSize, '0')}` : '';
    return `$${agrupar(entero, ',') || '0'}${decimales}`;
  }
}
