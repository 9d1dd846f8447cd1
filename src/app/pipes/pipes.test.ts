/*
 * Fixes the exact text that the formatting pipes give, mostly as tables of input and expected
 * output. The pipes are built with new and called directly, outside Angular's injector. The last
 * block alone renders a component, to check that PipesModule offers the pipes under the names that
 * templates write.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Monto } from '@app/commons/dinero/mostrar-monto';
import { CurrentPipeProvider } from './current.pipe';
import { Currency2PipeProvider } from './currency2.pipe';
import { DocumentoPipe } from './documento.pipe';
import { MiCurrencyPipe } from './mi-currency.pipe';
import { MonedaAPalabrasPipe } from './moneda-a-palabras.pipe';
import { PaginadorPipe } from './paginador.pipe';
import { PipesModule } from './pipes.module';
import { ProductoPipe } from './producto.pipe';

describe('miCurrencyPipe', () => {
  // Text with a decimal comma takes a path of its own, where the digits after the comma stay as
  // written: "1500000,5" ends in .5, not .50. A fraction that is zero or absent becomes .00, which
  // is why "sin dato" gets it too. Plain numbers are rounded to two decimals instead, so
  // 1500000.505 ends in .51.
  it.each<[Monto, string]>([
    [1500000, '1,500,000.00'],
    ['1500000', '1,500,000.00'],
    [1500000.5, '1,500,000.50'],
    ['1500000.505', '1,500,000.51'],
    ['1500000,5', '1,500,000.5'],
    ['1500000,05', '1,500,000.05'],
    ['1500000,00', '1,500,000.00'],
    [-1500, '-1,500.00'],
    [999, '999.00'],
    [0, '0.00'],
    ['0', '0.00'],
    [null, '0.00'],
    ['', '0.00'],
    ['sin dato', 'sin dato.00'],
  ])('shows %j as %s', (monto, texto) => {
    expect(new MiCurrencyPipe().transform(monto)).toBe(texto);
  });
});

describe('current', () => {
  // One instance serves all the cases because the pipe keeps no state between calls.
  const current = new CurrentPipeProvider();

  it.each<[Monto, string]>([
    [1500000, '1.500.000.'],
    ['1500000', '1.500.000.'],
    ['1500000.5', '1.500.000,5'],
    ['1500000.50', '1.500.000,50'],
    ['1500000.00', '1.500.000.'],
    [3500.5, '3.500,5'],
    ['1500000,50', '1.500.000,50.'],
    [999, '999.'],
    [-2500, '-2.500.'],
    [0, '0.'],
    ['0', '0.'],
    [undefined, '0.'],
  ])('shows %j as %s', (monto, texto) => {
    expect(current.transform(monto)).toBe(texto);
  });

  it.each(['20.000', '1.500.000,50', '3500.5', '1500000.50', '150000'])(
    'does not change the amount typed as %s, however often it is shown and read again',
    (tecleado) => {
      const leido = current.parse(tecleado);
      // The shown form has grouping points and perhaps a final one, and reading it back must not
      // shift the amount. An undefined leido would fail on the next line, since parse turns
      // undefined into ''.
      expect(current.parse(current.transform(leido))).toBe(leido);
      expect(current.parse(leido)).toBe(leido);
    },
  );

  it('leaves an empty field empty and gives nothing to send for what is no amount', () => {
    // Falsy input, the number 0 included, gives '' without reaching leerMonto. "20,000" does reach
    // it and comes back undefined, which tells a wrong amount from an empty field.
    expect(['', null, 0, '20,000'].map((tecleado) => current.parse(tecleado))).toEqual([
      '',
      '',
      '',
      undefined,
    ]);
  });
});

describe('currency2', () => {
  // The second value is the fewest decimals to show, not a limit: 1234.5678 with 2 keeps all four,
  // and 1500000.5 with 0 keeps its one. Left out, it works as 2 does for a whole amount.
  it.each<[Monto, number | undefined, string]>([
    [1500000, undefined, '$1,500,000.00'],
    [1500000, 0, '$1,500,000'],
    ['1500000.5', 0, '$1,500,000.5'],
    ['1500000.5', 2, '$1,500,000.50'],
    ['1234.5678', 2, '$1,234.5678'],
    [0, 2, '$0.00'],
    [0, 0, '$0'],
    [-2500, 0, '$-2,500'],
  ])('shows %j with %j decimals as %s', (monto, decimales, texto) => {
    expect(new Currency2PipeProvider().transform(monto, decimales)).toBe(texto);
  });
});

describe('monedaAPalabras', () => {
  // Each group of three digits is spelled apart and empty groups drop out: 101000 splits into 101
  // and 000, giving "ciento un" plus "mil". Only a final "un" becomes "uno". Decimals other than
  // zeros give no words, nor do 34 digits, as the names cover eleven groups, or 33 digits.
  it.each<[Monto, string]>([
    [1, 'uno'],
    [16, 'dieciseis'],
    [20, 'veinte'],
    [21, 'veintiuno'],
    [31, 'treinta y uno'],
    [100, 'cien'],
    [101, 'ciento uno'],
    [1000, 'mil'],
    [1001, 'mil uno'],
    [1500, 'mil quinientos'],
    [21000, 'veintiun mil'],
    [31000, 'treinta y un mil'],
    [101000, 'ciento un mil'],
    [150000, 'ciento cincuenta mil'],
    [700016, 'setecientos mil dieciseis'],
    [1000000, 'un millon'],
    [2500000, 'dos millones quinientos mil'],
    [101000000, 'ciento un millones'],
    [
      987654321,
      'novecientos ochenta y siete millones seiscientos cincuenta y cuatro mil trescientos veintiuno',
    ],
    [1000000000, 'un billon'],
    [1e12, 'un trillon'],
    [-1500, 'mil quinientos'],
    ['150000.00', 'ciento cincuenta mil'],
    ['0', 'cero'],
    [0, ''],
    [1500.5, ''],
    ['mil', ''],
    [1e21, ''],
    ['1'.repeat(34), ''],
  ])('spells %j as "%s"', (monto, palabras) => {
    expect(new MonedaAPalabrasPipe().transform(monto)).toBe(palabras);
  });
});

describe('miDocumentoPipe', () => {
  // Only the kind "cedula" is grouped, and an absent number must give an empty text, not the word
  // "undefined".
  it.each([
    ['1020304050', 'cedula', '1.020.304.050'],
    [1020304050, 'cedula', '1.020.304.050'],
    ['1020304050', 'pasaporte', '1020304050'],
    [undefined, 'cedula', ''],
  ])('shows %j of kind %s as "%s"', (documento, tipo, texto) => {
    expect(new DocumentoPipe().transform(documento, tipo)).toBe(texto);
  });
});

describe('miProductoPipe', () => {
  // The lookup is by exact text, so "Tivra agil" in mixed case matches no entry and passes through
  // unchanged.
  it.each([
    ['TIVRA AGIL', 'Tivra Ágil'],
    ['TIVRA MAS', 'Tivra Más'],
    ['TIVRA COMERCIO', 'Tivra Comercio'],
    ['Tivra agil', 'Tivra agil'],
    [undefined, ''],
  ])('shows %j as "%s"', (nombre, texto) => {
    expect(new ProductoPipe().transform(nombre)).toBe(texto);
  });
});

describe('paginador', () => {
  // Each item equals its index, so an expected slice shows directly which positions a page covers.
  const lista = Array.from({ length: 25 }, (_, indice) => indice);

  // A page ends at page times size: page 3 of 10 asks for 20 to 30 and gets the five items left,
  // while page 4 starts at 30, past the end.
  it.each([
    ['the first ten when nothing is asked', undefined, undefined, lista.slice(0, 10)],
    ['the rest on a last short page', 10, 3, lista.slice(20)],
    ['nothing beyond the end', 10, 4, []],
    ['a page whose size came as text', '5', 2, lista.slice(5, 10)],
    ['everything for "all"', 'all', 2, lista],
  ])('gives %s', (_caso, tamano, pagina, esperado) => {
    expect(new PaginadorPipe().transform(lista, tamano, pagina)).toEqual(esperado);
  });

  it('gives an empty page of an absent list', () => {
    expect(new PaginadorPipe().transform(undefined, 10, 1)).toEqual([]);
  });
});

describe('PipesModule', () => {
  // A pipe that the module lacks, or that has another name, makes this template fail. The
  // paginador call asks for page 2 with one item a page, hence the final "2".
  @Component({
    imports: [PipesModule],
    template: `{{ 1000 | miCurrencyPipe }} {{ 1000 | current }} {{ 1000 | currency2: 0 }}
      {{ 1000 | monedaAPalabras }} {{ 1000 | miDocumentoPipe: 'cedula' }}
      {{ 'TIVRA MAS' | miProductoPipe }} {{ [1, 2] | paginador: 1 : 2 }}`,
    changeDetection: ChangeDetectionStrategy.OnPush,
  })
  class Pantalla {}

  it('gives a screen every formatter under its registered name', async () => {
    const pantalla = TestBed.createComponent(Pantalla);
    await pantalla.whenStable();
    // The template's line breaks and indents reach textContent, so runs of white space are reduced
    // to single spaces before comparing.
    expect((pantalla.nativeElement as HTMLElement).textContent.split(/\s+/).join(' ')).toBe(
      '1,000.00 1.000. $1,000 mil 1.000 Tivra Más 2',
    );
  });
});
