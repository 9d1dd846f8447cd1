/*
 * Supplies the fixed texts of the deposit screen and two small functions without state: one
 * decides which document types a depositor may use, the other turns a product and its amount into
 * labelled rows. The page hands the texts to its product list, its form and its registration, and
 * filters the document types as soon as they are read.
 */
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type { ProductoConValor } from '@app/services/pagos-consignaciones/confeccion-pago';
import { filas } from '../comun/filas';
import type { Recaudo } from '../comun/form-recaudo';

export const cargas = {
  inicio: {
    Titulo: 'Consignaciones',
    Mensaje: 'Estamos iniciando el proceso de consignaciones. Un momento por favor.',
  },
  registro: {
    Titulo: 'Consignaciones',
    Mensaje: 'Estamos registrando la consignación. Un momento por favor.',
  },
};

export const etiquetas: Recaudo['etiquetas'] = {
  forma: 'Forma de Pago *',
  tipo: 'Tipo documento',
  documento: 'Número documento',
  nombre: 'Nombre *',
  segundoNombre: 'Segundo nombre',
  apellido: 'Apellido *',
  segundoApellido: 'Segundo Apellido *',
  correo: 'Correo Electronico',
  telefono: 'telefono *',
  ordenar: 'CONSIGNAR',
};

/** The cooperative takes no deposit under a document of the type "3". */
export const puedeConsignar = ({ code }: TipoIdentificacion): boolean => String(code) !== '3';

/**
 * The amount goes through enFormatoUS first, so the row carries text for display, not a number to
 * reckon with.
 */
export const datosDe = ({ numeroProducto, valor }: ProductoConValor) =>
  filas({ 'Número de producto :': numeroProducto, 'Valor a consignar :': enFormatoUS(valor) });
