/*
 * Gathers the seven formatting pipes under one name, so that a template importing it can use them
 * all.
 */
import { NgModule } from '@angular/core';
import { CurrentPipeProvider } from './current.pipe';
import { Currency2PipeProvider } from './currency2.pipe';
import { DocumentoPipe } from './documento.pipe';
import { MiCurrencyPipe } from './mi-currency.pipe';
import { MonedaAPalabrasPipe } from './moneda-a-palabras.pipe';
import { PaginadorPipe } from './paginador.pipe';
import { ProductoPipe } from './producto.pipe';

/**
 * One list serves both imports and exports, so a pipe missing here is unknown to templates relying
 * on the module.
 */
const formatos = [
  MiCurrencyPipe,
  ProductoPipe,
  DocumentoPipe,
  CurrentPipeProvider,
  Currency2PipeProvider,
  PaginadorPipe,
  MonedaAPalabrasPipe,
];

/** No page imports it: each takes the one pipe that it needs. */
@NgModule({ imports: formatos, exports: formatos })
export class PipesModule {}
