/*
 * Turns one card movement into the labelled rows that the page shows, in display order, with
 * blanks for missing texts.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { fechaDax, leerMomento } from '@app/commons/fecha';
import type { MovimientoTarjeta } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

export function filasDe(movimiento: MovimientoTarjeta): Datos {
  const recibida = String(movimiento.fecMovimiento ?? '');
  // A date that can't be read is shown as it came: "ayer" stays "ayer", while "2024-03-01" becomes
  // "01/03/2024".
  const fecha = leerMomento(recibida);
  return [
    ['Fecha:', fecha ? fechaDax(fecha) : recibida],
    ['Descripción:', movimiento.descripcionMvto ?? ''],
    ['N° Autorización:', movimiento.nroAutorizacion ?? ''],
    ['Tipo:', movimiento.tipoTransaccion ?? ''],
    ['Monto:', enFormatoUS(movimiento.montoMvto)],
    ['Saldo:', enFormatoUS(movimiento.saldo)],
    ['Cuotas:', `${movimiento.cuotasPendientes ?? ''}/${movimiento.plazo ?? ''}`],
    ['Estado:', movimiento.estadoMvto ?? ''],
  ];
}
