import type { Mensaje } from '../mensajemodal/mensaje';
import { fallo, rechazado } from '../mensajemodal/mensajes-comunes';
import type { Falla } from '../respuestas/falla';
import { errorHacia } from './mensajes';
import type { Veredicto } from './veredicto';

/** What a screen says of each end of its order, and where it leads. */
export interface Palabras<Prueba> {
  /** Where the member sees whether it was done. An unknown end leads there, and so does a success. */
  pagina: string;
  /** A confirmation; it may name a page of its own. */
  hecha: (prueba: Prueba) => Partial<Mensaje>;
  /** Says that the order may have been carried out or not, and where to look before repeating it. */
  desconocida: string;
  /** Where a refusal and a failure lead. When left out the member stays, and can try again. */
  salida?: string;
  /** These two stand in for the usual errors, and for `salida`. */
  rechazada?: (texto: string) => Mensaje;
  fallida?: (falla: Falla) => Mensaje;
}

/** The window that tells how an order has ended. */
export function contarFin<Prueba>(
  veredicto: Veredicto<Prueba, unknown>,
  { pagina, hecha, desconocida, salida, rechazada, fallida }: Palabras<Prueba>,
): Mensaje {
  switch (veredicto.tipo) {
    case 'hecha':
      return {
        Tipo: 'Confirmacion',
        MetodoNavegacion: 'root',
        NavegarPagina: pagina,
        ...hecha(veredicto.prueba),
      };
    case 'rechazada': {
      const usual = rechazado(veredicto.texto);
      return rechazada?.(veredicto.texto) ?? (salida ? errorHacia(salida, usual) : usual);
    }
    case 'fallida': {
      const { falla } = veredicto;
      return fallida?.(falla) ?? (salida ? errorHacia(salida, { Error: falla }) : fallo(falla));
    }
    case 'desconocida':
      return errorHacia(pagina, { Tipo: 'Alerta', Mensaje: desconocida });
  }
}
