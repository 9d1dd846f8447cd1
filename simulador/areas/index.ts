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

/** Several operations may share a code or a path. What they are sent tells them apart. */
export function buscarOperacion(nombre: string, cuerpo: unknown): Operacion | undefined {
  const faltas = (operacion: Operacion) =>
    operacion.cuerpo.safeParse(cuerpo).error?.issues.length ?? 0;
  return operaciones
    .filter((operacion) => operacion.nombre === nombre)
    .sort((una, otra) => faltas(una) - faltas(otra))[0];
}
