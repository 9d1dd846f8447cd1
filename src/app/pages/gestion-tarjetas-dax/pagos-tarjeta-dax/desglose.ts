/*
 * Lists where a payment's money went, as rows ready to show. Current interest is always listed,
 * even at zero.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS, type Monto } from '@app/commons/dinero/mostrar-monto';
import type { DetallePago } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

/**
 * Gives a list of one row or none, so that spreading it adds nothing for a zero, missing or
 * non-numeric amount.
 */
const siSeCobro = (nombre: string, monto: Monto): Datos =>
  Number(monto) > 0 ? [[nombre, enFormatoUS(monto)]] : [];

/** What a payment went to. */
export const desgloseDe = (pago: DetallePago): Datos => [
  ['Fecha de pago', pago.fechaPago ?? ''],
  ['Número de pago', String(pago.numeroPago ?? '')],
  ['Capital', enFormatoUS(pago.capital)],
  ['Interes corriente', enFormatoUS(pago.interesCorriente)],
  ...siSeCobro('Interes mora', pago.interesMora),
  ...siSeCobro('Cuota de manejo', pago.cuotaManejo),
  ...siSeCobro('Monto cobranza', pago.montoCobranza),
  ['Total', enFormatoUS(pago.montoPagoTotal)],
];
