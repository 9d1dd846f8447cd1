import type { Operacion } from '../contrato';
import { clienteBilletera } from './billetera';
import { publico } from './publico';

const operaciones: Operacion[] = [...publico, ...clienteBilletera];

export const operacionesPorNombre: ReadonlyMap<string, Operacion> = new Map(
  operaciones.map((operacion) => [operacion.nombre, operacion]),
);
