import type { MenuGeneral } from '../../commons/config/menu-general';
import type { TipoLinea } from '../../services/cliente/producto.service';

/** A product line as the member knows it. */
export interface Linea {
  tipoLinea: TipoLinea;
  /** Names the line in the query parameter `listaProducto`. */
  palabra: string;
  nombre: string;
  /** The setting that shows the line at all. */
  interruptor: keyof MenuGeneral;
  icono: string;
  sinProductos: string;
}

export const lineas: readonly Linea[] = [
  {
    tipoLinea: 'DV',
    palabra: 'depósito',
    nombre: 'Depósitos',
    interruptor: 'depositos',
    icono: 'icono_depositos.svg',
    sinProductos: 'No existen depósitos',
  },
  {
    tipoLinea: 'PR',
    palabra: 'préstamo',
    nombre: 'Préstamos',
    interruptor: 'prestamos',
    icono: 'icono_servicios_publicos.svg',
    sinProductos: 'No existen de préstamos',
  },
  {
    tipoLinea: 'CP',
    palabra: 'cupo',
    nombre: 'Cupos',
    interruptor: 'cupos',
    icono: 'icono_servicios_financieros.svg',
    sinProductos: 'No existen cupos',
  },
  {
    tipoLinea: 'CV',
    palabra: 'convenio',
    nombre: 'Convenios',
    interruptor: 'convenios',
    icono: 'icono_servicios_publicos.svg',
    sinProductos: 'No existen convenios',
  },
];
