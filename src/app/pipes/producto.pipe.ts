import { Pipe, type PipeTransform } from '@angular/core';

const nombres = new Map([
  ['TIVRA AGIL', 'Tivra Ágil'],
  ['TIVRA MAS', 'Tivra Más'],
  ['TIVRA COMERCIO', 'Tivra Comercio'],
]);

/** The display name of a deposit product; other products keep theirs. */
@Pipe({ name: 'miProductoPipe' })
export class ProductoPipe implements PipeTransform {
  transform(nombre: string | null | undefined): string {
    return nombres.get(nombre ?? '') ?? nombre ?? '';
  }
}
