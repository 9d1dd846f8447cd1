import type { Operacion } from '../contrato';
import { anuncios } from './anuncios';
import { clienteBilletera } from './billetera';
import { bolsillos } from './bolsillos';
import { claves } from './claves';
import { codigos } from './codigos';
import { ingreso } from './ingreso';
import { inscritas } from './inscritas';
import { preguntas } from './preguntas';
import { productos } from './productos';
import { publico } from './publico';
import { recargas } from './recargas';
import { retiros } from './retiros';
import { sesion } from './sesion';
import { transferencias } from './transferencias';

const operaciones: Operacion[] = [
  ...anuncios,
  ...clienteBilletera,
  ...bolsillos,
  ...claves,
  ...codigos,
  ...ingreso,
  ...inscritas,
  ...preguntas,
  ...productos,
  ...publico,
  ...recargas,
  ...retiros,
  ...sesion,
  ...transferencias,
];

export const operacionesPorNombre: ReadonlyMap<string, Operacion> = new Map(
  operaciones.map((operacion) => [operacion.nombre, operacion]),
);
