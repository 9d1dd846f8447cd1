import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { maskitoNumber } from '@maskito/kit';
import { CONSTANTS } from '@app/commons/constants/constants';
import { agrupar } from '@app/commons/dinero/mostrar-monto';

/** The digits in a field's text; none for zero. */
export const digitosDe = (texto: string): string => texto.replace(/\D/g, '').replace(/^0+/, '');

/** The last `precision` digits are the decimals: with two, "12345" is "$123.45". */
export function escribirDigitos(digitos: string, precision: number): string {
  if (!digitos) return CONSTANTS.EMPTY;
  const cifras = digitos.padStart(precision + 1, '0');
  const punto = cifras.length - precision;
  const decimales = precision ? `.${cifras.slice(punto)}` : '';
  return `$${agrupar(cifras.slice(0, punto), ',')}${decimales}`;
}

/** Lets in digits, also in groups of three. Pasted cents would make the amount grow a hundredfold. */
const soloPesos: MaskitoPreprocessor = ({ elementState, data }) => {
  const escrito = data.replace(/[$\s]/g, '');
  const entero = /^(\d*|\d{1,3}([.,]\d{3})+)$/.test(escrito);
  return { elementState, data: entero ? escrito.replace(/\D/g, '') : '' };
};

const mascara = maskitoNumber({
  prefix: '$',
  thousandSeparator: ',',
  decimalSeparator: '.',
  maximumFractionDigits: 0,
  min: 0,
});

/** "$1,500,000" */
export const mascaraPesos: MaskitoOptions = {
  ...mascara,
  preprocessors: [soloPesos, ...(mascara.preprocessors ?? [])],
  plugins: [],
};

/** No point is typed: each digit comes in at the right, and moves the others past it. */
export const mascaraConDecimales = (precision: number): MaskitoOptions => ({
  mask: /^[$\d.,]*$/,
  postprocessors: [
    (campo) => {
      const value = escribirDigitos(digitosDe(campo.value), precision);
      return { value, selection: [value.length, value.length] };
    },
  ],
});
