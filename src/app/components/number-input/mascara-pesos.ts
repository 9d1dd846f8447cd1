import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { maskitoNumber } from '@maskito/kit';

/** The whole pesos in a field's text; none for zero. */
export const digitosDe = (texto: string): string => texto.replace(/\D/g, '').replace(/^0+/, '');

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
