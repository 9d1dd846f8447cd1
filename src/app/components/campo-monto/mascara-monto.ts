import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { maskitoNumber } from '@maskito/kit';
import { leerMonto } from '@app/commons/dinero/leer-monto';

/** How a field writes its amounts. */
interface Escritura {
  prefijo?: string;
  miles: '.' | ',';
  decimal: '.' | ',';
}

/** A mask for amounts. What is pasted is read before it is taken for keys. */
export function mascaraDeMontos(
  escritura: Escritura,
  leerPegado: (pegado: string) => string,
): MaskitoOptions {
  const mascara = maskitoNumber({
    prefix: escritura.prefijo,
    thousandSeparator: escritura.miles,
    decimalSeparator: escritura.decimal,
    maximumFractionDigits: 2,
    min: 0,
  });
  return {
    ...mascara,
    preprocessors: [
      ({ elementState, data }) => ({
        elementState,
        data: data.length > 1 ? leerPegado(data.replace(/[$\s]/g, '')) : data,
      }),
      leerTecla(escritura),
      ...(mascara.preprocessors ?? []),
    ],
    // The kit's own would rewrite the amount when the field is left.
    plugins: [],
  };
}

/** "1.500.000,50" */
export const mascaraMonto = (): MaskitoOptions =>
  mascaraDeMontos({ miles: '.', decimal: ',' }, (pegado) =>
    // The mask takes every "." for thousands: "1500.50" would grow a hundredfold.
    /[.,]/.test(pegado) ? (leerMonto(pegado)?.replace('.', ',') ?? '') : pegado,
  );

/**
 * People type "12500.50", "12,500.50" and "12.500,50". So either separator begins the cents, until a third
 * digit tells that it stood between thousands.
 */
function leerTecla({ decimal }: Escritura): MaskitoPreprocessor {
  /** The digits of an amount whose thousands were typed with separators: more of them may follow. */
  let separadas = '';
  return ({ elementState, data }, accion) => {
    const { value, selection } = elementState;
    const alFinal = accion === 'insert' && selection[0] === value.length;
    if (!alFinal || !/^[\d.,]$/.test(data)) return { elementState, data };
    if (!/\d/.test(data)) return { elementState, data: decimal };

    const [entero = '', centavos = ''] = value.split(decimal);
    if (centavos.length < 2) return { elementState, data };
    const cifras = entero.replace(/\D/g, '');
    if (cifras.length > 3 && cifras !== separadas) return { elementState, data: '' };
    separadas = cifras + centavos + data;
    const unido = value.replace(decimal, '');
    return { elementState: { value: unido, selection: [unido.length, unido.length] }, data };
  };
}
