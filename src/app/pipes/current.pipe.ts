import { Injectable, Pipe, type PipeTransform } from '@angular/core';
import { leerMonto } from '@app/commons/dinero/leer-monto';
import { conPuntoFinal, type Monto } from '@app/commons/dinero/mostrar-monto';

@Injectable({ providedIn: 'root' })
@Pipe({ name: 'current' })
export class CurrentPipeProvider implements PipeTransform {
  /** "1.500.000,50", and "1.500.000." with a final point when the amount is whole. */
  transform(monto: Monto): string {
    return conPuntoFinal(monto);
  }

  /** The plain decimal text of a typed amount; undefined when it is none and may not be sent. */
  parse(tecleado: Monto): string | undefined {
    return tecleado ? leerMonto(tecleado) : '';
  }
}
