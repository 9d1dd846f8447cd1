/*
 * Checks which buttons validarEstado offers, and in which order, for a card in state P, one
 * without a key and one whose snClave is absent.
 */
import { validarEstado } from './acciones';

const consultas = ['Movimientos', 'Solicitar avance'];

it.each([
  [{ estado: 'P', snClave: false }, ['Activar tarjeta', ...consultas]],
  [{ estado: 'A', snClave: false }, ['Asignar clave', ...consultas, 'Bloquear tarjeta']],
  [{ estado: 'A' }, [...consultas, 'Cambiar clave', 'Olvidé mi clave', 'Bloquear tarjeta']],
])('offers a card with %o what fits it', (tarjeta, acciones) => {
  expect(validarEstado({ tarjetaId: 1, ...tarjeta }).map(({ texto }) => texto)).toEqual(acciones);
});
