import { Pipe, type PipeTransform } from '@angular/core';
import { agrupar } from '@app/commons/dinero/mostrar-monto';

/** "1.020.304.050" for a "cedula"; the number of any other document as it is. */
@Pipe({ name: 'miDocumentoPipe' })
export class DocumentoPipe implements PipeTransform {
  transform(documento: string | number | null | undefined, tipo: string): string {
    const texto = String(documento ?? '');
    return tipo === 'cedula' ? agrupar(texto, '.') : texto;
  }
}
