import { Pipe, type PipeTransform } from '@angular/core';
import { agrupar, type Monto, textoDeMonto } from '@app/commons/dinero/mostrar-monto';

const lista = (palabras: string) => ['', ...palabras.split(' ')];

const unidades = lista(
  'un dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciseis ' +
    'diecisiete dieciocho diecinueve',
);
const decenas = lista('diez veinte treinta cuarenta cincuenta sesenta setenta ochenta noventa');
const centenas = lista(
  'cien doscientos trescientos cuatrocientos quinientos seiscientos setecientos ochocientos novecientos',
);
// One name for each three digits, so that 10^9 reads "un billon".
const grupos = lista(
  'mil millon billon trillon cuatrillon quintillon sextillon septillon octillon nonillon',
);

/** Spells a whole amount: 101000 is "ciento un mil". What is not whole has no words. */
@Pipe({ name: 'monedaAPalabras' })
export class MonedaAPalabrasPipe implements PipeTransform {
  transform(monto: Monto): string {
    const [, digitos] = /^-?(\d{1,33})(?:\.0*)?$/.exec(textoDeMonto(monto)) ?? [];
    if (!digitos) return '';
    const palabras = agrupar(digitos, '.')
      .split('.')
      .map((tres, lugar, todos) => palabrasDeGrupo(Number(tres), todos.length - 1 - lugar))
      .filter(Boolean)
      .join(' ');
    // Only the last word of all is "uno": "veintiuno", but "veintiun mil".
    return palabras.replace(/un$/, 'uno') || 'cero';
  }
}

/** The words of three digits; the units are group 0, the thousands group 1. */
function palabrasDeGrupo(numero: number, grupo: number): string {
  if (numero === 0) return '';
  if (numero === 1 && grupo === 1) return 'mil';
  const plural = numero > 1 && grupo > 1 ? 'es' : '';
  return `${hastaMil(numero)} ${grupos[grupo]}${plural}`.trim();
}

function hastaMil(numero: number): string {
  const centena = numero > 100 && numero < 200 ? 'ciento' : centenas[Math.floor(numero / 100)];
  return `${centena} ${hastaCien(numero % 100)}`.trim();
}

function hastaCien(numero: number): string {
  if (numero < 20) return `${unidades[numero]}`;
  const unidad = unidades[numero % 10];
  if (numero > 20 && numero < 30) return `veinti${unidad}`;
  return `${decenas[Math.floor(numero / 10)]}${unidad && ` y ${unidad}`}`;
}
