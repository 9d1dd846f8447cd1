import type { MenuGeneral } from '@app/commons/config/menu-general';
import type { TipoLinea } from '@app/services/cliente/producto.service';

/** A product line as the member knows it. */
export interface Linea {
  tipoLinea: TipoLinea;
  /** Names the line in the query parameter `listaProducto`. */
  palabra: string;
  texto: string;
  /** The setting that shows the line at all. */
  interruptor: keyof MenuGeneral;
  imagen: string;
  sinProductos: string;
}

export const lineas: readonly Linea[] = [
  {
    tipoLinea: 'DV',
    palabra: 'depósito',
    texto: 'Depósitos',
    interruptor: 'depositos',
    imagen: 'icono_depositos.svg',
    sinProductos: 'No existen depósitos',
  },
  {
    tipoLinea: 'PR',
    palabra: 'préstamo',
    texto: 'Préstamos',
    interruptor: 'prestamos',
    imagen: 'icono_servicios_publicos.svg',
    sinProductos: 'No existen de préstamos',
  },
  {
    tipoLinea: 'CP',
    palabra: 'cupo',
    texto: 'Cupos',
    interruptor: 'cupos',
    imagen: 'icono_servicios_financieros.svg',
    sinProductos: 'No existen cupos',
  },
  {
    tipoLinea: 'CV',
    palabra: 'convenio',
    texto: 'Convenios',
    interruptor: 'convenios',
    imagen: 'icono_servicios_publicos.svg',
    sinProductos: 'No existen convenios',
  },
];
