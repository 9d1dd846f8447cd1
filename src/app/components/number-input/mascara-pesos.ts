import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { CONSTANTS } from '@app/commons/constants/constants';
import { agrupar } from '@app/commons/dinero/mostrar-monto';
import { mascaraDeMontos } from '../campo-monto/mascara-monto';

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

/** "$1,500,000". What is pasted may group its thousands, and has no cents. */
export function mascaraPesos(): MaskitoOptions {
  const mascara = mascaraDeMontos({ prefijo: '$', miles: ',', decimal: '.' }, (pegado) =>
    /^(\d*|\d{1,3}([.,]\d{3})+)$/.test(pegado) ? pegado.replace(/\D/g, '') : '',
  );
  return { ...mascara, preprocessors: [sinCeroInicial, ...mascara.preprocessors!] };
}

/** The page would take a first 0 out a moment later, and with it the key that was pressed meanwhile. */
const sinCeroInicial: MaskitoPreprocessor = ({ elementState, data }) => {
  const delante = elementState.value.slice(0, elementState.selection[0]);
  return { elementState, data: data === '0' && !digitosDe(delante) ? '' : data };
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
