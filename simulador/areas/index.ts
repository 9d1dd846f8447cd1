import type { Operacion } from '../contrato';
import { clienteBilletera } from './billetera';
import { ingreso } from './ingreso';
import { publico } from './publico';
import { sesion } from './sesion';

const operaciones: Operacion[] = [...publico, ...ingreso, ...sesion, ...clienteBilletera];

export const operacionesPorNombre: ReadonlyMap<string, Operacion> = new Map(
  operaciones.map((operacion) => [operacion.nombre, operacion]),
);
