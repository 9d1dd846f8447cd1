import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { maskitoNumber } from '@maskito/kit';
import { leerMonto } from '@app/commons/dinero/leer-monto';

export type Decimales = 0 | 2;

/** The mask of amounts: "." between thousands, "," before the decimals. */
export function mascaraMonto(decimales: Decimales): MaskitoOptions {
  const mascara = maskitoNumber({
    thousandSeparator: '.',
    decimalSeparator: ',',
    maximumFractionDigits: decimales,
    min: 0,
  });
  return {
    ...mascara,
    preprocessors: [leerPegado, ...(mascara.preprocessors ?? [])],
    // The kit's own would rewrite the amount when the field is left.
    plugins: [],
  };
}

/**
 * Reads a pasted amount before the mask does, for which every "." stands between thousands: "1500.50"
 * would grow a hundredfold. What is no amount is not pasted.
 */
const leerPegado: MaskitoPreprocessor = ({ elementState, data }) => {
  const pegado = data.replace(/[$\s]/g, '');
  if (pegado.length < 2 || !/[.,]/.test(pegado)) return { elementState, data };
  return { elementState, data: leerMonto(pegado)?.replace('.', ',') ?? '' };
};
