import type { MaskitoOptions, MaskitoPreprocessor } from '@maskito/core';
import { maskitoNumber } from '@maskito/kit';
import { leerMonto } from '@app/commons/dinero/leer-monto';

type Leida = ReturnType<MaskitoPreprocessor>;
type ElementState = Parameters<MaskitoPreprocessor>[0]['elementState'];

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
      ({ elementState, data }, accion) => ({
        elementState: accion === 'validation' ? reescribir(elementState, escritura) : elementState,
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

/** Some keyboards hand over an amount as a whole, as they do with words, in whatever way it was written. */
function reescribir(campo: ElementState, { miles, decimal }: Escritura): ElementState {
  const escrito = RegExp(`^\\$?\\d{1,3}(\\${miles}\\d{3})*(\\${decimal}\\d{0,2})?$`);
  if (!/[.,]/.test(campo.value) || escrito.test(campo.value)) return campo;
  const [, entero = '', centavos] = /^(.*?)(?:[.,](\d{0,2}))?$/.exec(campo.value) ?? [];
  const value = entero.replace(/[.,]/g, '') + (centavos === undefined ? '' : decimal + centavos);
  return { value, selection: [value.length, value.length] };
}

/**
 * People type "12500.50", "12,500.50" and "12.500,50". So either separator begins the cents, until a third
 * digit tells that it stood between thousands. Whoever deletes that digit has the cents again.
 */
function leerTecla({ decimal }: Escritura): MaskitoPreprocessor {
  let separador = '';
  /** ",12500" for an amount whose thousands were typed with ",": more of them may follow. */
  let separadas = '';

  function escribir(elementState: ElementState, tecla: string): Leida {
    const { cifras, centavos } = partes(elementState.value);
    if (!/\d/.test(tecla)) {
      if (!cifras || centavos !== undefined) return { elementState, data: '' };
      separador = tecla;
      return { elementState, data: decimal };
    }
    if (centavos?.length !== 2) return { elementState, data: tecla };
    if (cifras.length > 3 && separadas !== separador + cifras) return { elementState, data: '' };
    separadas = separador + cifras + centavos + tecla;
    const value = elementState.value.replace(decimal, '');
    return { elementState: { value, selection: [value.length, value.length] }, data: tecla };
  }

  function borrar({ value, selection }: ElementState): ElementState {
    const [desde, hasta] = selection;
    // Without their separator the cents would become pesos.
    if (value.slice(desde, hasta).includes(decimal)) {
      return { value: value.slice(0, hasta), selection };
    }
    const { cifras, centavos } = partes(value);
    const laUltima = centavos === undefined && desde === value.length - 1;
    if (!laUltima || separadas.slice(1) !== cifras) return { value, selection };
    separadas = separadas.slice(0, -3);
    return { value: value.replace(/[.,](\d{3})$/, `${decimal}$1`), selection };
  }

  function partes(value: string) {
    const [entero = '', centavos] = value.split(decimal);
    return { cifras: entero.replace(/\D/g, ''), centavos };
  }

  return ({ elementState, data }, accion) => {
    const { value, selection } = elementState;
    if (!/\d/.test(value.slice(0, selection[0]))) separadas = '';
    if (accion.startsWith('delete')) return { elementState: borrar(elementState), data };
    const alFinal = accion === 'insert' && selection[0] === value.length;
    return alFinal && /^[\d.,]$/.test(data) ? escribir(elementState, data) : { elementState, data };
  };
}
