/*
 * Checks single rows of a movement: dates from text or a timestamp, a date that can't be read, a
 * negative amount, and zero pending instalments, which must still show as 0.
 */
import type { MovimientoTarjeta } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { filasDe } from './filas';

it.each<[MovimientoTarjeta, string, string]>([
  [{ fecMovimiento: '2024-03-01' }, 'Fecha:', '01/03/2024'],
  [{ fecMovimiento: new Date(2024, 2, 1, 23, 30).getTime() }, 'Fecha:', '01/03/2024'],
  [{ fecMovimiento: 'ayer' }, 'Fecha:', 'ayer'],
  [{ montoMvto: -420000 }, 'Monto:', '-$420,000.00'],
  [{ cuotasPendientes: 0, plazo: 12 }, 'Cuotas:', '0/12'],
])('shows %o as %s %s', (movimiento, nombre, valor) => {
  expect(filasDe(movimiento)).toContainEqual([nombre, valor]);
});
